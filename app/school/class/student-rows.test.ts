import { expect, test } from 'vitest';
import type { ClassDetail, ClassStudentRow } from '../../core/engine/school-cabinet';
import { classCsv, classFileName } from './class-csv';
import { averageProgress, courseColumns, foundStudents, isIdle } from './student-rows';

const student = (row: Partial<ClassStudentRow>): ClassStudentRow => ({
  id: 's1',
  name: 'Алёна Ким',
  login: 'shkola.7.a.01',
  level: 1,
  xp: 17,
  weekXp: 17,
  streak: 1,
  lessons: 1,
  accuracy: 100,
  lastActive: Date.UTC(2026, 4, 6, 12),
  createdAt: 0,
  progress: { python: 1 },
  completed: [],
  ...row,
});

const detail = (students: ClassStudentRow[], courses: string[] = []): ClassDetail => ({
  class: {
    id: 'c1',
    name: '7-А',
    ageGroup: 'teens',
    note: '',
    createdAt: 0,
    active7: 1,
    idle7: 0,
    courses,
  },
  students,
  authorsCourses: [{ id: 'x-photos', title: 'Фото', lessons: 4 }],
});

test('somebody is away after more than seven days, or when they never came', () => {
  const now = Date.UTC(2026, 4, 8);
  const week = 604_800_000;
  expect([now - week, now - week - 1, null, undefined, 0].map((at) => isIdle(at, now))).toEqual([
    false,
    true,
    true,
    true,
    true,
  ]);
});

test('without courses of its own a class shows six, those of its most eager pupils first', () => {
  const slow = student({ weekXp: 5, progress: { python: 1, web: 1 } });
  const eager = student({ weekXp: 90, progress: { a: 1, b: 1, c: 1, d: 1, e: 1 } });
  const idsOf = (shown: ClassDetail) => courseColumns(shown).map(({ id }) => id);
  expect(idsOf(detail([slow, eager]))).toEqual(['a', 'b', 'c', 'd', 'e', 'python']);
  const assigned = ['g', 'f', 'e', 'd', 'c', 'b', 'a'];
  expect(idsOf(detail([slow, eager], assigned))).toEqual(assigned);
});

test('more lessons than a course has count as the whole course', () => {
  const students = [student({ progress: { python: 25, web: 8 } }), student({ progress: {} })];
  // Python has 20 lessons, web 16: the first pupil has done 100 % and 50 %, the second nothing.
  expect(averageProgress(students, courseColumns(detail(students)))).toBe(38);
  expect(averageProgress(students, [])).toBe(0);
});

test("authors' courses come with their own title and length", () => {
  const shown = detail([student({ progress: { 'x-photos': 1 } })]);
  expect(averageProgress(shown.students, courseColumns(shown))).toBe(25);
  const texts = { t: (key: string) => key, L: (title: { ru: string }) => title.ru };
  const [head, row] = classCsv(shown, texts as never).split('\r\n');
  expect(head).toMatch(/"Фото, %"$/);
  expect(row).toMatch(/;"25"$/);
});

test('a search finds ё and е alike, and logins', () => {
  const other = student({ id: 's2', name: 'Пётр', login: 'petr', lastActive: null });
  const newcomer = student({ id: 's3', name: 'Ян', lastActive: null, createdAt: Date.now() });
  const students = [student({ lastActive: Date.now() }), other, newcomer];
  const found = (typed: string, onlyIdle = false) =>
    foundStudents(students, typed, onlyIdle).map(({ id }) => id);
  expect(found(' алена ')).toEqual(['s1']);
  expect(found('PETR')).toEqual(['s2']);
  expect(found('', true)).toEqual(['s2']);
});

test('the file of a class has all its pupils, the best of the week first', () => {
  const texts = { t: (key: string) => key, L: ({ ru = '' } = {}) => ru };
  const best = student({ name: '=1+1', weekXp: 40, progress: { python: 30 }, accuracy: null });
  const [, first, second, ...rest] = classCsv(detail([student({}), best]), texts as never).split(
    '\r\n',
  );
  expect(first).toBe(`"'=1+1";"shkola.7.a.01";"1";"17";"40";"1";"1";"";"2026-05-06";"150"`);
  expect(second).toBe('"Алёна Ким";"shkola.7.a.01";"1";"17";"17";"1";"1";"100";"2026-05-06";"5"');
  expect(rest).toEqual([]);
  expect(classFileName('7/А: "физика"')).toBe('Orvix-7-А- -физика-.csv');
});
