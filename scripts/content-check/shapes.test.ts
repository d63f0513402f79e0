import { expect, test } from 'vitest';
import {
  makeBuild,
  makeChoice,
  makeInput,
  makeMulti,
  makeOrder,
  makeTrueFalse,
  withSpeech,
} from '../../app/content/dsl';
import { editionWith } from './fixture';
import { type CourseShape, checkShape } from './shapes';
import { typedAnswerFault } from './typed-answers';

const exercises = [
  makeChoice('', ['a', 'b', 'c'], 1, 'x', 'print(1)', 'python'),
  makeInput('', ['a', 'b'], 'x'),
  makeBuild('', ['a', 'b'], ['c'], 'x', { code: true }),
  makeMulti('', ['a', 'b', 'c'], [2, 0], 'x'),
  withSpeech(makeTrueFalse('', true, 'x'), 'a', 'en-US', true),
  makeOrder('', ['a', 'b']),
];

function faults(patterns: string[], more: Partial<CourseShape> = {}): string[] {
  const shape = { units: [1], lessons: [patterns], overlay: [], ...more };
  return checkShape(editionWith('en', exercises), shape).map(({ text }) => text);
}

test('exercises that have the shape of the course', () => {
  const patterns = ['choice:1 +python', 'input:1|2', 'build:2+1 code', 'multi:02', 'tf:? sayAfter'];
  expect(faults([...patterns, 'order:2 noexplanation'])).toEqual([]);
});

test('exercises that have another one', () => {
  const patterns = ['choice:0', 'input:1', 'build:3+1', 'multi:01', 'tf:F say', 'match:4'];
  expect(faults(patterns)).toEqual([
    'right option 2, should be 1',
    'snippet python, should be none',
    '2 accepted answers, should be 1',
    '2 tiles, should be 3',
    'set as code yes, should be no',
    'right options 1, 3, should be 1, 2',
    'right answer true, should be false',
    'speech after the answer, should be yes',
    'type order, should be match',
  ]);
});

test('totals, lengths and explanations of a course', () => {
  const patterns = ['choice:?', 'input:?', 'build:?', 'multi:?', 'tf:?', 'order:?'];
  const found = faults(patterns, {
    overlay: ['deep'],
    totals: [{ type: 'tf', fact: 'right answer', count: { false: 1 } }],
    lengths: { explanation: [2, 9] },
  });
  expect(found).toContain('0 deeper paragraphs, should be 2');
  expect(found).toContain('tf exercises with right answer false: 0, should be 1');
  expect(found).toContain('tf exercises with right answer true: 1, should be 0');
  expect(found).toContain('explanation has 1 characters, should have 2 to 9');
});

test.each([
  ['pct3', 'en', ['25', '25%', '25 %'], undefined],
  ['dec4', 'ru', ['2.5', '2,5', '2.5%', '2,5%'], undefined],
  ['grpL', 'en', ['1250000', '1,250,000'], undefined],
  ['grpL', 'uz', ['12000', '12,000'], 'accepts 12000 | 12,000, should accept 12000 | 12 000'],
  ['n', 'en', ['5 %'], 'the first accepted answer «5 %» is no number'],
  ['text2', 'en', ['lead'], '1 accepted answers, should be 2'],
] as const)('typed answers of the form %s in %s', (form, locale, answers, fault) => {
  expect(typedAnswerFault(form, { answers: [...answers] }, { locale })).toBe(fault);
});
