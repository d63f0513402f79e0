import type { DayKey } from '../../app/core/engine/days';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { platformDay } from '../data/clock';
import type { Server } from '../data/server';
import type { Gain } from './gain';

// What each person learnt on which day in which course: a school or the whole platform is counted
// from these rows, without reading everybody's progress.

interface StudyDay {
  day: DayKey;
  course: string;
  lessons: number;
  xp: number;
}

export function countStudyDays(server: Server, userId: string, gains: readonly Gain[]): void {
  for (const { event, xp } of gains) {
    if (event.t !== 'lesson') continue;
    const { day, course, kind } = event;
    addStudyDay(server, userId, { day, course, lessons: Number(kind === 'lesson'), xp });
  }
}

/**
 * For progress that came without its events. It doesn't say in which course a day's XP were earned:
 * they go to the one whose lesson was finished last.
 */
export function countBroughtDays(
  server: Server,
  userId: string,
  before: GameState,
  after: GameState,
): void {
  const lessons = Object.entries(after.courses)
    .flatMap(([course, { done }]) =>
      Object.entries(done).map(([id, { at }]) => ({
        course,
        day: platformDay(at),
        isNew: !Object.hasOwn(before.courses[course]?.done ?? {}, id),
      })),
    )
    .sort((a, b) => a.day.localeCompare(b.day));
  for (const { day, course, isNew } of lessons) {
    if (isNew) addStudyDay(server, userId, { day, course, lessons: 1, xp: 0 });
  }
  for (const [day, total] of Object.entries(after.days)) {
    const xp = total - (before.days[day] ?? 0);
    const latest = lessons.findLast((lesson) => lesson.day <= day) ?? lessons[0];
    if (xp > 0 && latest) {
      addStudyDay(server, userId, { day, course: latest.course, lessons: 0, xp });
    }
  }
}

function addStudyDay(server: Server, userId: string, { day, course, lessons, xp }: StudyDay) {
  server.db.run(
    `INSERT INTO studyDays (userId, day, course, lessons, xp) VALUES (?, ?, ?, ?, ?)
     ON CONFLICT DO UPDATE SET lessons = lessons + excluded.lessons, xp = xp + excluded.xp`,
    userId,
    day,
    course,
    lessons,
    xp,
  );
}
