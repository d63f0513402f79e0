import { expect, test } from 'vitest';
import { bots } from './bots';
import { botWeekXp, leagueBots } from './league';

const week = '2025-03-03';

test('bots earn through the week up to their total', () => {
  for (const bot of bots) {
    let before = 0;
    for (let progress = 0; progress <= 7; progress += 0.25) {
      const xp = botWeekXp(bot, 'g1', week, 2, progress);
      expect(xp).toBeGreaterThanOrEqual(before);
      before = xp;
    }
    expect(botWeekXp(bot, 'g1', week, 2, -1)).toBe(0);
    expect([0, Math.round(360 * bot.diligence)]).toContain(before);
    expect(botWeekXp(bot, 'g1', week, 2, 9)).toBe(before);
  }
});

test('a group has the same bots all week and another group has others', () => {
  const board = { groupSeed: 'g1', week, tier: 0, progress: 3, count: 19, locale: 'uz' };
  const ids = (rows: { id: string }[]) => rows.map(({ id }) => id);
  const rows = leagueBots(board);
  expect(rows).toHaveLength(19);
  expect(leagueBots(board)).toEqual(rows);
  expect(ids(leagueBots({ ...board, progress: 6 }))).toEqual(ids(rows));
  expect(ids(leagueBots({ ...board, groupSeed: 'g2' }))).not.toEqual(ids(rows));
  expect(leagueBots({ ...board, count: -1 })).toEqual([]);
});
