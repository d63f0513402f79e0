import type { Course, Exercise } from '../../content/dsl';
import { catalogEntry } from '../catalog/catalog';
import { randomId } from '../device/ids';
import { loadJson, saveJson, userKey } from '../device/storage';
import type { Profile, UiLocale } from '../engine/account/profile';
import type { Certificate, ExamPaper, LeagueBoard } from '../engine/calls';
import { addDays, dayKey, dayMs, localMidnight, weekStart } from '../engine/days';
import { leagueConfig, leagueTable } from '../engine/game/league';
import { courseExercises } from '../engine/learn/course-tools';
import { drawQuestions, gradeAnswers } from '../engine/progress/exam';
import { gameConfig } from '../engine/progress/game-config';
import type { GameState } from '../engine/progress/game-state';
import { weekXp } from '../engine/progress/quests';
import { localAccounts } from './local-accounts';

/** An exam paper made on the device. `_answers` holds the full exercises, for grading. */
export interface LocalExamPaper extends ExamPaper {
  _answers: Record<string, Exercise>;
}

export function demoCertId(): string {
  const id = randomId().toUpperCase();
  return `DEMO-${id.slice(0, 4)}-${id.slice(4, 8)}`;
}

/** Does the server's work on the device, for sessions without a server. */
export const localBackend = {
  ...localAccounts,

  /** Stores the league that the server named last, for when the device is offline. */
  keepLeague(userId: string, tier: number) {
    saveJson(userKey(userId, 'demoTier'), tier);
  },

  leaderboard(
    game: GameState,
    profile: Pick<Profile, 'id' | 'name'>,
    locale: UiLocale = 'ru',
    now = Date.now(),
  ): LeagueBoard {
    const week = weekStart(dayKey(now));
    const tier = loadJson(userKey(profile.id, 'demoTier'), 0);
    const xp = weekXp(game, week);
    const progress = Math.min(7, Math.max(0, (now - localMidnight(week)) / dayMs));
    const group = { groupSeed: `local${profile.id}`, week, tier, progress, locale };
    const { id, name } = profile;
    const own = { id, name, xp, hero: game.hero, outfit: game.outfit, me: true as const };
    return {
      scope: 'league',
      week,
      tier,
      rows: leagueTable(group, [own]),
      endsAt: localMidnight(addDays(week, 7)),
      promote: leagueConfig.promote,
      demote: leagueConfig.demote,
      demo: true,
      preview: xp <= 0,
    };
  },

  examStart(course: Course, kind: 'exam' | 'test', unit?: number): LocalExamPaper {
    const exercises = courseExercises(course, kind === 'test' ? unit : undefined);
    const count = kind === 'exam' ? gameConfig.examQuestions : gameConfig.testQuestions;
    const drawn = drawQuestions(exercises, count, randomId);
    return {
      examId: randomId('E'),
      questions: drawn.map(({ ref, ex }) => ({ ref, ex })),
      passScore: gameConfig.passScore,
      demo: true,
      _answers: Object.fromEntries(drawn.map(({ ref, key }) => [ref, key])),
    };
  },

  examGrade: gradeAnswers,

  certificates(game: GameState, profile: Pick<Profile, 'name' | 'ageGroup'>): Certificate[] {
    return Object.entries(game.courses).flatMap(([course, { exam }]) =>
      exam
        ? {
            id: exam.certId ?? `DEMO-${course.toUpperCase()}`,
            course,
            name: profile.name,
            score: exam.score,
            hours: catalogEntry(course)?.hours ?? 3,
            issuedAt: exam.at,
            demo: !exam.certId || exam.certId.startsWith('DEMO'),
            ageGroup: profile.ageGroup,
          }
        : [],
    );
  },
};
