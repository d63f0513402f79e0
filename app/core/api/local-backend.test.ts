import { expect, test } from 'vitest';
import type { Course } from '../../content/dsl';
import { makeChoice, makeInput, makeLesson, makeOrder, makeUnit } from '../../content/dsl';
import { initialGameState } from '../engine/progress/new-game';
import { localBackend } from './local-backend';

const learner = { id: 'guest', name: 'Aziza', ageGroup: null };

test('the week’s board has 20 rows; a beginner stands last, a busy learner higher', () => {
  const monday = new Date(2025, 0, 6).getTime();
  const sunday = new Date(2025, 0, 12, 23, 59).getTime();
  const start = localBackend.leaderboard(initialGameState(), learner, 'ru', monday);
  expect(start).toMatchObject({ rows: { length: 20 }, preview: true, demo: true });
  expect(start.rows.at(-1)).toMatchObject({ me: true, xp: 0 });

  const busy = { ...initialGameState(), days: { '2025-01-05': 9000, '2025-01-08': 5000 } };
  const end = localBackend.leaderboard(busy, learner, 'ru', sunday);
  expect(end.rows[0]).toMatchObject({ me: true, xp: 5000 });
  expect(end.endsAt).toBe(new Date(2025, 0, 13).getTime());
  expect(end.rows.map(({ xp }) => xp)).toEqual(end.rows.map(({ xp }) => xp).sort((a, b) => b - a));
});

const exercises = [
  makeChoice('2 + 2?', ['4', '5'], 0, 'Four.'),
  makeInput('2 + 3?', ['5'], 'Five.'),
  makeOrder('Sort', ['1', '2'], ''),
];
const lessons = Array.from({ length: 15 }, () => makeLesson('Sums', ['Add.'], '', exercises));
const course: Course = {
  id: 'logic',
  units: [makeUnit('One', lessons.slice(0, 3)), makeUnit('Two', lessons.slice(3))],
};

test('an exam asks 20 checkable questions, a unit’s test only that unit’s, both without answers', () => {
  const exam = localBackend.examStart(course, 'exam');
  expect(exam.questions).toHaveLength(20);
  expect(JSON.stringify(exam.questions)).not.toMatch(/"answer"|explanation|Four|Five/);
  const unitTest = localBackend.examStart(course, 'test', 0);
  const refs = unitTest.questions.map(({ ref }) => ref).sort();
  expect(refs).toEqual(['0/0', '0/1', '1/0', '1/1', '2/0', '2/1'].map((ref) => `logic/${ref}`));
});

test('16 right answers of 20 pass, 15 don’t', () => {
  const { _answers: key } = localBackend.examStart(course, 'exam');
  const right = Object.entries(key).map(([ref, ex]) => [
    ref,
    ex.type === 'choice' ? ex.answer : '5',
  ]);
  const grade = (n: number) => localBackend.examGrade(key, Object.fromEntries(right.slice(0, n)));
  expect(grade(16)).toMatchObject({ correct: 16, total: 20, score: 0.8, passed: true });
  expect(grade(15)).toMatchObject({ correct: 15, passed: false });
});

test('every passed exam has a certificate; only the server’s ids make it real', () => {
  const passed = (certId?: string) => ({
    done: {},
    skipped: [],
    exam: { score: 0.9, at: 5, certId },
  });
  const courses = {
    python: passed(),
    web: passed('DEMO-AB12-CD34'),
    git: passed('OV-77'),
    ai: { done: {}, skipped: [] },
  };
  const list = localBackend.certificates({ ...initialGameState(), courses }, learner);
  expect(list.map(({ id, demo }) => [id, demo])).toEqual([
    ['DEMO-PYTHON', true],
    ['DEMO-AB12-CD34', true],
    ['OV-77', false],
  ]);
});
