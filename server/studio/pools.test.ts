import { expect, test } from 'vitest';
import { dayMs } from '../../app/core/engine/days';
import type { StudioEarningsReport } from '../../app/core/engine/studio/course-card';
import type { AdminEarningsReport } from '../../app/core/engine/studio/market';
import { creditSale, takeBackSale } from './ledger';
import { openPool } from './pools';
import { openStudio, writtenDoc } from './test-studio';

const month = 30 * dayMs;

test('months are shared out once by lessons, and no sum is paid twice', async () => {
  const { as, ids, inside, server } = await openStudio();
  await inside((inner) => {
    const months = [
      { learnerId: ids.learner, endsAt: inner.now() + month, lessons: [20, 10] },
      { learnerId: ids.pupilA, endsAt: inner.now() + month, lessons: [70, 50] },
      { learnerId: ids.pupilB, endsAt: inner.now() + 2 * month, lessons: [3, 0] },
    ];
    for (const [at, { lessons, ...pool }] of months.entries()) {
      openPool(inner, { ...pool, paid: 79_000 });
      for (const [n, authorId] of [ids.author, ids.otherAuthor].entries()) {
        if (!lessons[n]) continue;
        const sql = `INSERT INTO authorPoolLessons VALUES (?, ?, ?, 'Light', ?)`;
        inner.db.run(sql, at + 1, `x-course${n}`, authorId, lessons[n]);
      }
    }
  });
  const report = () => as('admin')<AdminEarningsReport>('GET', 'admin/studio-earnings');
  const own = () => as('author')<StudioEarningsReport>('GET', 'studio/earnings');
  const settle = () => as('admin')('POST', 'admin/studio-settle');

  expect(await own()).toMatchObject({ pending: 31_041 + 1200, balance: { balance: 0 } });
  expect(await settle()).toEqual({ settled: 0 });
  server().clock.now += month;
  expect((await report()).totals).toMatchObject({
    openPools: 3,
    duePools: 2,
    openPoolAmount: 31_041 + 20_458 + 1200,
  });
  expect(await Promise.all([settle(), settle()])).toEqual([{ settled: 2 }, { settled: 0 }]);
  expect(await report()).toMatchObject({
    totals: { openPools: 1, duePools: 0, poolAuthors: 51_499, toPay: 51_499, salesGross: 0 },
    authors: [
      { id: ids.author, balance: 31_041, tax: 'self' },
      { id: ids.otherAuthor, balance: 20_458 },
    ],
  });

  const payout = { request: 'random-id-1', recipientId: ids.author, amount: 7000, note: ' Humo ' };
  const pay = (changed: object = {}) =>
    as('admin')('POST', 'admin/studio-payouts', { ...payout, ...changed });
  for (const amount of [0, 0.5, -7000, 31_042])
    expect(await pay({ amount })).toBe('400 badRequest');
  expect(await pay({ recipientId: ids.learner })).toBe('400 badRequest');
  await pay();
  // The answer was lost.
  await pay();
  const { authors, payouts } = await report();
  expect(authors[0]).toMatchObject({ earned: 31_041, paid: 7000, balance: 24_041 });
  expect(payouts).toMatchObject([{ name: 'Name of author', amount: 7000, note: 'Humo' }]);
  expect(await own()).toMatchObject({ pending: 1200, balance: { balance: 24_041, paid: 7000 } });
  expect(await pay({ request: 'random-id-2', amount: 24_042 })).toBe('400 badRequest');
});

test('a lesson counts into the running month when it is finished for the first time', async () => {
  const studio = await openStudio({ studioAutoApprove: true });
  const { create, read, save, submit, as, ids, inside, learn, server } = studio;
  const id = await create('author');
  await save('author', id, { doc: writtenDoc() });
  await submit('author', id);
  const pending = async () =>
    (await as('author')<StudioEarningsReport>('GET', 'studio/earnings')).pending;
  await learn('learner', id, 0);
  expect(await pending()).toBe(0);
  await inside((inner) => {
    openPool(inner, { learnerId: ids.learner, paid: 79_000, endsAt: inner.now() + month });
  });
  await learn('learner', id, 0, 10);
  await learn('learner', id, 1);
  await learn('learner', id, 1, 11);
  await learn('learner', 'python', 0, 12);
  // There is no lesson 3: the first one is 0, and the course has three.
  await learn('learner', id, 3, 13);
  await learn('pupilA', id, 1);
  expect(await pending()).toBe(400);
  // A lesson that was moved isn't paid for again.
  const { doc } = await read('author', id);
  doc.units[0]!.lessons.reverse();
  await save('author', id, { doc });
  await submit('author', id);
  await learn('learner', id, 1, 14);
  expect(await pending()).toBe(400);
  server().clock.now += month;
  await learn('learner', id, 2);
  expect(await pending()).toBe(400);
  await as('author')('DELETE', `studio/courses/${id}`);
  expect(await as('admin')('POST', 'admin/studio-settle')).toEqual({ settled: 1 });
  expect(await as('author')('GET', 'studio/earnings')).toMatchObject({
    balance: { earned: 400 },
    ledger: [{ source: 'pool', lessons: 1, gross: 79_000, amount: 400 }],
  });
});

test('a refund takes back what the sale brought, whatever the terms are by then', async () => {
  const { create, save, submit, as, ids, inside } = await openStudio({ studioAutoApprove: true });
  const id = await create('author', { price: 50_000 });
  await save('author', id, { doc: writtenDoc() });
  await submit('author', id);
  const purchase = { courseId: id, learnerId: ids.learner };
  await inside((inner) => {
    creditSale(inner, { ...purchase, paid: 50_000 });
    creditSale(inner, { ...purchase, learnerId: ids.pupilA, paid: 50_000 });
    Object.assign(inner.settings, { studioSalePct: 10 });
    expect(takeBackSale(inner, purchase)).toBe(true);
    expect(takeBackSale(inner, purchase)).toBe(false);
  });
  const { totals } = await as('admin')<AdminEarningsReport>('GET', 'admin/studio-earnings');
  expect(totals).toMatchObject({ salesGross: 50_000, authorsTotal: 35_000, salesPlatform: 15_000 });
});
