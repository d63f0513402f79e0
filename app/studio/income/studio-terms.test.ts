import { expect, test } from 'vitest';
import { monthlyIncome, offeredPrices, poolCap, studioTerms } from './studio-terms';

test('takes each term from the screen, then from the server’s settings, then from the defaults', () => {
  const config = { studio: { salePct: 80, lessonRate: 0 }, prices: { partnerMonth: 100_000 } };
  const given = { salePct: 60, poolPct: null, partnerMonth: 1 };
  expect(studioTerms(given, config)).toMatchObject({
    salePct: 60,
    poolPct: 50,
    lessonRate: 0,
    partnerMonth: 100_000,
  });
  expect(studioTerms({}, config).salePct).toBe(80);
  expect(studioTerms()).toMatchObject({ salePct: 70, lessonRate: 400, partnerMonth: 79_000 });
});

test('estimates a month, in which one subscriber brings no more than the cap', () => {
  const terms = studioTerms({ salePct: 60, lessonRate: 500, poolPct: 40 });
  expect(poolCap(terms)).toEqual({ cap: 31_600, lessons: 63 });
  expect(monthlyIncome({ price: 30_000, sales: 12, learners: 30, lessons: 80 }, terms)).toEqual({
    fromSales: 216_000,
    fromPool: 948_000,
    total: 1_164_000,
  });
  expect(poolCap({ ...terms, lessonRate: 0 }).lessons).toBe(0);
});

test.each([
  ['the usual price', 20_000, 100_000, { example: 50_000, first: 50_000 }],
  ['cheap courses only', 20_000, 30_000, { example: 30_000, first: 20_000 }],
  ['no price at all', 25_000, 28_000, { example: 50_000, first: 0 }],
])('explains and begins with a price on offer: %s', (_, minPrice, maxPrice, prices) => {
  expect(offeredPrices(studioTerms({ minPrice, maxPrice }))).toMatchObject(prices);
});
