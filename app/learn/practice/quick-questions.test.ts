import { expect, test } from 'vitest';
import { makeChoice, makeGap } from '../../content/dsl';
import type { CourseExercise } from '../../core/engine/learn/refs';
import { quickQuestions } from './quick-questions';

const ask = (length: number, code?: string): CourseExercise => ({
  ref: 'git/0/0',
  ex: makeChoice('?'.repeat(length), ['a', 'b'], 0, '', code),
});
const lengths = (questions: CourseExercise[]) =>
  quickQuestions(questions).map(({ ex }) => ex.prompt.length);

test('a minute of questions has no long ones, unless hardly any others are there', () => {
  const short = Array.from({ length: 10 }, () => ask(140));
  const gap = makeGap('', `${'word '.repeat(30)}___`, ['a', 'b'], 0, '');
  const long = [ask(141), ask(20, 'x'.repeat(121)), { ref: 'git/0/1', ex: gap } as const];
  expect(quickQuestions([...long, ...short])).toEqual(short);
  expect(lengths([ask(300), ...short.slice(2), ask(200), ask(150)])).toEqual([
    ...short.slice(2).map(() => 140),
    150,
    200,
  ]);
});
