import { expect, test } from 'vitest';
import {
  makeBuild,
  makeChoice,
  makeGap,
  makeLesson,
  makeListen,
  makeUnit,
  withSpeech,
} from './dsl';

test('what an author leaves out is no field of the record', () => {
  const choice = makeChoice('?', ['a', 'b'], 0, '!', '', 'js');
  expect(Object.keys(choice)).toEqual(['type', 'prompt', 'options', 'answer', 'explanation']);
  expect(Object.keys(makeLesson('L', [], '', [], 'js'))).toEqual(['title', 'theory', 'exercises']);
  expect(Object.keys(makeUnit('U', []))).toEqual(['title', 'lessons']);
});

test('fields that readers count on are always there', () => {
  expect(makeGap('?', '___', ['a'], 0, '!').code).toBe(false);
  expect(makeBuild('?', ['a'], undefined, '!', { code: true })).toMatchObject({
    distractors: [],
    code: true,
  });
  expect(makeLesson('L', [], 'x = 1', []).exampleLang).toBe('text');
  expect(makeListen('?', 'hi', ['a'], 0, '!').sayLang).toBe('en-US');
});

test('speech is added to a copy', () => {
  const choice = makeChoice('?', ['a'], 0, '!');
  expect(withSpeech(choice, 'hi', 'en-US')).toEqual({ ...choice, say: 'hi', sayLang: 'en-US' });
  expect(withSpeech(choice, 'hi', 'en-US', true).sayAfter).toBe(true);
  expect(choice).not.toHaveProperty('say');
});
