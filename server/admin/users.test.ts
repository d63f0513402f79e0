import { gunzipSync } from 'node:zlib';
import { expect, test } from 'vitest';
import type { AdminUserDetail, AdminUserRow } from '../../app/core/engine/admin-panel';
import { addOrder } from '../billing/orders';
import { addUser, findUser } from '../data/users';
import type { SignedIn } from '../test-server';
import { adminRoutes } from './routes';
import { testAdmin } from './test-admin';

interface List {
  items: AdminUserRow[];
  total: number;
}

test('nobody but administrators gets anything, or changes anything', async () => {
  const { call, people, dump } = await testAdmin();
  const before = dump();
  for (const { method, path } of adminRoutes) {
    const address = path.replace(':id', people.student.id);
    for (const who of ['student', 'teacher', 'owner'] as const) {
      const answer = await call(method, address, {}, people[who].token);
      expect(`${who} ${method} ${path}: ${answer}`).toContain(': 403 forbidden');
    }
    expect(await call(method, address, {})).toBe('401 unauthorized');
  }
  expect(dump()).toBe(before);
});

test('people are found by name, login and number, by role and by age', async () => {
  const { admin } = await testAdmin((server) => {
    const add = (name: string, given: object) => addUser(server, { name, locale: 'ru', ...given });
    add('Анна Каримова', { phone: '+998901234567', birthDate: '2014-03-02' });
    add('Анна Ёлкина', { login: 'shkola.7.a.01', birthDate: '2014-03-03' });
    add('Bobur', { phone: '+998931112233', birthDate: '2008-03-02' });
  });
  const found = async (query: string) =>
    (await admin<List>('GET', `users?${query}`)).items.map(({ name }) => name).sort();
  expect(await found(`q=${encodeURIComponent('анна')}`)).toEqual(['Анна Ёлкина', 'Анна Каримова']);
  expect(await found(`q=${encodeURIComponent('елкина а')}`)).toEqual(['Анна Ёлкина']);
  expect(await found('q=90 123')).toEqual(['Анна Каримова']);
  expect(await found('q=(90) 123-45-67')).toEqual(['Анна Каримова']);
  expect(await found('q=SHKOLA.7')).toEqual(['Анна Ёлкина']);
  expect(await found(`q=${encodeURIComponent('бобур')}`)).toEqual(['Bobur']);
  expect(await found('q=%25')).toEqual([]);
  expect(await found('q=-')).toEqual([]);
  // On 2 March 2026 somebody turns 12, somebody turns 18, and somebody is 11 for a last day.
  expect(await found('group=teens')).toEqual(['Анна Каримова']);
  expect(await found('group=kids')).toEqual(['Анна Ёлкина']);
  expect(await found('group=adults&role=student&q=b')).toEqual(['Bobur']);
  expect(await found('group=none&role=owner')).toEqual(['Имя owner']);
  expect((await admin<List>('GET', 'users?page=1')).total).toBe(8);
  expect((await admin<List>('GET', 'users?page=1')).items).toEqual([]);
});

test('a file gets everybody who was found, not just the first page', async () => {
  const { admin, app, people } = await testAdmin((server, clock) => {
    for (let n = 0; n < 450; n++) {
      clock.now += 1000;
      addUser(server, { name: `Ученик ${n}`, locale: 'ru' });
    }
  });
  const query = `users?q=${encodeURIComponent('ученик')}`;
  const pages = await Promise.all([0, 1, 2].map((n) => admin<List>('GET', `${query}&page=${n}`)));
  expect(pages.map(({ items }) => items.length)).toEqual([200, 200, 50]);
  const all = { items: pages.flatMap(({ items }) => items), total: 450 };
  expect(await admin('GET', `${query}&all=true`)).toEqual(all);

  const { headers, rawPayload } = await app.inject({
    url: `/api/admin/${query}&all=true`,
    headers: { authorization: `Bearer ${people.admin.token}`, 'accept-encoding': 'gzip' },
  });
  expect(headers['content-encoding']).toBe('gzip');
  expect(JSON.parse(gunzipSync(rawPayload).toString())).toEqual(all);
});

test('administrators can neither shut themselves out nor delete one another', async () => {
  const { admin, people, rows } = await testAdmin();
  const [own, second] = [`users/${people.admin.id}`, `users/${people.second.id}`];
  for (const change of [{ role: 'teacher' }, { blocked: true }]) {
    expect(await admin('PATCH', own, change)).toBe('403 forbidden');
  }
  expect(await admin('DELETE', own)).toBe('403 forbidden');
  expect(await admin('DELETE', second)).toBe('403 forbidden');
  expect(rows('SELECT * FROM staffLog')).toEqual([]);
  expect(await admin('PATCH', second, { role: 'teacher', blocked: true })).toBe('400 badRequest');
  expect(await admin('PATCH', second, { xp: 5 })).toBe('400 badRequest');
  expect(await admin('PATCH', second, { blocked: true })).toMatchObject({
    user: { blocked: true },
  });
});

