import { addDays, type DayKey, weekStart } from '../days';
import { type AchievementId, achievementDefs } from '../progress/achievements';
import { courseProgress } from '../progress/course-progress';
import type { CourseRecord, GameState } from '../progress/game-state';
import { xpForLevel } from '../progress/levels';
import { hasXp, streakReaches } from '../progress/streak';
import type { ApplyOptions } from './event-rule';

/** What the rules need of the event that was just applied. */
export interface AppliedEvent {
  t: unknown;
  at: number;
  day: DayKey;
}

type Rule = (state: GameState, event: AppliedEvent, options: ApplyOptions) => boolean;

/** Achievements that have no rule here: event rules call `grantAchievement` for them. */
type EventBound = 'owl' | 'lark' | 'shop' | 'quests';

const stat =
  (name: keyof GameState['stats'], least: number): Rule =>
  (state) =>
    state.stats[name] >= least;
const xp =
  (least: number): Rule =>
  (state) =>
    state.xp >= least;
const streak =
  (least: number): Rule =>
  (state, { day }) =>
    streakReaches(state, day, least);
const courses =
  (
    least: number,
    counts: (record: CourseRecord, id: string, options: ApplyOptions) => boolean,
  ): Rule =>
  (state, _, options) => {
    let found = 0;
    for (const id in state.courses) {
      if (counts(state.courses[id] as CourseRecord, id, options)) found += 1;
      if (found === least) return true;
    }
    return false;
  };

const rules: Record<Exclude<AchievementId, EventBound>, Rule> = {
  duel1: stat('duelWins', 1),
  duel10: stat('duelWins', 10),
  duel50: stat('duelWins', 50),
  tourney5: stat('tourneys', 5),
  podium: stat('podiums', 1),
  first: stat('lessons', 1),
  l10: stat('lessons', 10),
  l50: stat('lessons', 50),
  l200: stat('lessons', 200),
  p5: stat('perfect', 5),
  p25: stat('perfect', 25),
  xp1k: xp(1000),
  xp5k: xp(5000),
  xp20k: xp(20_000),
  combo15: stat('maxCombo', 15),
  lv5: xp(xpForLevel(5)),
  lv10: xp(xpForLevel(10)),
  lv25: xp(xpForLevel(25)),
  review10: stat('reviews', 10),
  blitz20: stat('blitzBest', 20),
  poly: courses(3, ({ done }) => Object.keys(done).length > 0),
  course: courses(
    1,
    (record, id, { authorsOutlines }) => courseProgress(id, record, authorsOutlines).complete,
  ),
  cert1: courses(1, ({ exam }) => exam !== undefined),
  cert3: courses(3, ({ exam }) => exam !== undefined),
  heroes4: ({ heroes }) => heroes.length >= 4,
  s3: streak(3),
  s7: streak(7),
  s30: streak(30),
  s100: streak(100),
  rich: ({ coins }) => coins >= 1000,
  outfits3: ({ outfits }) => outfits.length >= 3,
  chests10: ({ chests }) => chests.filter((id) => id.startsWith('daily:')).length >= 10,
  accuracy: ({ stats }) => stats.answered >= 100 && stats.correct / stats.answered >= 0.9,
  marathon: ({ today }, { day }) => today.day === day && today.sec >= 3600,
  weekend: (state, event) => event.t === 'lesson' && weekHasXp(state, event.day, [5, 6]),
  week7: (state, event) =>
    event.t === 'lesson' && weekHasXp(state, event.day, [6, 5, 4, 3, 2, 1, 0]),
  comeback: (state, event) => event.t === 'lesson' && isComeback(state, event.day),
};
const ruleList = Object.entries(rules) as [AchievementId, Rule][];

const achievementIds = new Set<string>(achievementDefs.map(({ id }) => id));

/** An achievement is earned once; its time never changes. */
export function grantAchievement(state: GameState, id: string, at: number): void {
  if (achievementIds.has(id) && !Object.hasOwn(state.achievements, id)) state.achievements[id] = at;
}

/** Runs after every accepted event, so it looks only at what is still to be earned. */
export function checkAchievements(
  state: GameState,
  event: AppliedEvent,
  options: ApplyOptions,
): void {
  for (const [id, isEarned] of ruleList) {
    if (!Object.hasOwn(state.achievements, id) && isEarned(state, event, options)) {
      state.achievements[id] = event.at;
    }
  }
}

/** Whether all these days of the week have XP, counted from Monday as 0. */
function weekHasXp(state: GameState, day: DayKey, weekdays: number[]): boolean {
  const week = weekStart(day);
  return weekdays.every((n) => hasXp(state, addDays(week, n)));
}

/** No XP in the seven days before, but some earlier than that. */
function isComeback(state: GameState, day: DayKey): boolean {
  for (let back = 1; back <= 7; back++) {
    if (hasXp(state, addDays(day, -back))) return false;
  }
  return Object.keys(state.days).some((earlier) => earlier < day && hasXp(state, earlier));
}
