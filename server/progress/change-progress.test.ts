import { expect, test } from 'vitest';
import { dayMs } from '../../app/core/engine/days';
import { lessonOn } from '../../app/core/engine/events/sample-events';
import type { LessonEvent } from '../../app/core/engine/progress/game-state';
import { inMemory } from '../data/database';
import { openServer } from '../data/server';
import { addUser } from '../data/users';
import { monday } from '../test-server';
import { changeProgress, giveEvent } from './change-progress';
import { readProgress, writeProgress } from './stored-progress';

const exam: LessonEvent = {
  t: 'lesson',
  kind: 'exam',
  course: 'python',
  passed: true,
  cert: 'A1B2-C3D4',
  ...{ correct: 18, total: 20, mistakes: 2, combo: 0, sec: 600, xp: 50, coins: 50 },
};

function learner() {
  const server = openServer({ data: inMemory }, { now: () => monday });
  const { id } = addUser(server, { name: 'Anna', locale: 'ru' });
  const studyDays = () => server.db.all('SELECT day, course, lessons, xp FROM studyDays');
  return { server, id, studyDays };
}

test('the server’s own events count on the platform’s day, or on the learner’s if that is later', () => {
  const { server, id, studyDays } = learner();
  giveEvent(server, id, exam);
  changeProgress(server, id, (take) => take(lessonOn('2026-03-03')));
  giveEvent(server, id, exam);
  const { days, stats, courses } = readProgress(server, id);
  expect(days).toEqual({ '2026-03-02': 50, '2026-03-03': 60 });
  expect(stats.exams).toBe(1);
  expect(courses.python?.exam).toMatchObject({ certId: 'A1B2-C3D4' });
  expect(studyDays()).toEqual([
    { day: '2026-03-02', course: 'python', lessons: 0, xp: 50 },
    { day: '2026-03-03', course: 'python', lessons: 1, xp: 60 },
  ]);
});

test('where it is still yesterday, exams count for that day, and a grant begins no other', () => {
  const { server, id } = learner();
  const yesterday = '2026-03-01';
  changeProgress(server, id, (take) => take(lessonOn(yesterday)));
  giveEvent(server, id, { t: 'grant', coins: 100, reason: 'referral' });
  giveEvent(server, id, exam, { day: yesterday, at: monday });
  const { days, today } = readProgress(server, id);
  expect(days).toEqual({ [yesterday]: 60 });
  expect(today).toMatchObject({ day: yesterday, lessons: 1, xp: 60 });
});

test('an exam on a device whose date is tomorrow’s leaves today’s quests open', () => {
  const { server, id } = learner();
  giveEvent(server, id, exam, { day: '2026-03-03', at: monday + dayMs });
  changeProgress(server, id, (take) => take(lessonOn('2026-03-02')));
  expect(readProgress(server, id).today).toMatchObject({ day: '2026-03-02', lessons: 1 });
});

test('hearts that are given count, also where a clock was a day ahead when others were lost', () => {
  const { server, id } = learner();
  writeProgress(server, id, { ...readProgress(server, id), hearts: 1, heartsAt: monday + dayMs });
  giveEvent(server, id, { t: 'grant', hearts: 2, reason: 'ad' });
  expect(readProgress(server, id)).toMatchObject({ hearts: 3, heartsAt: monday });
});

test('an event of the server that is refused takes back what was to go with it', () => {
  const { server, id, studyDays } = learner();
  const pay = () =>
    server.db.change(() => {
      giveEvent(server, id, { t: 'grant', coins: 60, reason: 'league' });
      giveEvent(server, id, { ...exam, course: 'no course' });
    });
  expect(pay).toThrow('refused');
  expect(readProgress(server, id).coins).toBe(50);
  expect(studyDays()).toEqual([]);
});
