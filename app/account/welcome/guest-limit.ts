import type { GameState } from '../../core/engine/progress/game-state';

/** After this many finished lessons a guest needs an account to open another one. */
export const guestLessonLimit = 3;

/** Lessons skipped by a passed test don't count: they were never taken. */
export function guestLessonsDone(courses: GameState['courses']): number {
  return Object.values(courses).reduce((sum, record) => sum + Object.keys(record.done).length, 0);
}
