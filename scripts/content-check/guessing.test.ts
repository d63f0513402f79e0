import { expect, test } from 'vitest';
import { type Exercise, makeChoice, makeInput } from '../../app/content/dsl';
import { editionWith } from './fixture';
import { checkGuessing } from './guessing';

const guessable = (exercises: Exercise[]) =>
  checkGuessing(editionWith('en', exercises)).map(({ text }) => text);

test('the right option is too often the longest', () => {
  const long = makeChoice('', ['the long one', 'short'], 0, '');
  const even = makeChoice('', ['short', 'other'], 0, '');
  expect(guessable([long, even, even])).toEqual([]);
  expect(guessable([long, long, even])).toEqual([
    'the right option is the longest in 2 of 3 choices (67 %, at most 35 %): 1.1, 1.2',
  ]);
});

test('only the right option is careful', () => {
  const options = ['It usually helps', 'It never helps us', 'It always helps us'];
  expect(guessable([makeChoice('', options, 0, '')])).toEqual([
    'only the right option is worded carefully',
  ]);
  expect(guessable([makeChoice('', options, 1, '')])).toEqual([]);
});

test('a phrase that comes back in many explanations is reported once', () => {
  const exercises = ['one', 'two', 'three', 'four'].map((word) =>
    makeInput('', [word], `This is why you have to remember ${word}.`),
  );
  expect(guessable(exercises)).toEqual(['«why you have to remember» stands in 4 texts']);
  expect(guessable(exercises.slice(1))).toEqual([]);
});
