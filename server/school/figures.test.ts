import { expect, test } from 'vitest';
import { addDays, dayMs } from '../../app/core/engine/days';
import { replayEvents } from '../../app/core/engine/events/apply-event';
import { lessonOn } from '../../app/core/engine/events/sample-events';
import type { GameEvent } from '../../app/core/engine/progress/game-state';
import { initialGameState } from '../../app/core/engine/progress/new-game';
import { listSchools } from '../admin/schools';
import { inMemory } from '../data/database';
import { profileOf } from '../data/profile';
import { openServer } from '../data/server';
import { addUser, findUser, type NewUser } from '../data/users';
import { changeProgress, giveEvent } from '../progress/change-progress';
import { takeOver } from '../progress/import';
import { monday } from '../test-server';
import { listClasses, showClass, showPupil } from './class-pages';
import { showSchool } from './overview';

const today = '2026-03-02';
const sunday = addDays(today, -1);
const clean = { lesson: 'python/0', correct: 6, total: 6, mistakes: 0, xp: 17 } as const;

/** A school with an owner, a teacher and a class that learns Python. */
function school() {
  const clock = { now: monday };
  const server = openServer({ data: inMemory }, { now: () => clock.now });
  const add = (name: string, given: Partial<NewUser> = {}) =>
    addUser(server, { name, locale: 'ru', schoolId: 's1', ...given });
  server.db.run("INSERT INTO schools (id, name, city) VALUES ('s1', 'Школа №5', 'Ташкент')");
  const owner = add('Гульнара Саидова', { role: 'owner', login: 'owner' });
  const teacher = add('Елена Ким', { role: 'teacher', login: 'teacher' });
  server.db.run(
    `INSERT INTO classes (id, schoolId, teacherId, name, ageGroup, courses)
     VALUES ('c1', 's1', ?, '7-А', 'kids', '["python"]')`,
    teacher.id,
  );
  const pupil = (name: string) => add(name, { classId: 'c1' });
  const learn = ({ id }: { id: string }, ...events: GameEvent[]) =>
    changeProgress(server, id, (take) => {
      for (const event of events) take(event);
    });
  return { clock, server, owner, teacher, add, pupil, learn };
}

test('a class shows who has learnt what, and counts whoever came within seven days', () => {
  const { clock, server, teacher, pupil, learn } = school();
  const [late, never, early] = [pupil('Яна Цой'), pupil('Тимур Ли'), pupil('Ёлка Ан')];
  learn(early, { ...lessonOn(today, { ...clean, wrong: ['python/0/1'] }), at: monday });
  const weekAgo = addDays(today, -7);
  learn(late, { ...lessonOn(weekAgo), at: monday - 7 * dayMs });

  const ask = () => showClass(server, { user: teacher, params: { id: 'c1' } });
  const { students, class: shown } = ask();
  expect(shown).toMatchObject({ name: '7-А', active7: 2, idle7: 0, courses: ['python'] });
  expect(students.map(({ id }) => id)).toEqual([early.id, never.id, late.id]);
  expect(students[0]).toEqual({
    id: early.id,
    name: 'Ёлка Ан',
    ...{ level: 1, xp: 17, weekXp: 17, streak: 1, lessons: 1, accuracy: 100 },
    lastActive: monday,
    createdAt: monday,
    progress: { python: 1 },
    completed: [],
  });
  expect(students[1]).toMatchObject({ accuracy: null, lastActive: null, progress: {} });
  expect(students[2]).toMatchObject({ xp: 10, weekXp: 0, lastActive: monday - 7 * dayMs });
  clock.now += 1;
  expect(ask().class).toMatchObject({ active7: 1, idle7: 0 });
  // Accounts count as idle only once they are a week old.
  clock.now += 7 * dayMs;
  expect(ask().class).toMatchObject({ active7: 0, idle7: 3 });
  clock.now -= 7 * dayMs;

  const card = showPupil(server, { user: teacher, params: { id: early.id } });
  expect(card).toMatchObject({
    student: { group: 'kids', classId: 'c1', className: '7-А', lessons: 1 },
    weak: [{ course: 'python', count: 1 }],
    courses: [{ id: 'python', done: 1, complete: false, exam: null }],
    certificates: [],
  });
  expect(card.days).toHaveLength(14);
  expect(card.days.at(-1)).toEqual({ day: today, xp: 17 });
});

test('a school counts its pupils, their week and the courses that they have done', () => {
  const { server, owner, add, pupil, learn } = school();
  const [first, second] = [pupil('Анна Ким'), pupil('Амир Пак')];
  add('Без Класса');
  const left = add('Выпускница', { createdAt: monday - 900 * dayMs });
  learn(left, { ...lessonOn(addDays(today, -200)), at: monday - 200 * dayMs });
  learn(first, lessonOn(sunday), { ...lessonOn(today, { lesson: 'python/1' }), at: monday });
  const exam = { correct: 18, total: 20, mistakes: 2, combo: 0, sec: 600, xp: 50, coins: 50 };
  giveEvent(server, first.id, {
    t: 'lesson',
    kind: 'exam',
    course: 'python',
    passed: true,
    ...exam,
  });
  // Learnt as a guest, and brought along at signing in.
  const brought = replayEvents(initialGameState(), [{ ...lessonOn(today, clean), at: monday - 1 }]);
  takeOver(server, second, { state: brought, profile: {} }, false);

  expect(showSchool(server, { user: owner })).toEqual({
    school: { name: 'Школа №5', city: 'Ташкент' },
    totals: { students: 3, active7: 2, weekLessons: 2, certificates: 0, unassigned: 1 },
    teachers: [
      expect.objectContaining({ role: 'owner', classes: 0, students: 0, active7: 0 }),
      expect.objectContaining({ role: 'teacher', classes: 1, students: 2, active7: 2 }),
    ],
    courses: [{ id: 'python', learners: 2, completed: 1 }],
  });
  expect(listSchools(server, { origin: '' }).items).toMatchObject([{ students: 3 }]);
  expect(findUser(server, 'id', second.id)?.activeAt).toBe(monday - 1);
  const nowhere = showSchool(server, { user: { ...owner, schoolId: null } });
  expect(nowhere).toEqual({
    totals: { students: 0, active7: 0, weekLessons: 0, certificates: 0, unassigned: 0 },
    teachers: [],
    courses: [],
  });
});

test('an owner sees every class, this year’s 7-А before last year’s, a teacher those that they teach', () => {
  const { server, owner, teacher, pupil } = school();
  pupil('Анна Ким');
  server.db.run(
    `INSERT INTO classes (id, schoolId, name, createdAt)
     VALUES ('c2', 's1', '10-А', 1), ('c3', 's1', '7-А', 1)`,
  );
  const classes = (user: typeof owner) =>
    listClasses(server, { user }).classes.map(({ name, students }) => [name, students]);
  expect(classes(owner)).toEqual([
    ['7-А', 0],
    ['7-А', 1],
    ['10-А', 0],
  ]);
  expect(classes(teacher)).toEqual([['7-А', 1]]);
});

test('a class’s courses come first, for as long as it has them', () => {
  const { server, pupil } = school();
  const anna = { ...pupil('Анна Ким'), courses: '["git","python"]' };
  expect(profileOf(server, anna)).toMatchObject({
    courses: ['python', 'git'],
    ageGroup: 'kids',
    needsBirthDate: false,
  });
});
