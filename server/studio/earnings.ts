import { Type } from 'typebox';
import type {
  AuthorBalance,
  EarningsRow,
  StudioEarningsReport,
  StudioSchoolReport,
} from '../../app/core/engine/studio/course-card';
import type { Server } from '../data/server';
import type { Call } from '../route';
import { sharesOf, sumOf } from './pools';
import { authorTerms } from './terms';

const mostRows = 200;

export const payoutInfoBody = Type.Object({ info: Type.String({ maxLength: 300 }) });

export function balanceOf({ db }: Server, authorId: string): AuthorBalance {
  const { earned, paid } = db.get<Omit<AuthorBalance, 'balance'>>(
    `SELECT
       (SELECT coalesce(sum(amount), 0) FROM authorLedger WHERE authorId = $authorId) AS earned,
       (SELECT coalesce(sum(amount), 0) FROM authorPayouts WHERE authorId = $authorId) AS paid`,
    { authorId },
  )!;
  return { balance: earned - paid, earned, paid };
}

/** A school's staff who have written courses or earned something, the highest sums first. */
export function earnedBySchool({ db }: Server, schoolId: string): StudioSchoolReport['teachers'] {
  return db.all(
    `SELECT users.id, users.name, coalesce(sum(amount), 0) AS earned
     FROM users LEFT JOIN authorLedger ON authorId = users.id
     WHERE schoolId = ? AND role IN ('teacher', 'owner')
     GROUP BY users.id
     HAVING count(amount) > 0 OR EXISTS (SELECT 1 FROM studioCourses WHERE authorId = users.id)
     ORDER BY earned DESC, users.searchName, users.id`,
    schoolId,
  );
}

export function showEarnings(server: Server, { user }: Call<'author'>): StudioEarningsReport {
  const { db } = server;
  const info = db.get<{ info: string }>('SELECT info FROM payoutInfos WHERE userId = ?', user.id);
  return {
    ...authorTerms(server),
    balance: balanceOf(server, user.id),
    pending: sumOf(sharesOf(server, { authorId: user.id })),
    byCourse: db.all(
      `SELECT courseId AS id, title, count(iif(source = 'sale', 1, NULL)) AS sales,
         sum(iif(source = 'pool', 0, amount)) AS saleSum,
         sum(iif(source = 'pool', amount, 0)) AS poolSum, coalesce(sum(lessons), 0) AS lessons
       FROM authorLedger WHERE authorId = ?
       GROUP BY courseId ORDER BY max(at) DESC, courseId LIMIT ${mostRows}`,
      user.id,
    ),
    ledger: ledgerOf(server, user.id),
    payouts: db.all(
      `SELECT CAST(id AS TEXT) AS id, at, note, amount FROM authorPayouts WHERE authorId = ?
       ORDER BY at DESC, authorPayouts.id DESC LIMIT ${mostRows}`,
      user.id,
    ),
    payoutInfo: info?.info ?? '',
  };
}

function ledgerOf({ db }: Server, authorId: string): EarningsRow[] {
  type Row = EarningsRow & { lessons: number | null; pct: number | null };
  const rows = db.all<Row>(
    `SELECT CAST(id AS TEXT) AS id, at, title, source, lessons, pct, gross, amount
     FROM authorLedger WHERE authorId = ?
     ORDER BY at DESC, authorLedger.id DESC LIMIT ${mostRows}`,
    authorId,
  );
  return rows.map(({ lessons, pct, ...row }) => ({
    ...row,
    ...(lessons !== null && { lessons }),
    ...(pct !== null && { pct }),
  }));
}

export function savePayoutInfo(
  { db }: Server,
  { user, body }: Call<'author', { body: typeof payoutInfoBody }>,
) {
  db.run(
    `INSERT INTO payoutInfos VALUES (?, ?) ON CONFLICT (userId) DO UPDATE SET info = excluded.info`,
    user.id,
    body.info,
  );
}
