import { expect, it } from 'vitest';
import { botShuffle, fnv1a, hash32, seededShuffle } from './random';

// Published values of 32-bit FNV-1a.
it('hashes texts as 32-bit FNV-1a', () => {
  expect(fnv1a('')).toBe(0x811c9dc5);
  expect(fnv1a('foobar')).toBe(0xbf9cf968);
});

it('draws the same as every released version', () => {
  expect(hash32('')).toBe(535972289);
  expect(hash32('abc')).toBe(2633718225);
  expect(botShuffle([0, 1, 2, 3, 4], 'abc')).toEqual([4, 0, 1, 2, 3]);
});

it('shuffles a copy that depends on the seed alone', () => {
  const list = Array.from({ length: 30 }, (_, i) => i);
  const shuffled = seededShuffle(list, 'exam');
  expect(shuffled).not.toEqual(list);
  expect(seededShuffle(list, 'exam')).toEqual(shuffled);
  expect(seededShuffle(list, 'exam 2')).not.toEqual(shuffled);
  expect(shuffled.toSorted((a, b) => a - b)).toEqual(list);
});
