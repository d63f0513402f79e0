import { expect, test } from 'vitest';
import { addDays, type DayKey } from '../../app/core/engine/days';
import { eventOn, lessonOn } from '../../app/core/engine/events/sample-events';
import { dailyChestCoins } from '../../app/core/engine/progress/chests';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { dailyQuests, questPool } from '../../app/core/engine/progress/quests';
import { normalizeGameState } from '../../app/core/engine/progress/read-state';
import { rand01 } from '../../app/core/engine/random';
import { monday, testServer } from '../test-server';

interface SyncAnswer {
  accepted: string[];
  rejected: string[];
  state: GameState;
}

const today: DayKey = '2026-03-02';

let ids = 0;
function withId<T extends object>(event: T): T & { id: string } {
  ids += 1;
  return { ...event, id: `e${String(ids).padStart(16, '0')}` };
}

/** A learner on a Monday who has studied on the six days before. */
async function learner() {
  const server = testServer();
  const { token, profile } = await server.register();
  const sync = (events: unknown) => server.call<SyncAnswer>('POST', '/api/sync', { events }, token);
  const week = [6, 5, 4, 3, 2, 1].map((ago) => withId(lessonOn(addDays(today, -ago))));
  await sync(week);
  return { ...server, token, userId: profile.id, sync };
}

test('takes what the page sends and refuses what nobody earned', async () => {
  const { sync, userId } = await learner();
  const lesson = (fields: object, day = today) => ({ ...lessonOn(day), ...fields });
  const yesterday = addDays(today, -1);
  const [quest] = dailyQuests(today, userId);
  const drawn = [...dailyQuests(today, userId), ...dailyQuests(yesterday, userId)];
  const otherQuest = questPool.find(({ id }) => drawn.every((row) => row.id !== id));
  const chest = (id: string, coins: number) => eventOn(today, { t: 'chest', chest: id, coins });
  const unit = ['python/4', 'python/5', 'python/6', 'python/7'] as const;
  const cases: [string, object, boolean][] = [
    ['a lesson', lesson({}), true],
    ['a review', lesson({ kind: 'review', lesson: undefined }), true],
    ['an exam, which the server grades', lesson({ kind: 'exam', passed: true }), false],
    ['a duel', lesson({ kind: 'duel', arena: 'duel', passed: true }), false],
    ['a certificate', lesson({ cert: 'A1B2-C3D4' }), false],
    ['a course that there is not', lesson({ course: 'magic', lesson: 'magic/0' }), false],
    ['a prototype as a course', lesson({ course: '__proto__', lesson: undefined }), false],
    ['an author’s course that nobody published', lesson({ course: 'x-abc123' }), false],
    ['a lesson that no course has', lesson({ lesson: 'python/200' }), false],
    ['61 questions', lesson({ total: 61 }), false],
    ['a blitz of 172', lesson({ kind: 'blitz', lesson: undefined, total: 172 }), true],
    ['a blitz of 173', lesson({ kind: 'blitz', lesson: undefined, total: 173 }), false],
    ['more right than asked', lesson({ correct: 7, total: 6 }), false],
    ['a lesson of weeks ago', lesson({}, addDays(today, -40)), true],
    ['a time with a fraction', lesson({ at: monday - 0.5 }), true],
    ['a time nine minutes ahead', lesson({ at: monday + 9 * 60_000 }), true],
    ['a time eleven minutes ahead', lesson({ at: monday + 11 * 60_000 }), false],
    ['a day that is not that of the time', lesson({ day: addDays(today, -2) }), false],
    ['coins as a present', eventOn(today, { t: 'grant', coins: 500, reason: 'gift' }), false],
    ['XP from elsewhere', eventOn(today, { t: 'import', xp: 500, coins: 0 }), false],
    ['a lost heart', eventOn(today, { t: 'hearts', delta: -1, reason: 'mistake' }), true],
    [
      'a quest of the day',
      eventOn(today, { t: 'quest', quest: quest!.id, coins: quest!.coins }),
      true,
    ],
    [
      'a quest of another day',
      eventOn(today, { t: 'quest', quest: otherQuest!.id, coins: otherQuest!.coins }),
      false,
    ],
    ['the chest of the day', chest(`daily:${today}`, dailyChestCoins(today, userId)), true],
    ['a chest with more in it', chest(`daily:${yesterday}`, 80), false],
    ['the chest of a week with six days', chest('week:2026-02-23:5', 50), true],
    ['the one for seven days', chest('week:2026-02-23:7', 100), false],
    ['the chest for a streak of seven', chest('streak:7', 30), true],
    ['the one for fourteen', chest('streak:14', 50), false],
    ['the chest of an unfinished unit', chest('unit:python:1', 25), false],
    ...unit.map((id): [string, object, boolean] => [id, lesson({ lesson: id }), true]),
    ['the chest of a finished unit', chest('unit:python:1', 25), true],
    [
      'a freeze without holding one',
      eventOn(addDays(today, -3), { t: 'freeze', day: today }),
      false,
    ],
    [
      'a purchase at half the price',
      eventOn(today, { t: 'purchase', item: 'heart', cost: 15 }),
      false,
    ],
    ['a purchase', eventOn(today, { t: 'purchase', item: 'heart', cost: 30 }), true],
  ];
  const events = cases.map(([, event]) => withId(event));
  const { accepted, rejected } = await sync(events);
  const outcome = events.map(({ id }, i) => [
    cases[i]![0],
    accepted.includes(id) && !rejected.includes(id),
  ]);
  expect(outcome).toEqual(cases.map(([name, , taken]) => [name, taken]));
  expect(accepted.length + rejected.length).toBe(cases.length);
});

