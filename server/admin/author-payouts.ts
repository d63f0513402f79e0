import { Type } from 'typebox';
import type { AdminEarningsReport } from '../../app/core/engine/studio/market';
import type { Server } from '../data/server';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';
import { balanceOf } from '../studio/earnings';
import { sharesOf, sumOf } from '../studio/pools';
import { filledFields } from './lists';

export const payoutBody = Type.Object({
  request: Type.String({ minLength: 8, maxLength: 80 }),
  recipientId: Type.String({ maxLength: 40 }),
  amount: Type.Integer({ minimum: 1 }),
  note: Type.Optional(Type.String({ maxLength: 200 })),
});

export function showAuthorsMoney(server: Server): AdminEarningsReport {
  const { db } = server;
  const authors = listBalances(server);
  return {
    totals: {
      ...totalsOf(server),
      toPay: authors.reduce((sum, { balance }) => sum + Math.max(balance, 0), 0),
      openPoolAmount: sumOf(sharesOf(server)),
    },
    authors,
    payouts: db
      .all<AdminEarningsReport['payouts'][number]>(
        `SELECT CAST(authorPayouts.id AS TEXT) AS id, at, coalesce(name, '') AS name, note, amount
         FROM authorPayouts LEFT JOIN users ON users.id = authorId
         ORDER BY at DESC, authorPayouts.id DESC LIMIT 200`,
      )
      .map(filledFields),
  };
}

type Counted = Omit<AdminEarningsReport['totals'], 'toPay' | 'openPoolAmount'>;

/** Refunds repeat the price of their sale in `gross`, so it is subtracted. */
function totalsOf({ db, now }: Server): Counted {
  return db.get<Counted>(
    `WITH money AS (
       SELECT
         coalesce(sum(CASE source WHEN 'sale' THEN gross WHEN 'refund' THEN -gross END), 0) AS sales,
         coalesce(sum(iif(source = 'pool', 0, amount)), 0) AS ofSales,
         coalesce(sum(iif(source = 'pool', amount, 0)), 0) AS ofPools
       FROM authorLedger
     )
     SELECT sales AS salesGross, ofSales + ofPools AS authorsTotal, sales - ofSales AS salesPlatform,
       ofPools AS poolAuthors,
       (SELECT coalesce(sum(amount), 0) FROM authorPayouts) AS paid,
       (SELECT count(*) FROM authorPools WHERE settledAt IS NULL) AS openPools,
       (SELECT count(*) FROM authorPools WHERE settledAt IS NULL AND endsAt <= ?) AS duePools
     FROM money`,
    now(),
  )!;
}

/** Whoever has ever earned something, the highest balances first. */
function listBalances({ db }: Server): AdminEarningsReport['authors'] {
  const rows = db.all<AdminEarningsReport['authors'][number]>(
    `WITH earnings AS (SELECT authorId, sum(amount) AS earned FROM authorLedger GROUP BY authorId),
       paid AS (SELECT authorId, sum(amount) AS paid, max(at) AS lastPayout
         FROM authorPayouts GROUP BY authorId)
     SELECT users.id, users.name, schools.name AS school, lastPayout, info AS payoutInfo, tax,
       earned, coalesce(paid, 0) AS paid, earned - coalesce(paid, 0) AS balance
     FROM earnings JOIN users ON users.id = earnings.authorId
       LEFT JOIN paid ON paid.authorId = users.id
       LEFT JOIN schools ON schools.id = schoolId
       LEFT JOIN payoutInfos ON payoutInfos.userId = users.id
       LEFT JOIN authors ON authors.userId = users.id
     ORDER BY balance DESC, searchName, users.id`,
  );
  return rows.map(filledFields);
}

/** Keeps record of money that has been sent to an author. */
export function recordPayout(
  server: Server,
  { body }: Call<'admin', { body: typeof payoutBody }>,
): void {
  const { request, recipientId, amount, note = '' } = body;
  const { db, now } = server;
  db.change(() => {
    if (db.get('SELECT 1 FROM authorPayouts WHERE request = ?', request)) return;
    if (amount > balanceOf(server, recipientId).balance) throw new Refusal('badRequest');
    db.run(
      'INSERT INTO authorPayouts (at, authorId, amount, note, request) VALUES (?, ?, ?, ?, ?)',
      now(),
      recipientId,
      amount,
      note.trim(),
      request,
    );
  });
}
