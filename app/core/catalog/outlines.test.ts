import { expect, test } from 'vitest';
import { outlineOf, registerOutline } from './outlines';

test("an author's course has an outline once it is loaded", () => {
  expect(outlineOf('x-abcdef')).toBeUndefined();
  const first = { units: [], lessonCount: 3, exercises: 6 };
  registerOutline('x-abcdef', first);
  expect(outlineOf('x-abcdef')).toBe(first);
  registerOutline('x-abcdef', { ...first, lessonCount: 4 });
  expect(outlineOf('x-abcdef')?.lessonCount).toBe(4);
});

test('a built-in course keeps its outline, and the names of objects have none', () => {
  registerOutline('english-a2', { units: [], lessonCount: 0, exercises: 0 });
  expect(outlineOf('english-a2')).toMatchObject({ lessonCount: 9, exercises: 76 });
  expect(outlineOf('constructor')).toBeUndefined();
});
