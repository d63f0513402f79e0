import { expect, test, vi } from 'vitest';
import type { UiLocale } from '../../core/engine/account/profile';
import {
  courseCards,
  filterCourses,
  isFiltering,
  levelsOf,
  levelToGoOn,
  listedCourses,
  noFilter,
} from './listed-courses';

// As if every course but one were written.
vi.mock('../../core/catalog/built-in-outlines', async () => {
  const { catalogRows } = await import('../../core/catalog/rows');
  const outline = { units: [4], lessonCount: 4, exercises: 20 };
  const written = catalogRows.filter(({ id, status }) => status === 'live' && id !== 'web');
  return { builtInOutlines: Object.fromEntries(written.map(({ id }) => [id, outline])) };
});

const adult = { role: 'student', ageGroup: 'adults' } as const;
const child = { role: 'student', ageGroup: 'kids' } as const;
const ids = (courses: { id: string }[]) => courses.map(({ id }) => id);

test('everybody finds the courses that are for them, those in their language first', () => {
  const count = (role: 'student' | 'teacher' | 'admin', ageGroup: 'kids' | 'teens' | 'adults') =>
    listedCourses({ role, ageGroup }, 'ru', true).length;
  // Without `web`: nobody finds a course that isn't written yet.
  expect([count('student', 'adults'), count('student', 'teens')]).toEqual([40, 38]);
  expect(ids(listedCourses(child, 'ru', true))).not.toContain('english-a2');
  expect(count('admin', 'kids')).toBe(41);
  expect(ids(listedCourses({ ...adult, role: 'teacher' }, 'uz', true))).toEqual(['security']);
  expect(ids(listedCourses(adult, 'ru', false))).not.toContain('arabic');

  const last = (locale: UiLocale) => listedCourses(adult, locale, true).at(-1)!.track;
  expect([last('en'), last('ru'), last('uz')]).toEqual(['english', 'russian', 'uzbek']);
});

test('the levels of a language share a card until somebody looks for certain ones', () => {
  const cards = (
    changes: Partial<typeof noFilter>,
    profile: typeof adult | typeof child = adult,
  ) => {
    const filter = { ...noFilter, ...changes };
    const listed = listedCourses(profile, 'uz', true);
    return courseCards(filterCourses(listed, filter, 'uz'), filter).map(({ track, courses }) =>
      track ? `${track} ${courses.map(({ level }) => level!.cefr).join(' ')}` : courses[0]!.id,
    );
  };
  const all = 'A1 A2 B1 B2 C1 C2';
  expect(cards({ section: 'languages' })).toEqual([
    `english ${all}`,
    `chinese ${all}`,
    `russian ${all}`,
    'arabic',
    `uzbek ${all}`,
  ]);
  expect(cards({}, child)).toContain('english A1');
  expect(cards({ section: 'languages', level: 'C2', language: 'chinese' })).toEqual([
    'chinese-hsk6',
  ]);
  // Typed without the right apostrophe, or without any.
  expect(cards({ text: " O'ZBEK ", level: 'A2' })).toEqual(['uzbek-a2']);
  expect(cards({ text: 'ozbek tili noldan' })).toEqual(['uzbek']);
  // A language's name in Uzbek or English finds all its levels; a section's name finds its courses.
  for (const text of ['ingliz', 'english']) {
    expect(cards({ text, section: 'languages' })).toHaveLength(6);
  }
  expect(cards({ text: 'moliya' })).toContain('finance');
  expect(isFiltering({ ...noFilter, text: '  ' })).toBe(false);
});

test('a course shows all levels of its language', () => {
  const [python, english] = ['python', 'english'].map(
    (id) => listedCourses(child, 'ru', true).find((entry) => entry.id === id)!,
  );
  expect(levelsOf(english!)).toHaveLength(6);
  expect(levelsOf(python!)).toEqual([]);
});

test.each([
  ['at the lowest level', [0, 0, 0], 0],
  ['where the learner is, also above levels that were left out', [0, 3, 0], 1],
  ['above the level that is done', [0, 9, 0], 2],
  ['with what was left out, once the highest level is done', [9, 0, 9], 1],
  ['nowhere when all is done', [9, 9, 9], -1],
])('a language goes on %s', (_, lessons, expected) => {
  expect(levelToGoOn(lessons.map((done) => ({ done, complete: done === 9 })))).toBe(expected);
});
