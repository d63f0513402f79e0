import { expect, test } from 'vitest';
import { type Course, makeLesson, makeTrueFalse, makeUnit } from '../../../content/dsl';
import { catalogEntry } from '../../catalog/catalog';
import { courseExercises, fitsAudience, lessonAt, supportsLocale, unitRange } from './course-tools';
import { contentLocaleFor, courseCacheKey, flattenLessons, parseRef } from './refs';

const exercise = makeTrueFalse('?', true, '!');
const lesson = (n: number) =>
  makeLesson(
    `Lesson ${n}`,
    [],
    undefined,
    Array.from({ length: n }, () => exercise),
  );
const course: Course = {
  id: 'python',
  units: [
    makeUnit('One', [lesson(3), lesson(2)]),
    makeUnit('None', []),
    makeUnit('Two', [lesson(1)]),
  ],
};

test('lessons are counted over the whole course', () => {
  expect(
    flattenLessons(course).map(({ id, unit, indexInUnit }) => [id, unit, indexInUnit]),
  ).toEqual([
    ['python/0', 0, 0],
    ['python/1', 0, 1],
    ['python/2', 2, 0],
  ]);
  expect(lessonAt(course, 2)?.lesson.title).toBe('Lesson 1');
  expect(lessonAt(course, 3)).toBeUndefined();
  expect([0, 1, 2].map((unit) => unitRange(course, unit))).toEqual([
    { from: 0, to: 1 },
    { from: 2, to: 1 },
    { from: 2, to: 2 },
  ]);
});

test('exercises are named by their lesson and their place in it', () => {
  const refs = courseExercises(course).map(({ ref }) => ref);
  expect(refs).toEqual([
    'python/0/0',
    'python/0/1',
    'python/0/2',
    'python/1/0',
    'python/1/1',
    'python/2/0',
  ]);
  expect(courseExercises(course, 2).map(({ ref }) => ref)).toEqual(['python/2/0']);
});

test('a reference without a number matches nothing', () => {
  expect(parseRef('sat-math/3/5')).toEqual({ course: 'sat-math', n: 3, i: 5 });
  expect(parseRef('sat-math/3')).toEqual({ course: 'sat-math', n: 3, i: Number.NaN });
  expect(parseRef('sat-math//x')).toEqual({ course: 'sat-math', n: Number.NaN, i: Number.NaN });
});

test.each([
  ['python', 'en', 'en'],
  ['english', 'en', 'ru'],
  ['uzbek-b1', 'uz', 'ru'],
  ['russian', 'ru', 'uz'],
  ['russian', 'en', 'en'],
  ['x-abcdef', 'en', 'en'],
] as const)('%s with an interface in %s is loaded in %s', (id, locale, loaded) => {
  expect(contentLocaleFor(catalogEntry(id), locale)).toBe(loaded);
  expect(courseCacheKey(id, locale)).toBe(`${loaded}/${id}`);
});

test('a course is offered by language and by age', () => {
  expect(supportsLocale(catalogEntry('english'), 'en')).toBe(false);
  expect(supportsLocale(catalogEntry('arabic'), 'en')).toBe(true);
  const ads = catalogEntry('ads')!;
  expect([
    fitsAudience(ads, 'teens'),
    fitsAudience(ads, 'adults'),
    fitsAudience(ads, null),
  ]).toEqual([false, true, true]);
});
