import { expect, it } from 'vitest';
import { type SessionOutcome, sessionReward } from './reward';

const perfect = { correct: 6, total: 6, mistakes: 0 };
const flawed = { correct: 4, total: 6, mistakes: 2 };

it.each<[string, SessionOutcome, number, number]>([
  ['a perfect lesson', { kind: 'lesson', ...perfect, combo: 6 }, 17, 8],
  ['a lesson with mistakes', { kind: 'lesson', ...flawed, combo: 4 }, 10, 5],
  ['a long run', { kind: 'lesson', ...flawed, combo: 40 }, 16, 5],
  ['a repeated lesson', { kind: 'lesson', ...perfect, repeat: true }, 15, 2],
  ['too few questions to be perfect', { kind: 'lesson', correct: 3, total: 3, mistakes: 0 }, 10, 5],
  ['a boosted lesson', { kind: 'lesson', ...perfect, boosted: true }, 30, 8],
  ['practice', { kind: 'practice', ...perfect }, 10, 3],
  ['a review', { kind: 'review', ...flawed, fixed: 2 }, 8, 3],
  ['a long review', { kind: 'review', ...flawed, fixed: 9 }, 10, 3],
  ['a blitz', { kind: 'blitz', correct: 44, total: 50, mistakes: 6 }, 40, 8],
  ['a passed test', { kind: 'test', ...perfect, passed: true }, 20, 15],
  ['a failed test', { kind: 'test', ...flawed, passed: false }, 5, 0],
  ['a passed exam', { kind: 'exam', ...perfect, passed: true }, 50, 50],
  ['a failed exam', { kind: 'exam', ...flawed }, 10, 0],
  ['cards', { kind: 'cards', ...perfect }, 4, 1],
  ['listening', { kind: 'listen', ...flawed }, 6, 2],
  ['a duel, which has its own rewards', { kind: 'duel', ...perfect }, 0, 0],
])('pays for %s', (_, outcome, xp, coins) => {
  expect(sessionReward(outcome)).toEqual({ xp, coins });
});
