import { expect, test } from 'vitest';
import type { ServerConfig } from '../../app/core/engine/server-config';
import { anna, monday, type SignedIn, testServer } from '../test-server';
import { signedByTelegram, telegramBot } from './test-telegram';

const signed = (changed: object = {}) => signedByTelegram({ auth_date: monday / 1000, ...changed });

const { phone: _phone, password: _password, ...person } = { ...anna, name: 'Дильноза' };

function start(settings = {}) {
  const all = testServer({ telegramBot, ...settings });
  const post = <T = SignedIn>(path: string, body: object, token = '') =>
    all.call<T>('POST', path, body, token);
  return { ...all, post };
}

test('a new person joins by Telegram, once, comes back and can delete the account', async () => {
  const { call, post } = start();
  const { auth } = await call<ServerConfig>('GET', '/api/config');
  expect(auth?.telegram).toEqual({ botId: '7654321' });

  const data = signed();
  expect(await post('/api/auth/telegram', { data })).toEqual({
    signup: true,
    name: 'Дильноза Рахимова',
  });
  const join = () => post('/api/auth/telegram/register', { data, ...person });
  const first = await join();
  expect(first.profile).toMatchObject({ name: 'Дильноза', phone: null, telegram: '@dilnoza' });
  expect((await join()).profile.id).toBe(first.profile.id);
  const again = await post('/api/auth/telegram', { data });
  expect(again.profile.id).toBe(first.profile.id);

  expect(await call('DELETE', '/api/me/telegram', undefined, again.token)).toBe('409 telegramOnly');
  expect(await call('DELETE', '/api/me', {}, again.token)).toBeUndefined();
  expect(await post('/api/auth/telegram', { data })).toMatchObject({ signup: true });
});

test('an account takes one Telegram account, and each belongs to one person', async () => {
  const { call, post, register } = start();
  const { token } = await register();
  const { token: other } = await register({ phone: '+998901234568' });
  const data = signed();
  expect(await post('/api/me/telegram', { data }, token)).toEqual({ telegram: '@dilnoza' });
  expect(await post('/api/me/telegram', { data }, other)).toBe('409 telegramTaken');
  expect((await post('/api/auth/telegram', { data })).profile.phone).toBe(anna.phone);
  // Without its password nobody deletes an account that has one.
  expect(await call('DELETE', '/api/me', {}, token)).toBe('401 wrongCredentials');

  await call('DELETE', '/api/me/telegram', undefined, token);
  expect(await post('/api/me/telegram', { data }, other)).toEqual({ telegram: '@dilnoza' });
});

test('only what Telegram has signed in the last half hour counts', async () => {
  const { post, clock } = start();
  const enter = (data: object) => post('/api/auth/telegram', { data });
  expect(await enter({ ...signed(), username: 'dilnozа' })).toBe('400 badRequest');
  expect(await enter({ ...signed(), is_admin: true })).toBe('400 badRequest');
  // A line break in a name, which Telegram has signed with the rest, must not become another id.
  const named = signed({ first_name: 'A\nid=11', id: 22 });
  expect(await enter({ ...named, first_name: 'A', id: '11\nid=22' })).toBe('400 badRequest');
  const { hash: _hash, ...unsigned } = signed();
  expect(await enter(unsigned)).toBe('400 badRequest');
  expect(await enter(signed({ auth_date: 'soon' }))).toBe('400 telegramExpired');
  const data = signed();
  clock.now += 30 * 60_000;
  expect(await enter(data)).toMatchObject({ signup: true });
  clock.now += 60_000;
  expect(await enter(data)).toBe('400 telegramExpired');
  expect(await post('/api/auth/telegram/register', { data, ...person })).toBe(
    '400 telegramExpired',
  );
});

test('a whole school behind one address can come by Telegram, but nobody without end', async () => {
  // With a twentieth of all limits, a Telegram account has 3 tries.
  const { post } = start({ triesFactor: 0.05 });
  const enter = (id: number) => post('/api/auth/telegram', { data: signed({ id }) });
  // What a stranger at the same address makes up holds up nobody.
  const forged = { data: { ...signed(), id: 1 } };
  for (let n = 0; n < 20; n++) {
    expect(await post('/api/auth/telegram', forged)).toBe('400 badRequest');
  }
  for (let id = 1; id < 20; id++) expect(await enter(id)).toMatchObject({ signup: true });
  const answers = [await enter(1), await enter(1), await enter(1)];
  expect(answers).toEqual([{ signup: true, name: expect.any(String) }, answers[0], '429 tooMany']);
});

test('without a bot nobody is let in', async () => {
  const { call } = testServer();
  expect(await call('POST', '/api/auth/telegram', { data: signed() })).toBe('400 badRequest');
});
