import { expect, test } from 'vitest';
import { shuffleIndices } from './shuffle';

test('every option comes to every place, and never all in the written order', () => {
  const places = new Set<string>();
  for (let shown = 0; shown < 400; shown++) {
    const order = shuffleIndices(4);
    expect([...order].sort()).toEqual([0, 1, 2, 3]);
    expect(order).not.toEqual([0, 1, 2, 3]);
    for (const [place, option] of order.entries()) places.add(`${option} at ${place}`);
  }
  expect(places.size).toBe(16);
});

test('two options may stand either way', () => {
  const orders = new Set(Array.from({ length: 100 }, () => shuffleIndices(2).join()));
  expect([...orders].sort()).toEqual(['0,1', '1,0']);
  expect([shuffleIndices(0), shuffleIndices(1)]).toEqual([[], [0]]);
});
