import type { GameState } from '../../core/engine/progress/game-state';

/** After so many finished lessons a guest makes an account before opening another one. */
export const guestLessonLimit = 3;

/** Lessons skipped by a passed test don't count: they were never taken. */
export function guestLessonsDone(courses: GameState['courses']): number {
  return Object.values(courses).reduce((sum, record) => sum + Object.keys(record.done).length, 0);
}
