import { expect, test } from 'vitest';
import { isPair, type Match } from './pairing';

const pairs: [string, string][] = [
  ['big', 'большой'],
  ['large', 'большой'],
  ['small', 'маленький'],
];

test.each<[string, Match[], Match, boolean]>([
  ['its own text', [], { left: 2, right: 2 }, true],
  ['another text', [], { left: 2, right: 0 }, false],
  ['the same text of another pair', [], { left: 0, right: 1 }, true],
  ['the one that is left of two equal texts', [{ left: 0, right: 1 }], { left: 1, right: 0 }, true],
])('%s', (_, matched, tapped, fits) => {
  expect(isPair(pairs, matched, tapped)).toBe(fits);
});

test('a pair that is found can not be found again in place of another', () => {
  const twice: [string, string][] = [
    ['a', 'x'],
    ['a', 'y'],
    ['b', 'x'],
  ];
  // If `a` got both x, only y would be left for `b`.
  expect(isPair(twice, [{ left: 0, right: 0 }], { left: 1, right: 2 })).toBe(false);
});
