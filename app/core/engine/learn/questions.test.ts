import { expect, test } from 'vitest';
import { makeChoice, makeGap, makeInput, makeMulti, makeTrueFalse } from '../../../content/dsl';
import { answerText, checkAnswer } from './answers';
import type { AutoCheckedExercise } from './course-tools';
import { makeQuestion } from './questions';

const options = ['one', 'two', 'three', 'four'];
const seeds = Array.from({ length: 400 }, (_, n) => `seed ${n}`);

test('the right option stands in every place, and is right wherever it stands', () => {
  const places = [0, 0, 0, 0];
  for (const seed of seeds) {
    const { ex, key } = makeQuestion(makeChoice('Which?', options, 0, 'Why'), seed);
    const place = (ex as unknown as { options: string[] }).options.indexOf('one');
    places[place]! += 1;
    expect(options.map((_, i) => checkAnswer(key, i)).indexOf(true)).toBe(place);
    expect(answerText(key)).toBe('one');
  }
  for (const count of places) expect(count).toBeGreaterThan(60);
});

test('several right options move along', () => {
  for (const seed of seeds.slice(0, 30)) {
    const { ex, key } = makeQuestion(makeMulti('Which?', options, [1, 3], 'Why'), seed);
    const sent = (ex as unknown as { options: string[] }).options;
    expect(checkAnswer(key, [sent.indexOf('four'), sent.indexOf('two')])).toBe(true);
  }
});

test.each<[string, AutoCheckedExercise, object]>([
  ['a choice', makeChoice('Which?', ['x'], 0, 'Why'), { type: 'choice', options: ['x'] }],
  [
    'a gap',
    makeGap('Fill', 'a ___', ['x'], 0, 'Why'),
    { type: 'gap', options: ['x'], text: 'a ___' },
  ],
  [
    'several',
    makeMulti('Which?', ['x'], [0], 'Why'),
    { type: 'multi', options: ['x'], answers: [] },
  ],
  ['a typed answer', makeInput('What?', ['x'], 'Why'), { type: 'input', answers: [] }],
  ['a statement', makeTrueFalse('Is it?', true, 'Why'), { type: 'tf' }],
  [
    'a word that is spoken after the answer',
    { ...makeInput('What?', ['x'], 'Why'), say: 'x', sayLang: 'en-US', sayAfter: true },
    { type: 'input', answers: [] },
  ],
])('nothing tells the answer to %s', (_, exercise, sent) => {
  expect(makeQuestion(exercise, 'seed').ex).toEqual({
    ...(exercise.type === 'gap' && { code: false }),
    prompt: exercise.prompt,
    ...sent,
  });
});
