import { expect, test } from 'vitest';
import { outlineOf } from './outlines';

const authors = new Map(
  ['x-abcdef', 'english-a2'].map((id) => [id, { units: [3], lessonCount: 3, exercises: 6 }]),
);

test("an author's course has the outline that it was given, a built-in course keeps its own", () => {
  expect(outlineOf('x-abcdef')).toBeUndefined();
  expect(outlineOf('x-abcdef', authors)?.lessonCount).toBe(3);
  expect(outlineOf('english-a2', authors)).toEqual({
    units: [4, 5],
    lessonCount: 9,
    exercises: 76,
  });
  expect(outlineOf('constructor')).toBeUndefined();
});
