import { expect, it } from 'vitest';
import { changeHearts, heartsNow } from './hearts';
import { initialGameState } from './new-game';

const minute = 60_000;
const at = (hours: number, minutes = 0) => Date.UTC(2025, 2, 3, hours, minutes);

it('keeps the time served towards the next heart when one is lost or bought', () => {
  const state = initialGameState();
  changeHearts(state, -1, at(10));
  changeHearts(state, -1, at(10, 30));
  changeHearts(state, 1, at(11));
  expect(heartsNow(state, at(11, 59))).toMatchObject({ hearts: 4, nextAt: at(12) });
  expect(heartsNow(state, at(12))).toEqual({ hearts: 5, heartsAt: at(12), nextAt: 0 });

  changeHearts(state, -2, at(15));
  expect(heartsNow(state, at(17, 30))).toEqual({ hearts: 4, heartsAt: at(17), nextAt: at(19) });
});

it.each([
  ['a mistake of five days ago', -1, 5 * 24 * 60, 4],
  ['one of two hours ago', -1, 120, 4],
  ['one of an hour ago', -1, 60, 3],
  ['a practice of five days ago', 1, 5 * 24 * 60, 4],
  ['one of three hours ago', 1, 180, 5],
])('after one was lost, another device tells of %s', (_, delta, minutesAgo, hearts) => {
  const state = initialGameState();
  changeHearts(state, -1, at(18));
  changeHearts(state, delta, at(18) - minutesAgo * minute);
  expect(heartsNow(state, at(18)).hearts).toBe(hearts);
});

it('never leaves the range from none to full', () => {
  const state = initialGameState();
  changeHearts(state, 3, at(10));
  expect(state).toMatchObject({ hearts: 5, heartsAt: at(10) });
  changeHearts(state, -9, at(11));
  expect(state.hearts).toBe(0);
  expect(heartsNow(state, at(9)).hearts).toBe(0);
  expect(heartsNow(state, at(11) + 5000 * minute).hearts).toBe(5);
});

it.each([
  ['half an hour', 30, 4],
  ['nothing', undefined, 1],
  ['zero', 0, 1],
  ['no number', Number.NaN, 1],
])('gives hearts back when the server names a period of %s', (_, regenMin, hearts) => {
  const state = initialGameState();
  changeHearts(state, -5, at(10), regenMin);
  expect(heartsNow(state, at(12), regenMin).hearts).toBe(hearts);
});
