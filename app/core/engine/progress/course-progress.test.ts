import { expect, it } from 'vitest';
import { courseProgress, firstOpenLesson, isLessonDone } from './course-progress';
import type { CourseRecord } from './game-state';

const id = 'x-units23';
const outlines = new Map([[id, { units: [2, 3], lessonCount: 5, exercises: 10 }]]);

const done = { [`${id}/0`]: { best: 1, times: 1, at: 1 } } as CourseRecord['done'];
const doneLessons = (record?: CourseRecord) =>
  [0, 1, 2, 3, 4, 5].filter((n) => isLessonDone(id, record, n, outlines));

it.each<[string, CourseRecord | undefined, number[], number]>([
  ['no record', undefined, [], 0],
  ['one lesson', { done, skipped: [] }, [0], 1],
  ['a passed unit test', { done, skipped: [1] }, [0, 2, 3, 4], 4],
  ['every unit', { done, skipped: [0, 1] }, [0, 1, 2, 3, 4], 5],
])('counts lessons with %s', (_, record, lessons, count) => {
  expect(doneLessons(record)).toEqual(lessons);
  expect(firstOpenLesson(id, record, outlines)).toBe(
    [0, 1, 2, 3, 4].find((n) => !lessons.includes(n)),
  );
  expect(courseProgress(id, record, outlines)).toEqual({
    done: count,
    total: 5,
    complete: count === 5,
    ratio: count / 5,
  });
});

it('counts everything as done once the exam is passed', () => {
  const record = { done: {}, skipped: [], exam: { score: 0.9, at: 1 } };
  expect(courseProgress(id, record, outlines)).toEqual({
    done: 5,
    total: 5,
    complete: true,
    ratio: 1,
  });
  expect(isLessonDone(id, record, 3, outlines)).toBe(true);
});

it('leaves open what an author has added since the exam', () => {
  const numbers = [{ n: 1, lessons: [2, 5, 0] }];
  const grown = new Map([[id, { units: [3], lessonCount: 3, exercises: 6, numbers }]]);
  const record = { done: {}, skipped: [], exam: { score: 0.9, at: 1, before: 5 } };
  expect(courseProgress(id, record, grown)).toMatchObject({ done: 2, complete: false });
  expect(firstOpenLesson(id, record, grown)).toBe(5);
  expect(firstOpenLesson(id, { ...record, skipped: [1] }, grown)).toBeUndefined();
});

it('knows nothing of a course without an outline', () => {
  const record = { done: {}, skipped: [0] };
  expect(courseProgress('x-unknown', record, outlines)).toEqual({
    done: 0,
    total: 0,
    complete: false,
    ratio: 0,
  });
  expect(isLessonDone('x-unknown', record, 0)).toBe(false);
});
