import { expect, test } from 'vitest';
import { fnv1a } from '../random';
import type { StudioCourseDoc, StudioExercise, StudioLesson } from './course-doc';
import {
  afterDeletion,
  type Change,
  type CourseTexts,
  changeAt,
  changeLesson,
  editCourse,
  editTranslation,
  markOption,
  placeOf,
  removeAt,
  removeExercise,
  removeLesson,
  removeOption,
  removeParagraph,
  removeUnit,
  swapAt,
  swapExercises,
  swapLessons,
  swapUnits,
} from './edits';
import { numberCourse } from './numbers';

/** A course whose every text names its place and its language. */
function course(lang: string): StudioCourseDoc {
  const texts = (place: string, count: number) =>
    Array.from({ length: count }, (_, at) => `${place}.${at} ${lang}`);
  const exercise = (place: string, at: number): StudioExercise => {
    const prompt = `${place} ${lang}`;
    if (at % 3 === 0) return { type: 'choice', prompt, options: texts(place, 5), answer: 0 };
    if (at % 3 === 1) return { type: 'order', prompt, items: texts(place, 5) };
    const pairs = texts(place, 5).map((text): [string, string] => [text, `${text}!`]);
    return { type: 'match', prompt, pairs };
  };
  const lesson = (place: string): StudioLesson => ({
    title: `${place} ${lang}`,
    theory: texts(place, 4),
    exercises: Array.from({ length: 6 }, (_, at) => exercise(`${place}/${at}`, at)),
  });
  return {
    units: Array.from({ length: 6 }, (_, u) => ({
      title: `${u} ${lang}`,
      lessons: Array.from({ length: 6 }, (_, l) => lesson(`${u}/${l}`)),
    })),
  };
}

test('translated texts stay beside their originals through 500 moves and deletions', () => {
  let content: CourseTexts = {
    doc: course('en'),
    tr: { ru: { title: '', description: '', doc: course('ru') } },
  };
  const before = JSON.stringify(content);
  const first = content;
  for (let step = 0; step < 500; step++) {
    const pick = (name: string, length: number) => fnv1a(`${step} ${name}`) % Math.max(length, 1);
    const { units } = content.doc;
    const u = pick('unit', units.length);
    const lessons = units[u]?.lessons ?? [];
    const l = pick('lesson', lessons.length);
    const at = pick('place', 6);
    const other = at + 1;
    const inLesson = (change: (lesson: StudioLesson) => StudioLesson) =>
      changeLesson({ u, l }, change);
    const inExercise = (change: (exercise: StudioExercise) => StudioExercise) =>
      inLesson((lesson) => ({
        ...lesson,
        exercises: changeAt(lesson.exercises, pick('exercise', 6), change),
      }));
    const changes = [
      swapUnits(u, u + 1),
      swapLessons(u, l, l + 1),
      inLesson(swapExercises(at, other)),
      inLesson(removeParagraph(at)),
      inExercise(swapAt('items', at, other)),
      inExercise(removeAt('options', at)),
      inExercise(removeAt('pairs', at)),
      step % 5 ? inLesson(removeExercise(at)) : removeLesson({ u, l }),
      step % 50 || units.length < 3 ? inExercise(swapAt('items', other, at)) : removeUnit(u),
    ];
    const change = changes[pick('change', changes.length)] as (typeof changes)[number];
    content = editCourse(content, change, change);
  }
  const translated = JSON.stringify(content.tr.ru?.doc).replaceAll(' ru', ' en');
  expect(JSON.parse(translated)).toEqual(content.doc);
  expect(content.doc.units.length).toBeGreaterThan(0);
  expect(JSON.stringify(first)).toBe(before);
});

test('a translated text changes alone, and in the shape that the course has by then', () => {
  const { units } = course('en');
  const own = { title: '', description: '', doc: course('ru') };
  const rename = (title: string) => (translation: typeof own) => ({
    ...translation,
    doc: changeLesson({ u: 0, l: 0 }, (lesson) => ({ ...lesson, title }))(translation.doc),
  });
  const original = { units };
  const first = editTranslation(original, own, rename('Свет'));
  const second = editTranslation(original, first, rename('Тень'));
  expect(second.doc.units[0]!.lessons[0]!.title).toBe('Тень');
  expect(second.doc.units[0]!.lessons[1]).toBe(first.doc.units[0]!.lessons[1]);

  const shorter = editTranslation({ units: units.slice(1) }, second, rename('Кадр'));
  expect(shorter.doc.units).toHaveLength(units.length - 1);
});

test('the selection stays with its lesson', () => {
  const selected = { u: 1, l: 2 };
  const { units } = course('en');
  const doc = numberCourse({ units });
  const lesson = doc.units[1]!.lessons[2];
  const after = (change: Change<StudioCourseDoc>) => placeOf(lesson, change(doc));
  expect(after(swapUnits(1, 0))).toEqual({ u: 0, l: 2 });
  expect(after(swapUnits(2, 1))).toEqual({ u: 2, l: 2 });
  expect(after(swapLessons(1, 2, 1))).toEqual({ u: 1, l: 1 });
  expect(after(swapLessons(1, 3, 2))).toEqual({ u: 1, l: 3 });
  expect(after(swapLessons(0, 2, 1))).toEqual(selected);
  expect(after(removeUnit(0))).toEqual({ u: 0, l: 2 });
  expect(after(removeLesson(selected))).toBeUndefined();
  // What this page has added gets its number with the next version from the server.
  expect(placeOf({ key: 'new' }, doc, { new: lesson!.n! })).toEqual(selected);
  expect(afterDeletion({ u: 2, l: 4 }, 3)).toEqual({ u: 1, l: 0 });
  expect(afterDeletion({ u: 0, l: 4 }, 1)).toEqual({ u: 0, l: 0 });
});

test('marks follow their options', () => {
  const options = ['a', 'b', 'c', 'd'];
  const one = { type: 'choice', prompt: '', options, answer: 2 } as const;
  expect(removeOption<StudioExercise>(one, 2)).toMatchObject({ answer: 0 });
  expect(removeOption<StudioExercise>(one, 0)).toMatchObject({
    answer: 1,
    options: ['b', 'c', 'd'],
  });

  const several: StudioExercise = { type: 'multi', prompt: '', options, answers: [0, 2, 3] };
  expect(removeOption(several, 2)).toMatchObject({ answers: [0, 2] });
  expect(removeOption(several, 1)).toMatchObject({ answers: [0, 1, 2] });
  expect(markOption(several, 1)).toMatchObject({ answers: [0, 1, 2, 3] });
  expect(markOption(several, 2)).toMatchObject({ answers: [0, 3] });
});
