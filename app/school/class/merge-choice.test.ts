import { expect, test } from 'vitest';
import { mergeChoice } from './merge-choice';

test('a choice that was begun on an old page keeps what a colleague has chosen since', () => {
  const before = ['python', 'english'];
  const now = ['english', 'git', 'web'];
  expect(mergeChoice(['python', 'web'], before, now)).toEqual(['web', 'git']);
  expect(mergeChoice(['english', 'python'], before, before)).toEqual(['english', 'python']);
});
