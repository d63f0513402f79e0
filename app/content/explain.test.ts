import { expect, test } from 'vitest';
import { type Course, makeLesson, makeUnit } from './dsl';
import { applyOverlay, pickTheory, transposeOverlay } from './explain';

const lesson = (title: string) => makeLesson(title, ['theory'], undefined, []);

function courseOf(...units: string[][]): Course {
  return { id: 'python', units: units.map((titles) => makeUnit('Unit', titles.map(lesson))) };
}

test('explanations go to the lessons by their place in the whole course', () => {
  const overlay = transposeOverlay({
    easy: [{ ru: ['просто'] }, { ru: [] }, { en: ['simple'] }, { ru: ['лишнее'] }],
    deep: [null, { ru: ['глубже'] }],
  });
  const course = courseOf(['a', 'b'], ['c']);
  expect(applyOverlay(course, 'ru', overlay)).toBe(course);
  const [a, b, c] = course.units.flatMap((unit) => unit.lessons);
  expect(a).toMatchObject({ easy: ['просто'] });
  expect(a).not.toHaveProperty('deep');
  expect(b).toMatchObject({ deep: ['глубже'] });
  expect(b).not.toHaveProperty('easy');
  expect(c).toEqual(lesson('c'));
});

test('every age group reads its own depth', () => {
  const plain = lesson('plain');
  const full = { ...plain, easy: ['easy'], deep: ['deep'] };
  expect(pickTheory(full, 'kids')).toEqual({ main: ['easy'], more: [] });
  expect(pickTheory(plain, 'kids')).toEqual({ main: ['theory'], more: [] });
  expect(pickTheory(full, 'adults')).toEqual({ main: ['theory'], more: ['deep'] });
  expect(pickTheory(plain, 'adults')).toEqual({ main: ['theory'], more: [] });
  expect(pickTheory(full, 'teens')).toEqual({ main: ['theory'], more: [] });
  expect(pickTheory(full)).toEqual({ main: ['theory'], more: [] });
});
