import { expect, onTestFinished, test } from 'vitest';
import { courseLoaders } from '../../app/core/catalog/loaders';
import type { SyncAnswer } from '../../app/core/engine/calls';
import type { ArenaAnswerResult, ArenaMatch } from '../../app/core/engine/game/arena-match';
import type { ArenaBoard, ArenaStatus } from '../../app/core/engine/game/arena-status';
import { courseExercises } from '../../app/core/engine/learn/course-tools';
import { openServer } from '../data/server';
import { addUser } from '../data/users';
import { testFolder, testServer } from '../test-server';

type Kind = 'duel' | 'tourney';

const { default: python } = await courseLoaders.ru.python!();
const exercises = new Map(courseExercises(python).map(({ ref, ex }) => [ref, ex]));

/** The right answer, wherever its option stands. */
function rightAnswer({ questions }: ArenaMatch, i: number): number | boolean {
  const { ref, ex } = questions[i]!;
  const asked = exercises.get(ref)!;
  if (asked.type === 'tf') return asked.truth;
  if (asked.type !== 'choice' && asked.type !== 'gap') throw new Error(asked.type);
  return (ex as unknown as { options: string[] }).options.indexOf(asked.options[asked.answer]!);
}

let phones = 0;

async function player(server: ReturnType<typeof testServer>, name = 'Anna Karimova') {
  const { clock, call, register } = server;
  const { token, profile } = await register({ name, phone: `+9989012345${10 + phones++}` });
  const post = <T>(url: string, body: object) => call<T>('POST', url, body, token);
  const get = <T>(url: string) =>
    call<T>('GET', `${url}?course=python&locale=en`, undefined, token);
  const start = (kind: Kind, course = 'python', request?: string) =>
    post<ArenaMatch>('/api/arena/start', { kind, course, locale: 'ru', request });
  const answer = (matchId: string, i: number, given: unknown, request?: string) =>
    post<ArenaAnswerResult>('/api/arena/answer', { matchId, i, answer: given, request });
  /** Answers right until the question `to`, each in a second. */
  const play = async (match: ArenaMatch, to = match.questions.length, from = match.from) => {
    let result: ArenaAnswerResult | undefined;
    for (let i = from; i < to; i++) {
      clock.now += i > from ? 2200 : 1000;
      result = await answer(match.matchId, i, rightAnswer(match, i));
    }
    return result!;
  };
  return {
    ...{ id: profile.id, start, answer, play },
    status: () => get<ArenaStatus>('/api/arena/status'),
    board: () => get<ArenaBoard>('/api/arena/board'),
    state: async () => (await post<SyncAnswer>('/api/sync', { events: [] })).state,
  };
}

test('nine won duels pay eight times, and nobody wins by the first option', async () => {
  const { start, play, state, status } = await player(testServer());
  const places: (number | boolean)[] = [];
  for (let n = 0; n < 9; n++) {
    const match = await start('duel');
    expect(JSON.stringify(match)).not.toMatch(/"(answer|truth|explanation|sayAfter)"/);
    places.push(...match.questions.map((_, i) => rightAnswer(match, i)));
    const { done } = await play(match);
    expect(done).toMatchObject({ result: 'win', reward: n < 8 ? { xp: 20, coins: 8 } : { xp: 0 } });
    expect(done!.delta).toBeGreaterThan(0);
  }
  // 50 to begin with and 20 for the new level.
  expect(await state()).toMatchObject({ xp: 160, coins: 134, stats: { duels: 9, duelWins: 9 } });
  expect(await status()).toMatchObject({
    wins: 9,
    played: 9,
    rewardedLeft: 0,
    recent: { length: 6 },
  });
  const options = places.filter((place) => typeof place === 'number');
  expect(options.filter((place) => place === 0).length).toBeLessThan(options.length / 2);
});

test('an answer whose reply got lost is sent again and counts once', async () => {
  const server = testServer();
  const { start, answer, play, state } = await player(server);
  const other = await player(server, 'Bobur');
  const match = await start('duel');
  const first = await play(match, 1);
  expect(first.given).toBe(rightAnswer(match, 0));
  expect(await answer(match.matchId, 0, null)).toEqual(first);
  expect(await answer(match.matchId, 2, 0)).toBe('409 outOfOrder');
  expect(await other.answer(match.matchId, 1, 0)).toBe('409 outOfOrder');
  const last = await play(match, 8, 1);
  expect(last.done).toMatchObject({ correct: 8, reward: { xp: 20, coins: 8 } });
  expect(await answer(match.matchId, 7, 0)).toEqual(last);
  expect(await answer(match.matchId, 8, 0)).toBe('409 outOfOrder');
  expect(await state()).toMatchObject({ xp: 20, coins: 58 });
});

