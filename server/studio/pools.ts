import { authorShare } from '../../app/core/engine/studio/course-doc';
import type { Server } from '../data/server';
import { credit } from './ledger';

// A pool is one subscriber's month. Authors get a part of what was paid for it, by the lessons of
// their courses that were learnt in it.

/** Call when a subscriber has paid for a month. Authors get their part by the terms of that day. */
export function openPool(
  { db, now, settings }: Server,
  { learnerId, paid, endsAt }: { learnerId: string; paid: number; endsAt: number },
) {
  db.run(
    `INSERT INTO authorPools (learnerId, startsAt, endsAt, paid, rate, pct)
     VALUES (?, ?, ?, ?, ?, ?)`,
    learnerId,
    now(),
    endsAt,
    paid,
    settings.studioLessonRate,
    settings.studioPoolPct,
  );
}

interface PoolShare {
  courseId: string;
  authorId: string | null;
  title: string;
  lessons: number;
  paid: number;
  amount: number;
}

/** What authors get of unsettled months: of all, of those over at `until`, or one author's part. */
export function sharesOf(
  { db }: Server,
  { until, authorId }: { until?: number; authorId?: string } = {},
): PoolShare[] {
  const rows = db.all<PoolShare & { rate: number; pct: number; all: number }>(
    `SELECT * FROM (
       SELECT courseId, authorId, title, lessons, paid, rate, pct,
         sum(lessons) OVER (PARTITION BY poolId) AS "all"
       FROM authorPools JOIN authorPoolLessons ON poolId = id
       WHERE settledAt IS NULL AND ($until IS NULL OR endsAt <= $until)
         AND ($authorId IS NULL
           OR id IN (SELECT poolId FROM authorPoolLessons WHERE authorId = $authorId))
     ) WHERE $authorId IS NULL OR authorId = $authorId`,
    { until: until ?? null, authorId: authorId ?? null },
  );
  return rows.map(({ rate, pct, all, ...share }) => {
    const together = Math.min(all * rate, authorShare(share.paid, pct));
    return { ...share, amount: Math.floor((together * share.lessons) / all) };
  });
}

export function sumOf(shares: readonly PoolShare[]): number {
  return shares.reduce((sum, { amount }) => sum + amount, 0);
}

/** Credits authors with the months that are over, each once, and returns how many there were. */
export function settlePools(server: Server) {
  const { db, now } = server;
  return db.change(() => {
    const until = now();
    for (const { paid, ...share } of sharesOf(server, { until })) {
      credit(server, { ...share, learnerId: null, source: 'pool', pct: null, gross: paid });
    }
    const settled = db.run(
      'UPDATE authorPools SET settledAt = $until WHERE settledAt IS NULL AND endsAt <= $until',
      { until },
    );
    return { settled };
  });
}
