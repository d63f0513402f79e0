import { expect, test } from 'vitest';
import { layOutUnit } from './path-layout';

test('a chest takes a place on the path but no lesson number', () => {
  const offsets = (first: number, lessons: number) =>
    layOutUnit(first, lessons, -1).places.map(({ x }) => x);
  expect(offsets(0, 3)).toEqual([0, 52, 84, 52]);
  expect(offsets(3, 4)).toEqual([52, 0, -52, -84, -52]);
});
