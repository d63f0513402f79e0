import { hasLesson } from '../../app/core/catalog/outlines';
import { type LessonId, parseRef } from '../../app/core/engine/learn/refs';
import type { GameState } from '../../app/core/engine/progress/game-state';
import type { Server } from '../data/server';
import type { Gain } from './gain';

/**
 * Counts lessons of authors' courses that a subscriber finishes for the first time: their authors
 * get a part of what the subscriber has paid for this month.
 */
export function countPoolLessons(
  server: Server,
  userId: string,
  gains: readonly Gain[],
  { courses }: GameState,
): void {
  const { db, now, authorsOutlines } = server;
  const times = new Map<LessonId, number>();
  for (const { event } of gains) {
    if (event.t !== 'lesson' || event.kind !== 'lesson' || !event.lesson) continue;
    const { course, n } = parseRef(event.lesson);
    // A device can also send lessons that don't exist, and their author would be paid for them.
    if (!hasLesson(authorsOutlines.get(course), n)) continue;
    times.set(event.lesson, (times.get(event.lesson) ?? 0) + 1);
  }
  for (const [lesson, count] of times) {
    const { course } = parseRef(lesson);
    const isNew = courses[course]?.done[lesson]?.times === count;
    if (!isNew) continue;
    db.run(
      `INSERT INTO authorPoolLessons (poolId, courseId, authorId, title, lessons)
       SELECT authorPools.id, studioCourses.id, authorId, meta ->> 'title', 1
       FROM authorPools, studioCourses
         JOIN studioVersions ON courseId = studioCourses.id AND kind = 'live'
       WHERE learnerId = $userId AND endsAt > $now AND studioCourses.id = $course
       ORDER BY endsAt LIMIT 1
       ON CONFLICT DO UPDATE SET lessons = lessons + 1`,
      { userId, now: now(), course },
    );
  }
}
