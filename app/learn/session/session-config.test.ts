import { describe, expect, test } from 'vitest';
import {
  type Course,
  type Exercise,
  makeChoice,
  makeInput,
  makeLesson,
  makeMatch,
  makeOrder,
  makeTrueFalse,
  makeUnit,
} from '../../content/dsl';
import type { ExerciseRef } from '../../core/engine/learn/refs';
import type { MistakeEntry } from '../../core/engine/progress/game-state';
import { buildLesson, buildUnitTest, type SessionConfig } from './session-config';

const ask = (prompt: string) => makeChoice(prompt, ['yes', 'no'], 0, '');
const lesson = (title: string, ...exercises: Exercise[]) =>
  makeLesson(title, [], undefined, exercises);

const course: Course = {
  id: 'python',
  units: [
    makeUnit('One', [
      lesson('A', ask('a0')),
      lesson('B', ask('b0')),
      lesson('C', ask('c0'), ask('c1'), ask('c2')),
    ]),
    makeUnit('Two', [
      lesson(
        'D',
        makeOrder('order', ['1', '2']),
        makeMatch('match', [['1', '2']], ''),
        makeTrueFalse('tf', true, ''),
        makeInput('input', ['x'], ''),
      ),
    ]),
  ],
};

const now = 1_000_000;
const mistake = (ref: string, due = now): MistakeEntry => ({
  ref: ref as ExerciseRef,
  at: 0,
  box: 0,
  due,
});
const refs = (session: SessionConfig | undefined) =>
  session?.steps.map((step) => (step.kind === 'ex' ? step.ref : step.kind));

describe('a lesson', () => {
  test('asks one thing of the lesson before it, as the third exercise or the last', () => {
    expect(refs(buildLesson(course, 0, [], now))).toEqual(['theory', 'python/0/0']);
    expect(refs(buildLesson(course, 1, [], now))).toEqual(['theory', 'python/1/0', 'python/0/0']);
    expect(refs(buildLesson(course, 2, [], now))).toEqual([
      'theory',
      'python/2/0',
      'python/2/1',
      'python/1/0',
      'python/2/2',
    ]);
  });

  test.each<[string, MistakeEntry[], string | undefined]>([
    ['the oldest one that is due', [mistake('python/2/1'), mistake('python/2/0')], 'python/2/1'],
    ['none that is due a moment later', [mistake('python/2/0', now + 1)], undefined],
    ['none of the lesson itself', [mistake('python/0/0')], undefined],
    ['none of another course', [mistake('python-2/2/0'), mistake('web/2/0')], undefined],
    [
      'none in place of one that is gone',
      [mistake('python/2/9'), mistake('python/2/0')],
      undefined,
    ],
  ])('ends with an earlier mistake: %s', (_, mistakes, expected) => {
    expect(refs(buildLesson(course, 0, mistakes, now))?.[2]).toBe(expected);
  });

  test.each([-1, 4, 0.5, Number.NaN])('doesn’t exist under the number %d', (n) => {
    expect(buildLesson(course, n, [], now)).toBeUndefined();
  });
});

test('a unit test asks only what it can judge in one answer, and only of its unit', () => {
  expect(refs(buildUnitTest(course, 1, ''))?.sort()).toEqual([
    'python/3/0',
    'python/3/2',
    'python/3/3',
  ]);
  expect(refs(buildUnitTest(course, 7, ''))).toEqual([]);
});