test('coins are granted once, also when the answer was lost', async () => {
  const { admin, call, people, rows } = await testAdmin();
  const { id, token } = people.student;
  const grant = (grantCoins: number, request: string) =>
    admin('PATCH', `users/${id}`, { grantCoins, request });
  const { state } = await call<SignedIn>('POST', '/api/sync', { events: [] }, token);
  await grant(500, 'request-1');
  await grant(500, 'request-1');
  const after = await call<SignedIn>('POST', '/api/sync', { events: [] }, token);
  expect(after.state.coins - state.coins).toBe(500);
  expect(rows('SELECT actorId, action, detail FROM staffLog')).toEqual([
    { actorId: people.admin.id, action: 'user.update', detail: '{"grantCoins":500}' },
  ]);
  for (const coins of [0, 1.5, 100_001]) {
    expect(await grant(coins, 'request-2')).toBe('400 badRequest');
  }
});

test('an account is blocked, gets a birth date and a new password', async () => {
  const { admin, call, clock, people, register } = await testAdmin();
  const { token, profile } = await register();
  const path = `users/${profile.id}`;
  const signIn = (password: string) =>
    call('POST', '/api/auth/login', { login: profile.phone, password, kind: 'school' });

  await admin('PATCH', path, { blocked: true });
  expect(await call('GET', '/api/me', undefined, token)).toBe('401 unauthorized');
  expect(await signIn('secret1')).toBe('403 blocked');
  await admin('PATCH', path, { blocked: false });

  const { password } = await admin<{ password: string }>('POST', `${path}/password`);
  expect(password).toMatch(/^[1-9]\d{7}$/);
  expect(await signIn('secret1')).toBe('401 wrongCredentials');
  expect(await signIn(password)).toMatchObject({ profile: { id: profile.id } });

  // Their own new password doesn't shut administrators out.
  await admin('POST', `users/${people.admin.id}/password`);

  for (const birthDate of ['2021-03-04', '1925-01-01', '2014-02-30', 'soon']) {
    expect(await admin('PATCH', path, { birthDate })).toBe('400 badBirthDate');
  }
  clock.now += 1000;
  await admin('PATCH', path, { birthDate: '2014-02-28' });
  const card = await admin<AdminUserDetail>('GET', path);
  expect(card.user).toMatchObject({ birthDate: '2014-02-28', group: 'teens', sessions: 1 });
  expect(card.consents).toHaveLength(3);
  expect(card.log.map(({ actor, action }) => `${actor} ${action}`)).toEqual([
    'Имя admin user.update',
    'Имя admin user.password',
    'Имя admin user.update',
    'Имя admin user.update',
  ]);
});

test('whoever becomes a teacher is no longer shown to their parents', async () => {
  const { admin, app, call, people } = await testAdmin();
  const { id, token } = people.student;
  const { url } = await call<{ url: string }>('POST', '/api/me/parent-link', undefined, token);
  const open = async () => (await app.inject(new URL(url).pathname)).statusCode;
  expect(await open()).toBe(200);
  await admin('PATCH', `users/${id}`, { role: 'teacher' });
  expect(await call('DELETE', '/api/me/parent-link', undefined, token)).toBe('403 forbidden');
  expect(await open()).toBe(404);
});

test('a deleted account leaves its order, and neither its name nor its number', async () => {
  const person = { name: 'Зульфия Отабекова', phone: '+998907654321', locale: 'ru' as const };
  const { admin, rows, dump } = await testAdmin((server) => {
    const { id } = addUser(server, person);
    const bought = { product: 'coins:s', coins: 300, amount: 9900, platform: 'web' };
    addOrder(server, { ...bought, userId: id, provider: 'click' });
    server.db.run(
      `INSERT INTO leads (id, createdAt, kind, name, phone) VALUES ('l1', 1, 'partner', ?, ?)`,
      person.name,
      person.phone,
    );
    server.db.run(
      `INSERT INTO codes (phone, purpose, hash, sentAt) VALUES (?, 'reset', '', 1)`,
      person.phone,
    );
    expect(findUser(server, 'phone', person.phone)).toBeDefined();
  });
  const { items } = await admin<List>('GET', 'users?q=90 765 43 21');
  await admin('PATCH', `users/${items[0]!.id}`, { birthDate: '2001-04-12' });
  expect(await admin('DELETE', `users/${items[0]!.id}`)).toBeUndefined();
  expect(dump()).not.toMatch(/Зульфия|зульфия|7654321|2001-04-12/);
  expect(rows('SELECT userId, amount FROM orders')).toEqual([{ userId: null, amount: 9900 }]);
  expect(rows('SELECT * FROM deletedAccounts')).toHaveLength(1);
  expect(await admin('DELETE', `users/${items[0]!.id}`)).toBe('404 notFound');
});
