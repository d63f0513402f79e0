import { expect, it } from 'vitest';
import type { Profile } from '../account/profile';
import { replayEvents } from '../events/apply-event';
import { eventOn, lessonOn } from '../events/sample-events';
import { offeredCourses } from '../learn/current-course';
import type { DayRecord } from './game-state';
import { initialGameState, newDayRecord } from './new-game';
import { canBuyCoins } from './shop';
import { gameSummary, isAdFree } from './summary';

const child = { id: 'u1', ageGroup: 'kids', goal: 10 } as Profile;
const adult = { id: 'u2', ageGroup: 'adults', goal: 30 } as Profile;
const guest = { id: 'guest', ageGroup: null, guest: true } as Profile;

const noon = new Date(2025, 0, 6, 12).getTime();
const midnight = new Date(2025, 0, 7, 0, 5).getTime();
const studied = replayEvents({ ...initialGameState(), hearts: 0, heartsAt: noon }, [
  lessonOn('2025-01-05'),
  lessonOn('2025-01-06', { xp: 80, wrong: ['python/0/1'] }),
  ...['practice', 'lessons2', 'xp60'].map((quest) =>
    eventOn('2025-01-06', { t: 'quest', quest, coins: 10 }),
  ),
]);

it('sums up the day of a learner without a profile', () => {
  expect(gameSummary(studied, null, noon, 30)).toMatchObject({
    today: '2025-01-06',
    heartsFree: false,
    hearts: 0,
    heartsNextAt: noon + 30 * 60_000,
    streak: { streak: 2, doneToday: true },
    level: { level: 2 },
    rank: { id: 'novice' },
    goal: 20,
    todayXp: 80,
    weekXp: 80,
    chestId: 'daily:2025-01-06',
    chestReady: true,
    chestCoins: 31,
    mistakesTotal: 1,
    boostLeft: 0,
  });
});

it('shows a new day right after midnight', () => {
  const summary = gameSummary(studied, null, midnight);
  expect(summary).toMatchObject({
    today: '2025-01-07',
    streak: { streak: 2, doneToday: false },
    todayXp: 0,
    chestId: 'daily:2025-01-07',
    chestReady: false,
  });
  expect(summary.quests.map(({ id, value }) => [id, value])).toEqual([
    ['perfect', 0],
    ['fresh', 0],
    ['xp60', 0],
  ]);
});

it('wants a new lesson only while there is one', () => {
  const passed = { done: {}, skipped: [], exam: { score: 1, at: noon } };
  const [open, ...others] = offeredCourses('uz', 'kids').map(({ id }) => [id, passed] as const);
  const learner = { ...child, id: 'local', locale: 'uz' } as Profile;
  const quest = (courses: typeof others, counted: Partial<DayRecord> = {}, person = learner) => {
    const today = { ...newDayRecord('2025-01-07'), ...counted };
    const state = { ...initialGameState(), courses: Object.fromEntries(courses), today };
    const { title, done } = gameSummary(state, person, midnight).quests[1]!;
    return [title.en, done];
  };
  const all = [open!, ...others];
  expect(quest(others, { lessons: 1 })).toEqual(['Finish a new lesson', false]);
  expect(quest(all)).toEqual(['Repeat any lesson', false]);
  expect(quest(all, { lessons: 1 })).toEqual(['Repeat any lesson', true]);
  expect(quest(all, { lessons: 1, fresh: 1 })).toEqual(['Finish a new lesson', true]);
  // Teachers may open only this course.
  const teacher = { ...learner, ageGroup: 'adults', role: 'teacher' } as Profile;
  expect(quest([['security', passed]], {}, teacher)).toEqual(['Repeat any lesson', false]);
});

it('lets children play with full hearts', () => {
  expect(gameSummary(studied, child, noon)).toMatchObject({ heartsFree: true, hearts: 5 });
});

it('keeps ads from children and guests', () => {
  expect([child, guest, adult, null].map(isAdFree)).toEqual([true, true, false, false]);
});

it('sells coins to signed-in learners who are no children', () => {
  const [server, local] = [{ mode: 'server' }, { mode: 'local' }] as const;
  expect(canBuyCoins(server, adult)).toBe(true);
  expect(canBuyCoins(server, child)).toBe(false);
  expect(canBuyCoins(local, adult)).toBe(false);
});
