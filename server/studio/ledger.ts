import { authorShare } from '../../app/core/engine/studio/course-doc';
import type { Server } from '../data/server';

interface LedgerRow {
  /** Null once the account is gone. */
  authorId: string | null;
  learnerId: string | null;
  courseId: string;
  title: string;
  source: 'sale' | 'pool' | 'refund';
  lessons: number | null;
  pct: number | null;
  /** What the learner has paid. */
  gross: number;
  /** The author's part of it, below 0 where it is taken back. */
  amount: number;
}

/** Adds a row to the authors' ledger. Call within `db.change`. */
export function credit({ db, now }: Server, row: LedgerRow) {
  db.run(
    `INSERT INTO authorLedger
       (at, authorId, learnerId, courseId, title, source, lessons, pct, gross, amount)
     VALUES ($at, $authorId, $learnerId, $courseId, $title, $source, $lessons, $pct, $gross, $amount)`,
    { ...row, at: now() },
  );
}

interface Purchase {
  courseId: string;
  learnerId: string;
}

/** Call when a learner has paid for a course. Its author gets the percentage of that day. */
export function creditSale(
  server: Server,
  { courseId, learnerId, paid }: Purchase & { paid: number },
) {
  const course = server.db.get<Pick<LedgerRow, 'authorId' | 'title'>>(
    `SELECT authorId, meta ->> 'title' AS title FROM studioCourses
     JOIN studioVersions ON courseId = id AND kind = 'live' WHERE id = ?`,
    courseId,
  );
  if (!course) throw new Error(`No such course is sold: ${courseId}`);
  const pct = server.settings.studioSalePct;
  credit(server, {
    ...course,
    learnerId,
    courseId,
    source: 'sale',
    lessons: null,
    pct,
    gross: paid,
    amount: authorShare(paid, pct),
  });
}

/**
 * Call when a learner gets the money back. Takes from the author what the sale has brought, even if
 * the percentage has changed since. Returns false if there is no sale to take back.
 */
export function takeBackSale(server: Server, { courseId, learnerId }: Purchase): boolean {
  const last = lastPayment(server, { courseId, learnerId });
  if (last?.source !== 'sale') return false;
  credit(server, { ...last, source: 'refund', amount: -last.amount });
  return true;
}

/** Somebody's latest sale or refund of a course. */
export function lastPayment(
  { db }: Server,
  { courseId, learnerId }: Purchase,
): LedgerRow | undefined {
  return db.get(
    `SELECT authorId, learnerId, courseId, title, source, lessons, pct, gross, amount
     FROM authorLedger
     WHERE learnerId = ? AND courseId = ? AND source IN ('sale', 'refund') ORDER BY id DESC`,
    learnerId,
    courseId,
  );
}
