import { expect, test } from 'vitest';
import { courseLocales } from '../engine/learn/course-tools';
import { catalogEntry } from './catalog';
import { courseLoaders, explainLoaders } from './loaders';

const locales = ['ru', 'uz', 'en'] as const;

test('a course loads in exactly the languages that the catalogue offers', () => {
  const ids = new Set(locales.flatMap((locale) => Object.keys(courseLoaders[locale])));
  for (const id of ids) {
    const loadable = locales.filter((locale) => courseLoaders[locale][id]);
    expect([id, ...loadable]).toEqual([id, ...courseLocales(catalogEntry(id))]);
  }
  expect(courseLoaders.ru.constructor).toBeUndefined();
});

test('a level is built once for each language', async () => {
  const load = courseLoaders.uz['english-a2']!;
  const [first, second] = await Promise.all([load(), load()]);
  expect(second.default).toBe(first.default);
  expect((await courseLoaders.ru['english-a2']!()).default).not.toBe(first.default);
  expect(first.default.units.map(({ lessons }) => lessons.length)).toEqual([4, 5]);
});

test('explanations and terms arrive with the course', async () => {
  expect(Object.keys(explainLoaders)).toContain('python');
  const { default: course } = await courseLoaders.uz.python!();
  for (const lesson of course.units.flatMap(({ lessons }) => lessons)) {
    expect([lesson.title, lesson.easy?.length, lesson.deep?.length]).toEqual([lesson.title, 2, 2]);
  }
  expect(course.glossary?.map(({ id }) => id)).toContain('module');
});
