import { expect, test } from 'vitest';
import { blankLesson, type StudioCourseDoc, type StudioExercise } from './course-doc';
import {
  applyExerciseTranslation,
  applyTranslation,
  completeLanguages,
  nextUntranslatedLesson,
  normalizeExerciseTranslation,
  normalizeTranslation,
  translationCoverage,
  translationStatus,
} from './translations';

const statement: StudioExercise = { type: 'tf', prompt: 'Light is a wave', truth: true };
const pairs: StudioExercise = {
  type: 'match',
  prompt: 'Match',
  pairs: [
    ['sun', 'day'],
    ['moon', 'night'],
  ],
};

const courseOf = (...exercises: StudioExercise[]): StudioCourseDoc => ({
  units: [{ title: '', lessons: [{ title: 'Light', theory: ['It is fast.'], exercises }] }],
});

test('coverage counts the card, titles, texts and what each exercise holds', () => {
  const doc = courseOf(statement);
  const empty = { title: '', description: '', doc: normalizeTranslation(doc) };
  expect(translationCoverage(doc, empty)).toMatchObject({ done: 1, total: 6, pct: 17 });

  const typed: StudioExercise = { type: 'input', prompt: 'How fast?', answers: ['300,000', 'c'] };
  const mixed = courseOf(pairs, typed);
  const tr = normalizeTranslation(mixed, {
    units: [
      {
        lessons: [
          {
            title: 'Свет',
            theory: ['Он быстрый.'],
            exercises: [
              { type: 'match', prompt: 'Соедини', pairs: [['солнце', 'день'], ['луна']] },
              { type: 'input', prompt: 'Скорость?', answers: ['', '300 000', ''] },
            ],
          },
        ],
      },
    ],
  });
  const coverage = translationCoverage(mixed, { title: 'С', description: 'О', doc: tr });
  expect(coverage.missing).toEqual([{ code: 'trMissing', unit: 0, lesson: 0, ex: 0 }]);
  expect(translationCoverage(mixed, undefined, { limit: 2 }).missing).toHaveLength(2);
});

test('whatever is stored as a translation fits the original or is left out', () => {
  const doc = courseOf(pairs);
  const blank = normalizeTranslation(doc);
  const misfits = [
    null,
    'text',
    { units: 'none' },
    { units: [{ lessons: [{ exercises: [{ type: 'tf', prompt: 'Old question' }] }] }] },
    { units: [null, { title: 'One too many' }], extra: 1 },
    { units: [{ lessons: [{ video: { kind: 'url', ref: 'javascript:alert(1)' } }] }] },
  ];
  for (const stored of misfits) expect(normalizeTranslation(doc, stored)).toEqual(blank);
  expect(applyTranslation(doc, blank)).toEqual(doc);
});

test('learners see the translation where there is one, with the answers of the original', () => {
  const original: StudioExercise = {
    type: 'choice',
    prompt: 'What is faster?',
    code: 'v = s / t',
    options: ['sound', 'light'],
    answer: 1,
  };
  const translated = normalizeExerciseTranslation(original, {
    type: 'choice',
    prompt: ' ',
    options: ['звук'],
    answer: 0,
    explanation: 'Свет обгоняет звук.',
  });
  expect(applyExerciseTranslation(original, translated)).toEqual({
    ...original,
    options: ['звук', 'light'],
    explanation: 'Свет обгоняет звук.',
  });

  const typed = (...answers: string[]): StudioExercise => ({ type: 'input', prompt: '?', answers });
  expect(applyExerciseTranslation(typed('B', 'C'), typed('A', ' ', 'B'))).toEqual(
    typed('A', 'B', 'C'),
  );
});

test('what is deleted in the original doesn’t live on in its translation', () => {
  const written = courseOf({ ...statement, explanation: 'Both, in fact' });
  const [lesson] = written.units[0]!.lessons;
  const full = { ...lesson!, theory: ['It is fast.', 'And heavy.'], example: 'v = 1' };
  const translated = { units: [{ title: '', lessons: [full] }] };
  const left = { ...full, theory: ['It is fast.', ''], example: undefined, exercises: [statement] };
  const doc = { units: [{ title: '', lessons: [left] }] };
  expect(applyTranslation(doc, translated)).toEqual(doc);
});

test('a live translation falls behind with the next text of the original', () => {
  const doc = courseOf();
  const own = normalizeTranslation(doc, {
    units: [{ title: 'Б', lessons: [{ title: 'Свет', theory: ['Он быстрый.'] }] }],
  });
  const translation = { title: 'Физика', description: 'О свете', doc: own };
  expect(translationStatus(doc, translation, true).status).toBe('live');
  expect(translationStatus(doc, translation, false).status).toBe('ready');
  expect(completeLanguages(doc, 'en', { ru: translation })).toEqual(['en', 'ru']);

  const longer: StudioCourseDoc = {
    units: doc.units.map((unit) => ({ ...unit, lessons: [...unit.lessons, blankLesson('New')] })),
  };
  expect(translationStatus(longer, translation, true)).toMatchObject({ status: 'behind', left: 1 });
  expect(translationStatus(longer, translation, false).status).toBe('progress');
  expect(completeLanguages(longer, 'en', { ru: translation })).toEqual(['en']);
});

test('the way through untranslated lessons goes once round the course', () => {
  const lesson = blankLesson('');
  const doc = { units: [1, 2].map((n) => ({ title: '', lessons: Array(n).fill(lesson) })) };
  const last = { u: 1, l: 1 };
  expect(nextUntranslatedLesson(doc, new Set(['0/0', '1/1']), last)).toEqual({ u: 0, l: 0 });
  expect(nextUntranslatedLesson(doc, new Set(['1/1']), last)).toBeUndefined();
  expect(nextUntranslatedLesson(doc, new Set(['1/1']))).toEqual(last);
});
