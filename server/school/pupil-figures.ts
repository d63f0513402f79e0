import { dayMs } from '../../app/core/engine/days';
import { parseRef } from '../../app/core/engine/learn/refs';
import { courseProgress } from '../../app/core/engine/progress/course-progress';
import { accuracy, recentDays } from '../../app/core/engine/progress/figures';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { levelInfo } from '../../app/core/engine/progress/levels';
import { weekXp } from '../../app/core/engine/progress/quests';
import { currentStreak } from '../../app/core/engine/progress/streak';
import type {
  ClassDetail,
  ClassStudentRow,
  StudentDetail,
} from '../../app/core/engine/school-cabinet';
import { certifiedTitle } from '../data/certificates';
import { platformDay } from '../data/clock';
import { withTitles } from '../data/course-titles';
import { classOf, profileOf } from '../data/profile';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { platformWeek } from '../progress/league-weeks';
import { readProgress } from '../progress/stored-progress';

/** Whoever has learnt since then counts as active. */
export function activeSince(server: Server): number {
  return server.now() - 7 * dayMs;
}

/** The pupils of a class in the order that every list of them has. */
export function pupilsOf({ db }: Server, classId: string): User[] {
  const sql = `SELECT * FROM users WHERE classId = ? AND role = 'student' ORDER BY searchName, id`;
  return db.all(sql, classId);
}

export function classRow(server: Server, pupil: User): ClassStudentRow {
  const state = readProgress(server, pupil.id);
  const { xp } = state;
  const courses = startedCourses(server, state);
  return {
    ...signInNames(pupil),
    ...figures(server, pupil, state),
    createdAt: pupil.createdAt,
    level: levelInfo(xp).level,
    xp,
    weekXp: weekXp(state, platformWeek(server.now())),
    progress: Object.fromEntries(courses.map(({ id, done }) => [id, done])),
    completed: courses.filter(({ complete }) => complete).map(({ id }) => id),
  };
}

export function authorsCoursesAmong(
  server: Server,
  courses: readonly string[],
): ClassDetail['authorsCourses'] {
  const rows = [...new Set(courses)].flatMap((id) => {
    const outline = server.authorsOutlines.get(id);
    return outline ? [{ id, lessons: outline.lessonCount }] : [];
  });
  return withTitles(server, rows);
}

export function pupilCard(server: Server, pupil: User): StudentDetail {
  const state = readProgress(server, pupil.id);
  const schoolClass = classOf(server, pupil);
  const assigned = schoolClass?.courses ?? [];
  const place = ({ id }: { id: string }) =>
    assigned.includes(id) ? assigned.indexOf(id) : assigned.length;
  return {
    student: {
      ...signInNames(pupil),
      ...figures(server, pupil, state),
      group: profileOf(server, pupil).ageGroup ?? 'teens',
      classId: pupil.classId,
      className: schoolClass?.name ?? null,
    },
    days: recentDays(state, platformDay(server.now())),
    weak: mistakesByCourse(server, state),
    courses: withTitles(server, startedCourses(server, state)).sort((a, b) => place(a) - place(b)),
    certificates: server.db.all(
      `SELECT id, course, ${certifiedTitle} AS title, score, issuedAt FROM certificates
       WHERE userId = ? AND NOT revoked ORDER BY issuedAt DESC`,
      pupil.id,
    ),
  };
}

export function signInNames({ id, name, login, phone }: User) {
  return { id, name, ...(login && { login }), ...(phone && { phone }) };
}

function figures(server: Server, { activeAt }: User, state: GameState) {
  const { stats } = state;
  return {
    lessons: stats.lessons,
    streak: currentStreak(state, platformDay(server.now())),
    accuracy: stats.answered > 0 ? accuracy(stats) : null,
    lastActive: activeAt,
  };
}

export function startedCourses({ authorsOutlines }: Server, { courses }: GameState) {
  return Object.entries(courses).flatMap(([id, record]) => {
    const { done, total, complete } = courseProgress(id, record, authorsOutlines);
    return done > 0 ? [{ id, done, total, complete, exam: record.exam?.score ?? null }] : [];
  });
}

/** Open mistakes by course, the most first. */
function mistakesByCourse(server: Server, { mistakes }: GameState): StudentDetail['weak'] {
  const counts = new Map<string, number>();
  for (const { ref } of mistakes) {
    const { course } = parseRef(ref);
    counts.set(course, (counts.get(course) ?? 0) + 1);
  }
  const rows = [...counts].map(([id, count]) => ({ id, count }));
  return withTitles(server, rows)
    .map(({ id, ...row }) => ({ course: id, ...row }))
    .sort((a, b) => b.count - a.count);
}
