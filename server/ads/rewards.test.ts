import { expect, test } from 'vitest';
import type { GameState } from '../../app/core/engine/progress/game-state';
import { type SignedIn, testServer } from '../test-server';

interface Ticket {
  token: string;
  seconds: number;
  hearts: number;
}

async function learner(settings = {}, changed = {}) {
  const { call, clock, register } = testServer(settings);
  const { token, profile } = await register(changed);
  const start = () => call<Ticket>('POST', '/api/ads/reward/start', { source: 'house' }, token);
  const claim = (ticket: Ticket, as = token) =>
    call('POST', '/api/ads/reward/claim', { token: ticket.token }, as);
  const lose = (hearts: number) =>
    call(
      'POST',
      '/api/sync',
      {
        events: Array.from({ length: hearts }, (_, i) => ({
          ...{ t: 'hearts', delta: -1, reason: 'mistake', at: clock.now, day: '2026-03-02' },
          id: `e${String(clock.now % 1e9).padStart(15, '0')}${i}`,
        })),
      },
      token,
    );
  const me = () => call<SignedIn>('GET', '/api/me', undefined, token);
  return { call, clock, register, profile, start, claim, lose, me };
}

test('a film pays once, when it has been seen, and only so many hearts a day', async () => {
  const { clock, register, profile, start, claim, lose, me } = await learner();
  expect(profile.adViewsLeft).toBe(2);
  expect(await start()).toBe('409 heartsFull');
  await lose(5);
  const tickets = [await start(), await start(), await start()] as const;
  expect(tickets[0]).toMatchObject({ seconds: 15, hearts: 2 });
  clock.now += 14_999;
  expect(await claim(tickets[0])).toBe('409 tooEarly');
  clock.now += 1;
  const stranger = await register({ phone: '+998901234568' });
  expect(await claim(tickets[0], stranger.token)).toBe('404 notFound');

  expect(await claim(tickets[0])).toEqual({ hearts: 2 });
  expect(await claim(tickets[0])).toEqual({ hearts: 2 });
  const { state, profile: afterOne } = await me();
  expect(state).toMatchObject({ hearts: 2, stats: { adsWatched: 1 } } as Partial<GameState>);
  expect(afterOne.adViewsLeft).toBe(1);

  expect(await claim(tickets[1])).toEqual({ hearts: 2 });
  expect(await claim(tickets[2])).toBe('429 adLimit');
  expect(await start()).toBe('429 adLimit');
  // It is 18:00 in Tashkent: six hours later a new day begins.
  clock.now += 6 * 3_600_000;
  expect((await me()).profile.adViewsLeft).toBe(2);
});

test('what is left of the day may be less than a film brings', async () => {
  const { clock, start, claim, lose, me } = await learner({ rewardedDailyHearts: 3 });
  await lose(5);
  const [first, second] = [await start(), await start()];
  clock.now += 15_000;
  await claim(first);
  expect((await start()).hearts).toBe(1);
  expect(await claim(second)).toEqual({ hearts: 1 });
  expect((await me()).state.hearts).toBe(3);
});

test('children have hearts without films, and an administrator can end them', async () => {
  const child = await learner({}, { birthDate: '2017-03-14', guardian: true });
  expect(await child.start()).toBe('409 unlimited');
  for (const off of [{ adsEnabled: false }, { rewardedEnabled: false }]) {
    const { start, lose } = await learner(off);
    await lose(1);
    expect(await start()).toBe('403 adsDisabled');
  }
});
