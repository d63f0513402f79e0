import { expect, test } from 'vitest';
import { addDays, dayMs } from '../../app/core/engine/days';
import { lessonOn } from '../../app/core/engine/events/sample-events';
import type { GameEvent } from '../../app/core/engine/progress/game-state';
import { addOrder, addPayment, takePayment } from '../billing/orders';
import { inMemory } from '../data/database';
import { openServer } from '../data/server';
import { addUser, type User } from '../data/users';
import { changeProgress } from '../progress/change-progress';
import { monday } from '../test-server';
import { showContent } from './content';
import { showOverview } from './overview';

const day = '2026-03-02';

function platform() {
  const clock = { now: monday };
  const server = openServer({ data: inMemory }, { now: () => clock.now });
  const signUp = (count: number, given: Partial<User> = {}) =>
    Array.from({ length: count }, (_, n) =>
      addUser(server, { name: `Learner ${n}`, locale: 'uz', birthDate: '2010-05-20', ...given }),
    );
  const learn = (people: User[], event: GameEvent) => {
    for (const { id } of people) changeProgress(server, id, (take) => take(event));
  };
  return { clock, server, signUp, learn };
}

test('the overview follows those who signed up by themselves from their first day on', async () => {
  const { clock, server, signUp, learn } = platform();
  const people = signUp(10);
  learn(people.slice(0, 8), { ...lessonOn(day), at: monday });
  clock.now += dayMs;
  learn(people.slice(0, 5), {
    ...lessonOn(addDays(day, 1), { lesson: 'python/1' }),
    at: clock.now,
  });
  const order = { product: 'coins:s', coins: 500, amount: 9900, provider: 'click' } as const;
  const buy = (user: User) =>
    addPayment(server, addOrder(server, { ...order, platform: 'web', userId: user.id }), user.id);
  takePayment(server, buy(people[0]!));
  buy(people[1]!);
  clock.now += dayMs;

  const overview = await showOverview(server);
  expect(overview).toMatchObject({
    ...{ totalUsers: 10, newToday: 0, dau: 0, wau: 8, lessonsToday: 0, revenueMonth: 9900 },
    audience: { groups: { kids: 0, teens: 10, adults: 0, none: 0 }, locales: { uz: 10 } },
    revenueByKind: { coins: { sum: 9900, count: 1 } },
    funnel30: { registered: 10, lesson: 8, twoDays: 5, paid: 1 },
    retention: [{ week: day, n: 10, started: 8, d1: 5, w1: 8, d7: null, d30: null }],
    courses: [{ id: 'python', learners: 8 }],
  });
  expect(overview.registrations).toHaveLength(30);
  expect(overview.registrations.filter(({ n }) => n > 0)).toEqual([{ day, n: 10 }]);
  expect(overview.lessons.slice(-3).map(({ n }) => n)).toEqual([8, 5, 0]);

  // A teacher's new class.
  const pupils = signUp(20, { login: null, birthDate: null }).map(({ id }) => id);
  for (const id of pupils) server.db.run('UPDATE users SET login = id WHERE id = ?', id);
  const later = await showOverview(server);
  expect(later.registrations.at(-1)).toEqual({ day: addDays(day, 2), n: 20 });
  expect([later.funnel30, later.retention]).toEqual([overview.funnel30, overview.retention]);
});

test('an author’s course is named as its learners know it', async () => {
  const { server, signUp } = platform();
  const [learner] = signUp(1);
  server.db.run(
    "INSERT INTO studioCourses (id, state, createdAt, updatedAt) VALUES ('st-clay', 'approved', 0, 0)",
  );
  const copy = server.db.run.bind(
    server.db,
    `INSERT INTO studioVersions (courseId, kind, lessons, langs, films, meta, doc, tr)
     VALUES ('st-clay', ?, 1, '["ru"]', '[]', json_object('title', ?), '{}', '{}')`,
  );
  copy('live', 'Глина');
  copy('draft', 'Глина и гончарный круг');
  server.db.run("INSERT INTO courseLearners VALUES (?, 'st-clay', ?)", learner!.id, day);
  expect((await showOverview(server)).courses).toEqual([
    { id: 'st-clay', title: 'Глина', learners: 1 },
  ]);
  expect(showContent(server, { query: {} } as never).items).toMatchObject([{ title: 'Глина' }]);
});

test('a week has its later shares once everybody in it has got that far', async () => {
  const { clock, server, signUp, learn } = platform();
  const [first, second] = signUp(2);
  learn([first!], { ...lessonOn(addDays(day, 7)), at: monday });
  learn([second!], { ...lessonOn(addDays(day, 14)), at: monday });
  for (const [days, ...shares] of [
    [12, null, null],
    [13, 1, null],
    [36, 1, 0],
  ]) {
    clock.now = monday + days! * dayMs;
    const { d7, d30 } = (await showOverview(server)).retention![0]!;
    expect([d7, d30]).toEqual(shares);
  }
});

test('a course shows its learners, and what they get wrong most often in 30 days', () => {
  const { clock, server, signUp, learn } = platform();
  const people = signUp(3);
  const wrong = (...refs: string[]) =>
    ({ ...lessonOn(day, { wrong: refs as `python/${number}/${number}`[] }), at: monday }) as const;
  learn(people, wrong('python/0/3', 'python/0/3', 'python/999/0', 'nothing/0/0'));
  learn(people.slice(0, 1), wrong('python/0/1', 'git/0/1'));

  const ask = (course?: string) => showContent(server, { query: { course } } as never);
  expect(ask()).toEqual({
    items: [{ id: 'python', learners30: 3, lessons30: 4, certificates: 0, avgScore: null }],
  });
  expect(ask('python')).toEqual({
    hardest: [
      { ref: 'python/0/3', wrong: 3 },
      { ref: 'python/0/1', wrong: 1 },
    ],
  });
  clock.now += 30 * dayMs;
  expect([ask(), ask('python')]).toEqual([{ items: [] }, { hardest: [] }]);
});
