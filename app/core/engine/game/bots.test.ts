import { expect, test } from 'vitest';
import { botById, botName, bots, makeBot } from './bots';

test('the cast is the same on every device', () => {
  expect(new Set(bots.map(({ id }) => id)).size).toBe(48);
  expect(new Set(bots.map(({ name }) => name.lat)).size).toBe(48);
  expect(bots.map((_, index) => makeBot(index))).toEqual(bots);
  expect(botById('bot00')).toMatchObject({
    hero: 'bitbek',
    outfit: null,
    speed: 8330,
    rating: 1036,
  });
  expect(botById('bot48')).toBeUndefined();
});

test('a bot has a Cyrillic name for Russian readers and a Latin one for the others', () => {
  const bot = makeBot(0);
  expect(botName(bot, 'ru')).toMatch(/^[А-Яё]+ С\.$/i);
  expect(botName(bot, 'uz')).toMatch(/^[A-Z‘]+ S\.$/i);
});
