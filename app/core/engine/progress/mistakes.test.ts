import { expect, it } from 'vitest';
import { dayMs } from '../days';
import { dueMistakes, fixMistakes, recordMistakes } from './mistakes';
import { initialGameState } from './new-game';

const first = 'python/0/1';
const second = 'python/0/2';

it('asks again after 1, 3 and 7 days, then counts the exercise as learnt', () => {
  const state = initialGameState();
  recordMistakes(state, [first, second], 0);
  expect(dueMistakes(state, 0)).toHaveLength(2);
  const waits = [1, 3, 7].map(() => {
    fixMistakes(state, [first, 'python/9/9'], 0);
    return (state.mistakes[0]?.due ?? 0) / dayMs;
  });
  expect(waits).toEqual([1, 3, 7]);
  fixMistakes(state, [first], 0);
  expect(state.mistakes.map(({ ref }) => ref)).toEqual([second]);
});

it('starts over with a new mistake', () => {
  const state = initialGameState();
  recordMistakes(state, [first, second], 0);
  fixMistakes(state, [first], 0);
  recordMistakes(state, [first], 5);
  expect(state.mistakes[1]).toEqual({ ref: first, at: 5, box: 0, due: 5 });
});

it('keeps 300 and drops those that are longest ago, not one of a minute ago', () => {
  const state = initialGameState();
  for (let n = 0; n < 300; n++) recordMistakes(state, [`python/${n}/0`], n);
  recordMistakes(state, ['python/0/0', 'web/0/0'], 400);
  expect(state.mistakes).toHaveLength(300);
  const [oldest] = state.mistakes;
  expect([oldest, ...state.mistakes.slice(-2)].map((mistake) => mistake?.ref)).toEqual([
    ...['python/2/0', 'python/0/0', 'web/0/0'],
  ]);
});
