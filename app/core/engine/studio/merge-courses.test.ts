import { expect, test } from 'vitest';
import type { StudioCourseDoc, StudioExercise, StudioLesson } from './course-doc';
import {
  changeAt,
  changeLesson,
  editCourse,
  markOption,
  removeLesson,
  removeParagraph,
  swapLessons,
} from './edits';
import { mergeCourses, type WrittenCourse } from './merge-courses';

const exercise: StudioExercise = {
  n: 0,
  type: 'choice',
  prompt: 'When?',
  options: ['At dawn', 'At noon'],
  answer: 0,
};
const lesson = (n: number, title: string): StudioLesson => ({
  n,
  title,
  theory: [`About ${title}.`, 'More.'],
  exercises: [exercise],
});
const doc: StudioCourseDoc = {
  units: [
    { n: 0, title: 'Walks', lessons: ['Light', 'Shade', 'Dusk'].map((t, n) => lesson(n, t)) },
  ],
};
const course: WrittenCourse = {
  meta: {
    title: 'Photography',
    description: '',
    category: 'design',
    color: '#4C7DFF',
    icon: 'code',
    locale: 'en',
    audience: ['adults'],
    hours: 1,
    visibility: 'public',
    price: 20_000,
  },
  doc,
  tr: { ru: { title: 'Фото', description: '', doc } },
};

type Edit = (lesson: StudioLesson) => StudioLesson;
const write =
  (at: number, text: string): Edit =>
  (own) => ({ ...own, theory: changeAt(own.theory, at, (old) => old + text) });
const inFirst = (...edits: Edit[]): WrittenCourse => ({
  ...course,
  doc: edits.reduce((own, edit) => changeLesson({ u: 0, l: 0 }, edit)(own), doc),
});
const merged = (own: WrittenCourse, other: WrittenCourse, keys = {}) =>
  mergeCourses(course, own, other, keys);
const lessonsOf = ({ doc }: WrittenCourse) => doc.units[0]!.lessons;

test('words that two devices add to one lesson all stay', () => {
  const more: Edit = (own) => ({
    ...own,
    theory: [...own.theory, 'From the phone.'],
    exercises: [...own.exercises, { type: 'tf', n: 1, prompt: 'Soft?', truth: true }],
  });
  const both = merged(
    inFirst(write(0, ' Here.')),
    inFirst(write(0, ' There.'), write(1, '!'), more),
  );
  expect(lessonsOf(both)[0]).toMatchObject({
    theory: ['About Light. There. Here.', 'More.!', 'From the phone.'],
    exercises: [exercise, { prompt: 'Soft?' }],
  });
  expect(both.tr.ru!.doc.units[0]!.lessons[0]!.theory).toHaveLength(3);

  const inExercise = (change: (own: StudioExercise) => StudioExercise) =>
    inFirst((own) => ({ ...own, exercises: changeAt(own.exercises, 0, change) }));
  const marked = inExercise((own) => markOption(own, 1));
  const asked = inExercise((own) => ({ ...own, prompt: 'When is it soft?' }));
  for (const [own, other] of [
    [marked, asked],
    [asked, marked],
  ] as const) {
    const [changed] = lessonsOf(merged(own, other))[0]!.exercises;
    expect(changed).toMatchObject({ prompt: 'When is it soft?', answer: 1 });
  }
});

test('lessons that are moved, deleted or new on one device take their texts and translations along', () => {
  const both = (change: Parameters<typeof editCourse>[1]) => ({
    ...course,
    ...editCourse(course, change, change),
  });
  const moved = both(swapLessons(0, 0, 2));
  const names = (texts: WrittenCourse) =>
    [texts.doc, texts.tr.ru!.doc].map(({ units }) =>
      units[0]!.lessons.map(({ theory }) => theory[0]),
    );
  const texts = ['About Dusk.', 'About Shade.', 'About Light. Here.'];
  for (const result of [
    merged(inFirst(write(0, ' Here.')), moved),
    merged(moved, inFirst(write(0, ' Here.'))),
  ]) {
    expect(names(result)).toEqual([texts, ['About Dusk.', 'About Shade.', 'About Light.']]);
  }

  const shorter = both(removeLesson({ u: 0, l: 0 }));
  expect(lessonsOf(merged(shorter, course))).toHaveLength(2);
  expect(lessonsOf(merged(inFirst(removeParagraph(1)), shorter))).toHaveLength(3);

  // Named by its key on the page that has made it, and by its number elsewhere
  const made = { title: 'New', theory: [''], exercises: [] };
  const add = (own: StudioLesson): WrittenCourse => ({
    ...course,
    doc: { units: [{ ...doc.units[0]!, lessons: [...doc.units[0]!.lessons, own] }] },
  });
  const [here, there] = [add({ ...made, key: 'k' }), add({ ...made, n: 3 })];
  expect(lessonsOf(merged(here, there, { k: 3 }))).toHaveLength(4);
  expect(lessonsOf(merged(here, there)).map(({ n, key }) => n ?? key)).toEqual([0, 1, 2, 'k', 3]);
});

test('what is set on either device holds, as far as both fit together', () => {
  const set = (meta: Partial<WrittenCourse['meta']>) => ({
    ...course,
    meta: { ...course.meta, ...meta },
  });
  const both = merged(
    set({ visibility: 'school', price: 0 }),
    set({ price: 50_000, category: 'data' }),
  );
  expect(both.meta).toMatchObject({ visibility: 'school', price: 0, category: 'data' });

  const filled = inFirst(write(0, 'a'.repeat(3000)));
  const other = inFirst(write(0, 'b'.repeat(3000)));
  expect(merged(filled, other)).toBe(filled);
});
