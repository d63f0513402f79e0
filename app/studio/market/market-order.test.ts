import { expect, test } from 'vitest';
import type { MarketItem } from '../../core/engine/studio/market';
import { inReadingOrder } from './market-order';

test('courses in the learner’s language come first or alone, and the newest stay in front', () => {
  const item = (id: string, langs?: MarketItem['langs']) => ({ id, langs }) as MarketItem;
  const items = [item('a', ['ru']), item('b', ['uz', 'en']), item('c'), item('d', ['uz'])];
  const ids = (onlyMyLanguage: boolean) =>
    inReadingOrder(items, 'en', onlyMyLanguage).map(({ id }) => id);
  expect(ids(false)).toEqual(['b', 'c', 'a', 'd']);
  expect(ids(true)).toEqual(['b', 'c']);
});
