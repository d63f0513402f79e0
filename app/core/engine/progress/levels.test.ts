import { expect, it } from 'vitest';
import { levelInfo, rankForLevel } from './levels';

it.each([
  [0, { level: 1, from: 0, to: 90, progress: 0 }],
  [89, { level: 1, from: 0, to: 90, progress: 89 / 90 }],
  [90, { level: 2, from: 90, to: 210, progress: 0 }],
  [1890, { level: 10, from: 1890, to: 2250, progress: 0 }],
  [154_440, { level: 100, from: 154_440, to: 154_440, progress: 1 }],
  [999_999, { level: 100, from: 154_440, to: 154_440, progress: 1 }],
])('finds the level of %i XP', (xp, expected) => {
  expect(levelInfo(xp)).toEqual(expected);
});

it('names the rank of a level', () => {
  expect([1, 4, 5, 89, 100].map((level) => rankForLevel(level).id)).toEqual([
    'novice',
    'novice',
    'trainee',
    'architect',
    'legend',
  ]);
});
