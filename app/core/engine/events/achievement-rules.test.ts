import { expect, it } from 'vitest';
import { addDays } from '../days';
import type { GameEvent, GameState } from '../progress/game-state';
import { initialGameState } from '../progress/new-game';
import { replayEvents } from './apply-event';
import { eventOn, lessonOn } from './sample-events';

const monday = '2025-01-06';
const authorsOutlines = new Map([['x-short1', { units: [1], lessonCount: 1, exercises: 1 }]]);

function earned(events: GameEvent[], fields: Partial<GameState> = {}): string[] {
  const state = replayEvents({ ...initialGameState(), ...fields }, events, { authorsOutlines });
  return Object.keys(state.achievements).sort();
}

const lessonsOn = (...offsets: number[]) => offsets.map((n) => lessonOn(addDays(monday, n)));
const stats = initialGameState().stats;

it.each<[string, string[], string[]]>([
  ['a first lesson', earned(lessonsOn(0)), ['first']],
  ['a lesson at five', earned([lessonOn(monday, { hour: 5 })]), ['first', 'lark']],
  ['three days', earned(lessonsOn(0, 1, 2)), ['first', 's3']],
  ['a weekend', earned(lessonsOn(5, 6)), ['first', 'weekend']],
  [
    'a whole week',
    earned(lessonsOn(0, 1, 2, 3, 4, 5, 6)),
    ['first', 's3', 's7', 'week7', 'weekend'],
  ],
  [
    'a week with a frozen day',
    earned(lessonsOn(0, 1, 2, 4, 5, 6), { frozen: [addDays(monday, 3)] }),
    ['first', 's3', 's7', 'weekend'],
  ],
  ['a return after seven days', earned(lessonsOn(0, 7)), ['first']],
  ['a return after eight days', earned(lessonsOn(0, 8)), ['comeback', 'first']],
  [
    'lessons in three courses',
    earned(
      ['python', 'web', 'git'].map((course) => lessonOn(monday, { course, lesson: `${course}/0` })),
    ),
    ['first', 'poly'],
  ],
  [
    'a complete course',
    earned([lessonOn(monday, { course: 'x-short1', lesson: 'x-short1/0' })]),
    ['course', 'first'],
  ],
  [
    'a passed exam',
    earned([lessonOn(monday, { kind: 'exam', course: 'x-short1', passed: true })]),
    ['cert1', 'course'],
  ],
  [
    'an hour in one day',
    earned([lessonOn(monday, { sec: 3000 }), lessonOn(monday, { sec: 600 })]),
    ['first', 'marathon'],
  ],
  [
    'the chest of the day',
    earned([eventOn(monday, { t: 'chest', chest: `daily:${monday}`, coins: 30 })]),
    ['quests'],
  ],
  [
    'coins that any event brings',
    earned([eventOn(monday, { t: 'import', xp: 0, coins: 950 })]),
    ['rich'],
  ],
  [
    '89 right answers of 100',
    earned([lessonOn(monday, { kind: 'cards', correct: 9, total: 10 })], {
      stats: { ...stats, correct: 80, answered: 90 },
    }),
    [],
  ],
  [
    '90 right answers of 100',
    earned([lessonOn(monday, { kind: 'cards', correct: 9, total: 10 })], {
      stats: { ...stats, correct: 81, answered: 90 },
    }),
    ['accuracy'],
  ],
])('%s', (_, ids, expected) => {
  expect(ids).toEqual(expected);
});

it('is earned once, at the time of its event', () => {
  const state = replayEvents(initialGameState(), lessonsOn(0, 1));
  expect(state.achievements).toEqual({ first: lessonOn(monday).at });
});
