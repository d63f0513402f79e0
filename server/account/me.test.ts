import { expect, test } from 'vitest';
import type { Profile } from '../../app/core/engine/account/profile';
import { openServer } from '../data/server';
import { addUser } from '../data/users';
import { anna, passwordCost, type SignedIn, testFolder, testServer } from '../test-server';
import { hashPassword } from './passwords';

const { phone, password } = anna;

test('a user changes five fields of the profile and no others', async () => {
  const { call, register } = testServer();
  const { token, profile } = await register();
  const change = (body: object) => call<{ profile: Profile }>('PATCH', '/api/me', body, token);
  const mine = { name: 'Anna K.', goal: 50, course: 'web', courses: ['web', 'git'], locale: 'uz' };
  const others = { role: 'admin', phone: '+998900000000', birthDate: '1990-01-01', school: {} };
  expect((await change({ ...mine, ...others })).profile).toEqual({ ...profile, ...mine });
  // From a device that hasn't heard of the other courses yet.
  const elsewhere = await change({ course: 'python', courses: ['python', 'web'] });
  expect(elsewhere.profile.courses).toEqual(['python', 'web', 'git']);
  expect(await change({ goal: 1000 })).toBe('400 badRequest');
  expect(await change({ course: 'magic' })).toBe('400 badRequest');
});

test('a new password ends the other sessions', async () => {
  const { call, register } = testServer();
  const here = (await register()).token;
  const login = { login: phone, password };
  const there = (await call<SignedIn>('POST', '/api/auth/login', login)).token;
  const change = (old: string, next: string) =>
    call('POST', '/api/me/password', { old, password: next }, here);
  expect(await change('wrong', 'changed1')).toBe('401 wrongCredentials');
  expect(await change(password, 'short')).toBe('400 shortPassword');
  expect(await change(password, 'changed1')).toBeUndefined();
  // Again, because the answer was lost.
  expect(await change(password, 'changed1')).toBeUndefined();
  expect(await change(password, 'changed2')).toBe('401 wrongCredentials');
  expect(await call('GET', '/api/me', undefined, there)).toBe('401 unauthorized');
  expect(await call('GET', '/api/me', undefined, here)).toHaveProperty('profile');
});

test('a pupil goes by the class without a birth date, gives it once and is deleted by the school', async () => {
  const data = testFolder();
  const server = openServer({ data }, { passwordCost });
  server.db.run("INSERT INTO schools (id, name) VALUES ('s1', 'School 21')");
  server.db.run("INSERT INTO classes (id, schoolId, name) VALUES ('c1', 's1', '5 B')");
  const pupil = { name: 'Timur', login: 'timur', schoolId: 's1', classId: 'c1' } as const;
  const hash = await hashPassword(server, password);
  addUser(server, { ...pupil, locale: 'uz', password: hash });
  await server.db.close();

  const { call } = testServer({ data });
  const logIn = (login: string) => call<SignedIn>('POST', '/api/auth/login', { login, password });
  const { token, profile } = await logIn('Timur');
  // On a Russian keyboard.
  expect(await logIn('Тимур')).toHaveProperty('profile.id', profile.id);
  const school = { name: 'School 21', className: '5 B' };
  expect(profile).toMatchObject({ school, needsBirthDate: false, ageGroup: 'teens' });
  expect(await call('DELETE', '/api/me', { password }, token)).toBe('403 forbidden');

  const tell = (birthDate: string, guardian?: boolean) =>
    call('POST', '/api/me/birthdate', { birthDate, guardian }, token);
  expect(await tell('2015-01-01')).toBe('400 guardianRequired');
  const told = await tell('2015-01-01', true);
  expect(told).toMatchObject({ groupChanged: true, profile: { ageGroup: 'kids' } });
  // Again, because the answer was lost.
  expect(await tell('2015-01-01', true)).toHaveProperty('profile');
  expect(await tell('2001-01-01')).toBe('409 birthLocked');
  // What the guardian has agreed to is known, so a new version of it is to be accepted.
  const later = testServer({ data, legalVersions: { parents: 2 } });
  const me = await later.call<SignedIn>('GET', '/api/me', undefined, token);
  expect(me.profile.consents).toEqual(['parents']);
});

test('a new version of an accepted document is to be accepted again', async () => {
  const data = testFolder();
  const { token, profile } = await testServer({ data }).register();
  expect(profile.consents).toEqual([]);
  const { call } = testServer({ data, legalVersions: { terms: 2, authors: 2 } });
  const me = await call<SignedIn>('GET', '/api/me', undefined, token);
  expect(me.profile.consents).toEqual(['terms']);
  const accepted = await call('POST', '/api/me/consents', { docs: ['terms'] }, token);
  expect(accepted).toEqual({ profile: { ...profile, consents: [] } });
});

test('a deleted account leaves nothing behind and frees its number', async () => {
  const { call, register } = testServer();
  const { token, profile } = await register();
  const remove = (typed: string) => call('DELETE', '/api/me', { password: typed }, token);
  expect(await remove('wrong')).toBe('401 wrongCredentials');
  expect(await remove(password)).toBeUndefined();
  expect(await call('GET', '/api/me', undefined, token)).toBe('401 unauthorized');
  expect((await register()).profile.id).not.toBe(profile.id);
});

test('a parent sees how the child is doing for as long as the link lives', async () => {
  const { app, call, register } = testServer({ site: 'https://learn.example/' });
  const { token } = await register({ name: 'Kim <b>Anna</b>' });
  const link = (method: 'GET' | 'POST' | 'DELETE') =>
    call<{ url: string | null }>(method, '/api/me/parent-link', undefined, token);
  expect(await link('GET')).toEqual({ url: null });
  const first = (await link('POST')).url as string;
  expect(first).toMatch(/^https:\/\/learn\.example\/parent\/[\w-]{43}$/);
  const open = async (url: string) => app.inject(new URL(url).pathname);
  const page = await open(first);
  expect(page.body).toContain('>&#60;b&#62;Anna&#60;');
  expect(page.headers).toMatchObject({
    'x-robots-tag': 'noindex',
    'referrer-policy': 'no-referrer',
  });
  const second = (await link('POST')).url as string;
  expect((await open(first)).statusCode).toBe(404);
  expect((await open(second)).statusCode).toBe(200);
  expect(await link('DELETE')).toEqual({ url: null });
  expect((await open(second)).statusCode).toBe(404);

  await call('PATCH', '/api/me', { locale: 'uz' }, token);
  const uzbek = (await link('POST')).url as string;
  await link('DELETE');
  expect((await open(uzbek)).body).toContain('Bu havola endi ishlamaydi');
});
