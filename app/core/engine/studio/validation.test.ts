import { expect, test } from 'vitest';
import {
  blankExercise,
  blankLesson,
  type StudioExercise,
  type StudioLesson,
  studioExerciseTypes,
} from './course-doc';
import { normalizeTranslation } from './translations';
import {
  sameInTranslation,
  translationsBehind,
  validateExercise,
  validateStudioCourse,
} from './validation';

const card = { title: 'Photography', description: 'Pictures with the phone you have', price: 0 };
const codesOf = (issues: { code: string }[]) => issues.map(({ code }) => code);

const fullLesson: StudioLesson = {
  title: 'Light',
  theory: ['It is fast.'],
  exercises: [
    { type: 'tf', prompt: 'Is it?', truth: true },
    { type: 'tf', prompt: 'Is it so?', truth: false },
  ],
};
const courseOf = (lessons: number) => ({
  units: [{ title: 'One', lessons: Array<StudioLesson>(lessons).fill(fullLesson) }],
});

test('a blank course names everything in the order of its places', () => {
  const doc = { units: [{ title: ' ', lessons: [blankLesson()] }] };
  expect(validateStudioCourse({ title: '', description: '', price: 0 }, doc)).toEqual([
    { code: 'title' },
    { code: 'description' },
    { code: 'fewLessons' },
    { code: 'unitTitle', unit: 0 },
    { code: 'lessonTitle', unit: 0, lesson: 0 },
    { code: 'lessonNoContent', unit: 0, lesson: 0 },
    { code: 'lessonFewExercises', unit: 0, lesson: 0 },
  ]);

  const exercises = studioExerciseTypes.map(blankExercise);
  const oneOfEach = { units: [{ title: 'One', lessons: [{ ...fullLesson, exercises }] }] };
  expect(validateStudioCourse(card, oneOfEach)).toHaveLength(16);
  expect(validateStudioCourse(card, courseOf(3))).toEqual([]);
});

test.each([
  [25_000, 3, ['priceStep']],
  [15_000, 3, ['priceLow']],
  [13_000, 3, ['priceLow', 'priceStep']],
  [150_000, 3, ['priceHigh', 'priceBig']],
  [70_000, 19, ['priceBig']],
  [70_000, 20, []],
])('a price of %i for %i lessons', (price, lessons, codes) => {
  const terms = { minPrice: 20_000, maxPrice: 100_000 };
  expect(codesOf(validateStudioCourse({ ...card, price }, courseOf(lessons), terms))).toEqual(
    codes,
  );
});

test.each<[string, StudioExercise, string[]]>([
  ['the same option but for blanks', choice(['a', ' a']), ['exDuplicate']],
  ['options that differ in their capitals', choice(['a', 'A']), []],
  ['a mark beyond the options', choice(['a', 'b'], 2), ['exAnswer']],
  ['two options of which several are right', multi(['a', 'b'], [0]), ['exOptions']],
  ['every option right', multi(['a', 'b', 'c'], [0, 1, 2]), ['exAnswer']],
  [
    'a right side that stands twice',
    {
      type: 'match',
      prompt: '?',
      pairs: [
        ['a', 'x'],
        ['b', 'x'],
      ],
    },
    ['exDuplicate'],
  ],
])('%s', (_name, exercise, codes) => {
  expect(validateExercise(exercise)).toEqual(codes);
});

function choice(options: string[], answer = 0): StudioExercise {
  return { type: 'choice', prompt: '?', options, answer };
}

function multi(options: string[], answers: number[]): StudioExercise {
  return { type: 'multi', prompt: '?', options, answers };
}

test('a long list is cut, and a published translation has to keep up', () => {
  const lesson = { ...fullLesson, exercises: Array<StudioExercise>(25).fill(blankExercise('tf')) };
  const doc = { units: [{ title: 'One', lessons: [lesson, lesson, lesson] }] };
  expect(validateStudioCourse(card, doc)).toHaveLength(60);

  const blank = { title: '', description: '', doc: normalizeTranslation(doc) };
  const behind = translationsBehind(doc, 'en', { ru: blank, uz: blank }, ['en', 'ru']);
  expect(behind).toEqual([{ code: 'trMissing', lang: 'ru', n: 9 }]);
});

test('options that a whole translation makes the same are told by their place', () => {
  const exercises = [blankExercise('tf'), choice(['shade', 'shadow'])];
  const doc = { units: [{ title: '', lessons: [{ title: 'Light', theory: [''], exercises }] }] };
  const into = (...options: string[]) => {
    const lessons = [{ title: 'Свет', theory: [''], exercises: [exercises[0]!, choice(options)] }];
    return {
      ru: { title: 'Фото', description: 'О фото', doc: { units: [{ title: '', lessons }] } },
    };
  };
  expect(sameInTranslation(doc, 'en', into('тень', ' тень'))).toEqual([
    { code: 'exDuplicate', lang: 'ru', unit: 0, lesson: 0, ex: 1 },
  ]);
  expect(sameInTranslation(doc, 'en', into('тень', 'силуэт'))).toEqual([]);
  expect(sameInTranslation(doc, 'en', into('тень', ''))).toEqual([]);
});
