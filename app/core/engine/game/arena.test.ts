import { expect, test } from 'vitest';
import {
  answerPoints,
  arenaRankFor,
  type BoardRow,
  duelReward,
  mergeBoard,
  pickOpponent,
  ratingDelta,
  seededIndex,
  simulateBotAnswers,
  tourneyBots,
  tourneyReward,
} from './arena';
import { bots } from './bots';

test('a bot plays the same match the same way and within the time', () => {
  for (const bot of bots) {
    const answers = simulateBotAnswers(bot, 'match1', 10, 8000);
    expect(simulateBotAnswers(bot, 'match1', 10, 8000)).toEqual(answers);
    for (const { ms } of answers) {
      expect(ms).toBeGreaterThanOrEqual(1500);
      expect(ms).toBeLessThanOrEqual(6500);
    }
  }
});

test('skilled bots answer better', () => {
  const bySkill = [...bots].sort((a, b) => a.skill - b.skill);
  const right = (from: number, to: number) =>
    bySkill
      .slice(from, to)
      .flatMap((bot) => simulateBotAnswers(bot, 's', 50))
      .filter((a) => a.ok).length;
  expect(right(24, 48)).toBeGreaterThan(right(0, 24) * 1.2);
});

test('the opponent follows the rating and stays with the match', () => {
  expect(pickOpponent(1300, 'm1')).toBe(pickOpponent(1300, 'm1'));
  expect(pickOpponent(2000, 'm1').rating).toBeGreaterThan(pickOpponent(0, 'm1').rating);
});

test.each([
  [true, 0, 150],
  [true, 7500, 125],
  [true, 15_000, 100],
  [true, 20_000, 100],
  [false, 0, 0],
])('right: %s after %i ms gives %i points', (ok, ms, points) => {
  expect(answerPoints(ok, ms)).toBe(points);
});

test.each([
  [1000, 1000, 'win', 12],
  [1000, 1000, 'draw', 0],
  [1000, 1000, 'loss', -12],
  [1000, 1400, 'win', 22],
  [1400, 1000, 'win', 2],
] as const)('%i against %i, %s: rating %i', (mine, opponents, outcome, delta) => {
  expect(ratingDelta(mine, opponents, outcome)).toBe(delta);
});

test.each([
  [-5, 'rookie', 'fighter', 0],
  [899, 'rookie', 'fighter', 899 / 900],
  [1000, 'fighter', 'master', 2 / 3],
  [1500, 'legend', undefined, 1],
])('rating %i is %s', (rating, rank, next, progress) => {
  const found = arenaRankFor(rating);
  expect([found.rank.id, found.next?.id]).toEqual([rank, next]);
  expect(found.progress).toBeCloseTo(progress);
});

test('rewards follow the result', () => {
  expect(duelReward('win', 7, 8)).toEqual({ xp: 20, coins: 8 });
  expect(duelReward('loss', 6, 8)).toEqual({ xp: 5, coins: 1 });
  expect(duelReward('draw', 3, 3)).toEqual({ xp: 8, coins: 4 });
  expect(tourneyReward(1, 0, 10)).toEqual({ xp: 30, coins: 40 });
  expect(tourneyReward(10, 0, 10)).toEqual({ xp: 10, coins: 8 });
  expect(tourneyReward(11, 5, 10)).toEqual({ xp: 6, coins: 4 });
  expect(tourneyReward(11, 4, 10)).toEqual({ xp: 3, coins: 0 });
});

test('a board ranks by score, then time, then id', () => {
  const row = (id: string, score: number, ms: number): BoardRow => {
    return { id, name: id, score, correct: 0, ms, hero: 'humo' };
  };
  const rows = mergeBoard(
    [row('me', 500, 90)],
    [row('b', 500, 80), row('a', 500, 90), row('c', 700, 99)],
  );
  expect(rows.map(({ id }) => id)).toEqual(['c', 'b', 'a', 'me']);
});

test('bots fill a small tournament and leave a full one alone', () => {
  expect(tourneyBots('2025-03-04', 'python', 3, 10, 'ru')).toHaveLength(9);
  expect(tourneyBots('2025-03-04', 'python', 12, 10, 'ru')).toEqual([]);
  const unit = seededIndex('2025-03-04', 'python', 5);
  expect([0, 1, 2, 3, 4]).toContain(unit);
  expect(seededIndex('2025-03-04', 'python', 0)).toBe(0);
});