test('a freeze covers a missed day, seen from Tashkent at night', async () => {
  const { sync, clock } = await learner();
  // Three o'clock on Thursday there, still Wednesday in UTC.
  clock.now = Date.UTC(2026, 2, 4, 22);
  const at = clock.now;
  const bought = eventOn(today, { t: 'purchase', item: 'freeze', cost: 120 });
  const perfect = { correct: 6, mistakes: 0, coins: 8 };
  await sync(Array.from({ length: 25 }, () => withId(lessonOn(today, perfect))));
  const { accepted } = await sync([
    withId(bought),
    withId(bought),
    withId({ t: 'freeze', at, day: '2026-03-03' }),
    withId({ t: 'freeze', at, day: '2026-03-04' }),
  ]);
  expect(accepted).toHaveLength(4);
});

test('an event counts once, however often and however soon it is sent again', async () => {
  const { sync } = await learner();
  const lesson = withId(lessonOn(today));
  const refused = withId(eventOn(today, { t: 'grant', coins: 5, reason: 'gift' }));
  const before = (await sync([])).state.xp;
  const answers = await Promise.all([sync([lesson, refused, lesson]), sync([lesson, refused])]);
  answers.push(await sync([lesson]), await sync([refused]));
  for (const { state } of answers) expect(state.xp).toBe(before + 10);
  expect(answers.map(({ accepted, rejected }) => [accepted, rejected])).toEqual([
    [[lesson.id], [refused.id]],
    [[lesson.id], [refused.id]],
    [[lesson.id], []],
    [[], [refused.id]],
  ]);
});

test('takes 400 events of a day, over several requests', async () => {
  const { sync } = await learner();
  const many = () => Array.from({ length: 200 }, () => withId(lessonOn(today, { xp: 1 })));
  const counts = [];
  for (let i = 0; i < 3; i++) counts.push((await sync(many())).accepted.length);
  expect(counts).toEqual([200, 200, 0]);
});

test('a new account has learnt on 40 days at most, whatever it sends', async () => {
  const { register, call } = testServer();
  const { token } = await register();
  const events = Array.from({ length: 100 }, (_, n) => withId(lessonOn(addDays(today, -n * 100))));
  const { accepted } = await call<SyncAnswer>('POST', '/api/sync', { events }, token);
  expect(accepted).toEqual(events.slice(0, 40).map(({ id }) => id));
});

test('whatever is sent, every id comes back and the progress stays sound', async () => {
  const { sync } = await learner();
  const seed = String(Math.random());
  let draws = 0;
  const pick = <T>(values: readonly T[]): T => {
    draws += 1;
    return values[Math.floor(rand01(`${seed} ${draws}`) * values.length)] as T;
  };
  const values: unknown[] = [
    ...[null, true, -1, 0, 0.5, 3, 1e308, '', '12', 'python', 'python/1', 'humo', 'crown', 'xp30'],
    ...['__proto__', 'constructor', `daily:${today}`, 'week:2026-03-02:3', 'unit:python:0', today],
    ...[[], [null], ['python/0/0'], [today], {}, { toString: 1 }, { length: 3 }],
  ];
  const names = Object.keys(lessonOn(today)).concat(
    ...['item', 'cost', 'quest', 'chest', 'delta', 'reason', 'hero', 'outfit', 'days', 'wrong'],
    ...['fixed', 'unit', 'passed', 'hour', 'place', 'heartsLost'],
  );
  const types = [
    'lesson',
    'purchase',
    'quest',
    'chest',
    'freeze',
    'hearts',
    'hero',
    'outfit',
    'repair',
  ];
  for (let round = 0; round < 10; round++) {
    const events = Array.from({ length: 200 }, () => {
      const event: Record<string, unknown> = { ...lessonOn(today), t: pick(types) };
      for (let i = pick([1, 2, 5, 20]); i > 0; i--) event[pick(names)] = pick(values);
      return withId({ ...event, t: pick([...types, event.t]) });
    });
    const { accepted, rejected, state } = await sync(events);
    expect([...accepted, ...rejected].sort(), seed).toEqual(events.map(({ id }) => id).sort());
    expect(normalizeGameState(state), seed).toEqual(state);
  }
});
