import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { AdminSchool } from '../../app/core/engine/admin-panel';
import { testAdmin } from './test-admin';

interface Issued {
  teacher: { id: string; login: string };
  password: string;
}

const picture = readFileSync(new URL('../../scripts/seed/varaq.webp', import.meta.url));
const dataUrl = (bytes: Uint8Array) =>
  `data:image/webp;base64,${Buffer.from(bytes).toString('base64')}`;

async function withSchool() {
  const test = await testAdmin();
  const { admin } = test;
  const schools = async () => (await admin<{ items: AdminSchool[] }>('GET', 'schools')).items;
  // The first answer was lost.
  for (let i = 0; i < 2; i++) {
    await admin('POST', 'schools', { name: '  Школа   №5 ', request: 'new-school' });
  }
  const [{ id } = { id: '' }] = await schools();
  let requests = 0;
  const addStaff = (given: object) =>
    admin<Issued>('POST', 'teachers', {
      request: `request-${requests++}`,
      schoolId: id,
      name: 'Мадина Азизова',
      login: 'madina',
      role: 'owner',
      ...given,
    });
  return { ...test, id, schools, addStaff };
}

test('a school gets its owner, who signs in with the shown password and sees it', async () => {
  const { id, call, schools, addStaff, rows } = await withSchool();
  const { teacher, password } = await addStaff({});
  expect(password).toMatch(/^[1-9]\d{7}$/);
  const body = { login: 'Madina', password, kind: 'school' };
  const { token } = await call<{ token: string }>('POST', '/api/auth/login', body);
  expect(await call('GET', '/api/teacher/school', undefined, token)).toMatchObject({
    school: { name: 'Школа №5' },
  });
  expect(await schools()).toMatchObject([
    {
      classes: 0,
      students: 0,
      teachers: [{ id: teacher.id, login: 'madina', role: 'owner', blocked: false }],
    },
  ]);
  expect(rows('SELECT action, targetId FROM staffLog')).toEqual([
    { action: 'school.create', targetId: id },
    { action: 'owner.create', targetId: teacher.id },
  ]);
});

test('staff may get a password of their own; logins, numbers and passwords are checked', async () => {
  const { addStaff, call } = await withSchool();
  const phone = '90 123 45 67';
  const given = { request: 'the-same-request', password: 'мой пароль', phone };
  const { teacher, password } = await addStaff(given);
  expect(password).toBe('мой пароль');
  expect((await addStaff(given)).teacher).toEqual(teacher);
  const body = { login: phone, password, kind: 'school' };
  expect(await call('POST', '/api/auth/login', body)).toMatchObject({ profile: { role: 'owner' } });

  expect(await addStaff({})).toBe('409 loginTaken');
  expect(await addStaff({ login: 'other', phone })).toBe('409 phoneTaken');
  expect(await addStaff({ login: 'other', password: '12345' })).toBe('400 shortPassword');
  expect(await addStaff({ login: 'мадина' })).toBe('400 badLogin');
  expect(await addStaff({ login: 'other', schoolId: 'school0' })).toBe('404 notFound');
  expect(await addStaff({ login: 'other', role: 'admin' })).toBe('400 badRequest');
});

test('the card of a school keeps its logo as a picture of its own', async () => {
  const { admin, app, id, schools } = await withSchool();
  const change = (changes: object) => admin('PATCH', `schools/${id}`, changes);
  const card = { kind: 'center', contact: 'Директор', listed: true, city: 'Ташкент' };
  await change({ ...card, website: 'https://school.example', logo: dataUrl(picture) });
  const [saved] = await schools();
  expect(saved).toMatchObject({ ...card, website: 'https://school.example' });
  const shown = await app.inject(new URL(saved!.logo!).pathname);
  expect(shown.rawPayload.equals(picture)).toBe(true);

  // When the form is saved again, it sends the address of the stored picture.
  await change({ logo: saved!.logo, website: '' });
  expect((await schools())[0]).toMatchObject({ logo: saved!.logo });
  await change({ logo: null });
  // A form that was opened before still sends the deleted picture. All the rest of it can be saved.
  expect(await change({ logo: saved!.logo, city: 'Бухара' })).toBeUndefined();
  expect((await schools())[0]).toMatchObject({ city: 'Бухара' });
  expect((await schools())[0]).not.toHaveProperty('logo');

  const long = (bytes: number) => dataUrl(Buffer.concat([picture, Buffer.alloc(bytes)], bytes));
  expect(await change({ logo: long(200_000) })).toBeUndefined();
  for (const logo of [long(200_001), dataUrl(Buffer.from('<svg/>')), 'https://a.example/b.png']) {
    expect(await change({ logo })).toBe('400 badRequest');
  }
  for (const website of ['https://', 'http://school.example', 'https://a b', 'javascript:1']) {
    expect(await change({ website })).toBe('400 badRequest');
  }
  expect(await change({ name: ' ' })).toBe('400 badRequest');
  expect(await admin('PATCH', 'schools/school0', { listed: true })).toBe('404 notFound');
});
