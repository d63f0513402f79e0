import { expect, test } from 'vitest';
import { authorShare, blankLesson, nonBlankOr, outlineFromDoc, priceStepsIn } from './course-doc';
import { isStudioCourseId } from './course-id';

test('a studio course is known by its id', () => {
  expect(isStudioCourseId('x-abc123')).toBe(true);
  for (const id of ['x-abcde', 'x-abcdefghijklm', 'x-ABCDEF', 'python', 7, null]) {
    expect(isStudioCourseId(id)).toBe(false);
  }
});

test('prices keep to their steps', () => {
  expect(priceStepsIn(20_000, 100_000)).toEqual([20_000, 30_000, 50_000, 70_000, 100_000]);
  expect(priceStepsIn(51_000, 69_000)).toEqual([]);
});

test('the author gets whole sums and never more than 95 %', () => {
  expect(authorShare(15_001, 70)).toBe(10_500);
  expect(authorShare(10_000, 120)).toBe(9_500);
  expect(authorShare(10_000, -5)).toBe(0);
});

test('the outline counts', () => {
  const lesson = blankLesson('Loops');
  const outline = outlineFromDoc({
    units: [
      { title: 'One', lessons: [lesson, lesson] },
      { title: 'Two', lessons: [lesson, lesson, lesson] },
    ],
  });
  expect(outline).toEqual({ units: [2, 3], lessonCount: 5, exercises: 0 });
});

test('a blank translation shows the original text', () => {
  expect(nonBlankOr(' \n', 'Original')).toBe('Original');
  expect(nonBlankOr('Tarjima', 'Original')).toBe('Tarjima');
  expect(nonBlankOr(undefined, undefined)).toBe('');
});