test('a duel that somebody leaves is lost, at their next start or after two minutes', async () => {
  const server = testServer();
  const { start, answer, play, status, state } = await player(server);
  await start('duel');
  const left = await start('duel');
  expect(await status()).toMatchObject({ played: 0, rating: 1000 });
  await play(left, 3);
  const forgotten = await start('duel');
  const { played, recent, rating } = await status();
  expect({ played, recent }).toMatchObject({ played: 1, recent: [{ result: 'loss', xp: 0 }] });
  expect(rating).toBeLessThan(1000);
  await play(forgotten, 1);
  server.clock.now += 119_999;
  expect(await status()).toMatchObject({ played: 1 });
  server.clock.now += 1;
  expect(await answer(forgotten.matchId, 1, 0)).toBe('409 outOfOrder');
  expect(await status()).toMatchObject({ played: 2, duelsToday: 2 });
  expect(await state()).toMatchObject({ xp: 0, coins: 50 });
});

test('a tournament asks everybody the same, goes on where it was left and is played once', async () => {
  const server = testServer();
  const anna = await player(server);
  const bobur = await player(server, 'Бобур Алиев');
  const match = await anna.start('tourney');
  const refs = ({ questions }: ArenaMatch) => questions.map(({ ref }) => ref);
  expect(refs(await bobur.start('tourney'))).toEqual(refs(match));
  await anna.play(match, 3);
  expect(await anna.status()).toMatchObject({ tourney: { state: 'open', players: 0, mine: null } });

  // Sent twice, because the first reply got lost.
  await anna.start('tourney', 'python', 'r1');
  const resumed = await anna.start('tourney', 'python', 'r1');
  expect(resumed).toMatchObject({ from: 4, questions: match.questions });
  expect(await anna.answer(match.matchId, 4, 0)).toBe('409 outOfOrder');
  const { done } = await anna.play(resumed);
  expect(done).toMatchObject({ kind: 'tourney', correct: 9, total: 10, ratingAfter: 1000 });
  expect(await anna.start('tourney')).toBe('409 alreadyPlayed');

  // The reply to the ninth answer gets lost, so the last question wasn't on the screen yet.
  const begun = await bobur.start('tourney');
  await bobur.play(begun, 8);
  await bobur.answer(begun.matchId, 8, rightAnswer(begun, 8), 'r2');
  expect(await bobur.start('tourney', 'python', 'r2')).toMatchObject({ from: 9 });
  // A tournament that was left on its last question is over as well.
  expect(await bobur.start('tourney')).toBe('409 alreadyPlayed');
  const { rows, me } = await bobur.board();
  expect(rows).toHaveLength(12);
  const byName = Object.fromEntries(rows.flatMap((row) => (row.bot ? [] : [[row.name, row]])));
  expect(byName).toEqual({
    'Anna K.': expect.objectContaining({ hero: 'humo', correct: 9 }),
    'Бобур Алиев': expect.objectContaining({ me: true, correct: 9 }),
  });
  expect(await bobur.status()).toMatchObject({
    tourney: { state: 'done', players: 2, mine: { place: me!.place, correct: 9 } },
  });
  expect((await anna.state()).stats.tourneys).toBe(1);
  server.clock.now += 86_400_000;
  expect(await anna.status()).toMatchObject({ tourney: { state: 'new', players: 0 } });
});

test('on a long board the learner finds their own place below it', async () => {
  const data = testFolder();
  const testing = testServer({ data });
  const { start, play, board } = await player(testing);
  const server = openServer({ data }, { now: () => testing.clock.now });
  onTestFinished(() => server.db.close());
  for (let n = 0; n < 40; n++) {
    const { id } = addUser(server, { name: 'Somebody', locale: 'ru' });
    server.db.run(
      `INSERT INTO tourneyScores VALUES ('2026-03-02', 'python', ?, ?, 10, 20000, 'lola', NULL)`,
      id,
      1500 + n,
    );
  }
  await server.db.onDisk();
  expect((await play(await start('tourney'))).done).toMatchObject({ place: 41, reward: { xp: 6 } });
  const { rows, me } = await board();
  expect(rows.map(({ score }) => score)[29]).toBe(1510);
  expect(me).toMatchObject({ place: 41, me: true });
});

test('only written courses are played, and not without end', async () => {
  const { start } = await player(testServer());
  expect(await start('duel', 'constructor')).toBe('404 notFound');
  for (let n = 0; n < 29; n++) await start('duel');
  expect(await start('duel')).toBe('429 tooMany');
});
