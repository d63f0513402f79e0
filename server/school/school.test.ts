import { join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import type { UiLocale } from '../../app/core/engine/account/profile';
import { dayMs } from '../../app/core/engine/days';
import type { NewStudent } from '../../app/core/engine/school-cabinet';
import { startSession } from '../account/sessions';
import { databaseFile } from '../data/database';
import { openServer } from '../data/server';
import { Sqlite } from '../data/sqlite';
import { addUser, changeUser, findUser, type NewUser } from '../data/users';
import type { Route } from '../route';
import type { Settings } from '../settings';
import { monday, type SignedIn, testFolder, testServer } from '../test-server';

interface Issued {
  created: { id: string; name: string; login: string; password: string }[];
}

/**
 * Two schools, A and B, each with an owner, `ownerA`, and two teachers, `teacherA1`, who have a class
 * with a pupil each, `classA1` and `pupilA1`. `pupilA` is in no class, and `promoted` was in the
 * first one until they became an administrator.
 */
async function twoSchools(settings: Partial<Settings> = {}) {
  const data = testFolder();
  const before = openServer({ data }, { now: () => monday });
  const tokens: Record<string, string> = {};
  const ids: Record<string, string> = { unknown: 'u0000000000000000' };
  const add = (name: string, given: Partial<NewUser>) => {
    ids[name] = addUser(before, { name: `Имя ${name}`, locale: 'ru', ...given }).id;
    const way = { device: undefined, network: 'here' };
    if (given.role) tokens[name] = startSession(before, ids[name], way);
  };
  add('admin', { role: 'admin' });
  for (const [school, name] of [
    ['A', 'Школа №5'],
    ['B', 'Школа №12'],
  ] as const) {
    const schoolId = `school${school}`;
    before.db.run('INSERT INTO schools (id, name) VALUES (?, ?)', schoolId, name);
    add(`owner${school}`, { role: 'owner', schoolId });
    add(`pupil${school}`, { schoolId });
    for (const n of [1, 2]) {
      const classId = `class${school}${n}`;
      ids[classId] = classId;
      add(`teacher${school}${n}`, { role: 'teacher', schoolId });
      before.db.run(
        "INSERT INTO classes (id, schoolId, teacherId, name) VALUES (?, ?, ?, '7-А')",
        classId,
        schoolId,
        ids[`teacher${school}${n}`],
      );
      add(`pupil${school}${n}`, { schoolId, classId });
    }
  }
  add('promoted', { schoolId: 'schoolA', classId: 'classA1' });
  changeUser(before, findUser(before, 'id', ids.promoted!)!, { role: 'admin' });
  await before.db.close();

  const { app, call, clock } = testServer({ data, ...settings });
  const sqlite = new Sqlite(join(data, databaseFile));
  onTestFinished(() => void sqlite.close());
  const rows = (sql: string, ...values: unknown[]) => sqlite.prepare(sql).all(...values);
  const as =
    (who: string) =>
    <T>(method: Route['method'], path: string, body?: object) =>
      call<T>(method, `/api/teacher/${path}`, body, tokens[who]);
  let requests = 0;
  const addPupils = (who: string, classId: string, students: NewStudent[], given: object = {}) =>
    as(who)<Issued>('POST', `classes/${classId}/students`, {
      request: `request-${requests++}`,
      prefix: 'shkola.7.a',
      students,
      ...given,
    });
  const signIn = (login: string, password: string, locale?: UiLocale) =>
    call<SignedIn>('POST', '/api/auth/login', { login, password, kind: 'school', locale });
  return { app, data, ids, rows, call, as, clock, addPupils, signIn };
}

const names = (...given: string[]) => given.map((name) => ({ name }));

test('nobody sees or changes a class, a pupil or a teacher that isn’t theirs', async () => {
  const { ids, rows, as } = await twoSchools();
  const people = 'SELECT id, role, name, password, schoolId, classId, blocked FROM users';
  const others = ['classes', 'staffLog', 'issuedAccounts'].map((table) => `SELECT * FROM ${table}`);
  const stored = () => [people, ...others].map((sql) => rows(sql));
  const before = stored();
  const strange = {
    teacherA1: {
      classes: ['classA2', 'classB1', 'classB2'],
      pupils: ['pupilA', 'pupilA2', 'pupilB', 'pupilB1', 'teacherA2', 'ownerA', 'promoted'],
      teachers: ['teacherA1', 'teacherA2', 'teacherB1', 'ownerA', 'pupilA1'],
    },
    ownerA: {
      classes: ['classB1', 'classB2'],
      pupils: ['pupilB', 'pupilB1', 'pupilB2', 'teacherA1', 'ownerA', 'admin'],
      teachers: ['teacherB1', 'teacherB2', 'ownerB', 'ownerA', 'admin', 'pupilA1'],
    },
    admin: {
      classes: [],
      pupils: ['teacherA1', 'ownerA', 'admin'],
      teachers: ['ownerA', 'admin', 'pupilA1'],
    },
  };
  const newPupils = { request: 'stranger', prefix: 'a', students: names('Анна Ким') };
  const newClass = { name: '8-Б', ageGroup: 'teens' };
  for (const [who, { classes, pupils, teachers }] of Object.entries(strange)) {
    const refuses = async (method: Route['method'], path: string, body?: object) => {
      const answer = await as(who)(method, path, body);
      expect(answer, `${who}: ${method} ${path}`).toMatch(/^(404 notFound|403 forbidden)$/);
    };
    for (const name of [...classes, 'unknown']) {
      const one = `classes/${ids[name]}`;
      await refuses('GET', one);
      await refuses('PATCH', one, { name: 'Моё' });
      await refuses('DELETE', one);
      await refuses('POST', `${one}/students`, newPupils);
      await refuses('DELETE', `${one}/students/${ids.pupilA1}`);
      await refuses('POST', `students/${ids.pupilA1}/move`, { classId: ids[name] });
    }
    for (const name of [...pupils, 'unknown']) {
      const one = `students/${ids[name]}`;
      await refuses('GET', one);
      await refuses('PATCH', one, { name: 'Моё имя' });
      await refuses('POST', `${one}/password`);
      await refuses('POST', `${one}/move`, { classId: 'classA1' });
      await refuses('DELETE', `classes/classA1/${one}`);
    }
    for (const name of [...teachers, 'unknown']) {
      const one = `teachers/${ids[name]}`;
      await refuses('POST', `${one}/password`);
      await refuses('PATCH', one, { blocked: true });
    }
    await refuses('POST', 'classes', { ...newClass, teacherId: ids.teacherB1 });
    await refuses('POST', 'classes', { ...newClass, teacherId: ids.pupilA1 });
  }
  expect(await as('teacherA1')('GET', 'school')).toBe('403 forbidden');
  const found = (who: string) => as(who)<{ students: { name: string }[] }>('GET', 'search?q=pupil');
  expect((await found('teacherA1')).students.map(({ name }) => name)).toEqual(['Имя pupilA1']);
  expect((await found('ownerA')).students).toHaveLength(3);
  expect(stored()).toEqual(before);
});

test('a pupil speaks the language of the page of the first sign-in, and keeps it', async () => {
  const { addPupils, signIn, call } = await twoSchools();
  const { created } = await addPupils('teacherA1', 'classA1', names('Aziza Karimova', 'Anna Kim'));
  const [aziza, anna] = created;
  const speaks = async ({ login, password }: (typeof created)[0], locale?: UiLocale) =>
    (await signIn(login, password, locale)).profile.locale;
  // An older page, which doesn't tell its language.
  await speaks(aziza!);
  expect(await speaks(aziza!, 'uz')).toBe('uz');
  expect(await speaks(aziza!, 'en')).toBe('uz');
  const { token } = await signIn(anna!.login, anna!.password);
  await call('PATCH', '/api/me', { locale: 'en' }, token);
  expect(await speaks(anna!, 'uz')).toBe('en');
});

test('a list of names becomes accounts that sign in, numbered over all schools', async () => {
  const { ids, rows, call, as, addPupils, signIn } = await twoSchools();
  const list = names(
    ...Array.from({ length: 60 }, (_, i) => `Ученик\t Номер ${'я'.repeat(i + 1)}`),
  );
  const { created } = await addPupils('teacherA1', 'classA1', list);
  const logins = created.map(({ login }) => login);
  expect([logins[0], logins[59], new Set(logins).size]).toEqual([
    ...['shkola.7.a.01', 'shkola.7.a.60'],
    60,
  ]);
  for (const { password } of created) expect(password).toMatch(/^[1-9]\d{7}$/);
  expect(created[0]!.name).toBe('Ученик Номер я');

  const [next] = (await addPupils('teacherB1', 'classB1', names('Анна Ким'))).created;
  expect(next!.login).toBe('shkola.7.a.61');
  const { token } = await signIn(next!.login, next!.password);
  expect(await call('GET', '/api/me', undefined, token)).toMatchObject({
    profile: { needsBirthDate: false, ageGroup: 'teens', school: { className: '7-А' } },
  });

  const card = `students/${next!.id}`;
  const { password } = await as('ownerB')<{ password: string }>('POST', `${card}/password`);
  expect(await call('GET', '/api/me', undefined, token)).toBe('401 unauthorized');
  expect(await signIn(next!.login, next!.password)).toBe('401 wrongCredentials');
  expect(await signIn(next!.login, password)).toMatchObject({ profile: { name: 'Анна Ким' } });

  await as('teacherB1')('DELETE', `classes/classB1/${card}`);
  expect(await as('teacherB1')('GET', card)).toBe('404 notFound');
  expect(await as('ownerB')('GET', 'search?q=kim+анна')).toEqual({
    students: [{ id: next!.id, name: 'Анна Ким', className: null, login: next!.login }],
  });
  await as('ownerB')('POST', `${card}/move`, { classId: 'classB2' });
  expect(await as('teacherB2')('GET', card)).toMatchObject({ student: { className: '7-А' } });

  expect(rows('SELECT actorId, action, targetType, targetId, detail, ip FROM staffLog')).toEqual(
    [
      ['teacherA1', 'student.create', 'class', 'classA1', { students: 60, isRepeated: false }],
      ['teacherB1', 'student.create', 'class', 'classB1', { students: 1, isRepeated: false }],
      ['ownerB', 'student.password', 'user', next!.id, {}],
      ['teacherB1', 'student.remove', 'user', next!.id, { class: 'classB1' }],
      ['ownerB', 'student.move', 'user', next!.id, { from: null, to: 'classB2' }],
    ].map(([who, action, targetType, targetId, detail]) => ({
      ...{ actorId: ids[who as string], action, targetType, targetId },
      ...{ detail: JSON.stringify(detail), ip: '127.0.0.1' },
    })),
  );
});

test('a short surname is found in a school where it is a part of many names', async () => {
  const { as, addPupils } = await twoSchools();
  const others = Array.from({ length: 20 }, (_, i) => `Алиев Али ${i}`);
  await addPupils('teacherA1', 'classA1', names(...others, 'Li Anna', 'Тимур Ли', 'Ли Анна'));
  const { students } = await as('ownerA')<{ students: { name: string }[] }>('GET', 'search?q=ЛИ');
  const found = students.slice(0, 3).map(({ name }) => name);
  expect(found).toEqual(['Ли Анна', 'Тимур Ли', 'Li Anna']);
});

test('a request that is sent again gives the same accounts, and the latest passwords open them', async () => {
  const { rows, clock, addPupils, signIn, as } = await twoSchools();
  const pupils = () => rows("SELECT id FROM users WHERE classId = 'classA1'").length - 1;
  const send = (who = 'teacherA1') =>
    addPupils(who, 'classA1', names('Анна Ким', 'Тимур Ли'), { request: 'one-and-only' });
  const lost = send();
  expect(await send()).toEqual(await lost);
  const { created } = await send();
  expect(created.map(({ id }) => id)).toEqual((await lost).created.map(({ id }) => id));
  expect(pupils()).toBe(2);
  for (const { login, password } of created) {
    expect(await signIn(login, password)).toMatchObject({ profile: { login } });
  }
  // A pupil who has moved to somebody else's class keeps the password.
  await as('ownerA')('POST', `students/${created[0]!.id}/move`, { classId: 'classA2' });
  expect((await send()).created.map(({ name }) => name)).toEqual(['Тимур Ли']);
  await send('ownerA');
  expect(pupils()).toBe(3);
  clock.now += 7 * dayMs;
  await send();
  expect(pupils()).toBe(5);
  // A pupil who is in another class by now has one account still, one in no class is added anew.
  const addOne = () => addPupils('ownerA', 'classA2', names('Ян Цой'), { request: 'only-one' });
  const [first] = (await addOne()).created;
  await as('ownerA')('POST', `students/${first!.id}/move`, { classId: 'classA1' });
  expect((await addOne()).created).toMatchObject([{ id: first!.id }]);
  await as('ownerA')('DELETE', `classes/classA1/students/${first!.id}`);
  expect((await addOne()).created).toMatchObject([{ login: 'shkola.7.a.08' }]);

  const teacher = { request: 'new-teacher', name: 'Елена Ким' };
  const add = () => as('ownerA')<{ teacher: { login: string } }>('POST', 'teachers', teacher);
  const { teacher: made } = await add();
  expect(made.login).toBe('shkola.teacher.01');
  expect((await add()).teacher).toEqual(made);
  expect(
    rows('SELECT id FROM users WHERE schoolId = ? AND role = ?', 'schoolA', 'teacher'),
  ).toHaveLength(3);
});

test.each<[string, NewStudent, string]>([
  ['a login that is taken', { name: 'Анна', login: 'anna' }, '409 loginTaken'],
  ['a login without a letter', { name: 'Анна', login: '2010.05.01' }, '400 badLogin'],
  ['a login in Cyrillic', { name: 'Анна', login: 'анна' }, '400 badLogin'],
  ['a number that has an account', { name: 'Анна', phone: '901234567' }, '409 phoneTaken'],
  ['half a number', { name: 'Анна', phone: '90123' }, '400 badPhone'],
  ['a child of five', { name: 'Анна', birthDate: '2020-03-04' }, '400 badBirthDate'],
  ['no such date', { name: 'Анна', birthDate: '2015-02-30' }, '400 badBirthDate'],
  ['a number for a name', { name: '12' }, '400 nameRequired'],
])('%s refuses the whole list', async (_, wrong, refusal) => {
  const { rows, addPupils, signIn } = await twoSchools();
  const given = {
    name: 'Первая Анна',
    login: 'Anna',
    phone: '+998 90 123 45 67',
    birthDate: '2015-03-02',
  };
  const { created } = await addPupils('teacherA1', 'classA1', [given]);
  expect(await signIn('90 123-45-67', created[0]!.password)).toMatchObject({
    profile: { login: 'anna' },
  });
  const before = rows('SELECT id FROM users').length;
  expect(await addPupils('teacherA1', 'classA1', [{ name: 'Тимур Ли' }, wrong])).toBe(refusal);
  expect(rows('SELECT id FROM users')).toHaveLength(before);
});

test('an owner gives a class to a teacher, who chooses its courses and deletes it once it is empty', async () => {
  const { ids, as } = await twoSchools();
  const teacherId = ids.teacherA1!;
  const create = (given: object) =>
    as('ownerA')('POST', 'classes', {
      ageGroup: 'kids',
      name: 'Python Junior',
      teacherId,
      request: 'new-class',
      ...given,
    });
  expect(await create({ name: ' \n' })).toBe('400 badRequest');
  await as('ownerA')('PATCH', `teachers/${teacherId}`, { blocked: true });
  expect(await create({})).toBe('404 notFound');
  expect(await as('teacherA1')('GET', 'classes')).toBe('401 unauthorized');
  await as('ownerA')('PATCH', `teachers/${teacherId}`, { blocked: false });
  // The first answer was lost.
  for (let i = 0; i < 2; i++) await create({});

  const classes = async () =>
    (await as('teacherA1')<{ classes: { id: string; name: string }[] }>('GET', 'classes')).classes;
  expect((await classes()).map(({ name }) => name)).toEqual(['7-А', 'Python Junior']);
  const one = `classes/${(await classes())[1]!.id}`;
  await as('teacherA1')('PATCH', one, {
    courses: ['python', 'gone', 'git', 'python'],
    note: 'Вторник',
  });
  expect(await as('teacherA1')('GET', one)).toMatchObject({
    class: { name: 'Python Junior', ageGroup: 'kids', courses: ['python', 'git'], note: 'Вторник' },
  });
  await as('ownerA')('POST', `students/${ids.pupilA}/move`, { classId: one.slice(8) });
  expect(await as('teacherA1')('DELETE', one)).toBe('409 classNotEmpty');
  await as('teacherA1')('DELETE', `${one}/students/${ids.pupilA}`);
  await as('teacherA1')('DELETE', one);
  expect(await classes()).toHaveLength(1);
});

test('nobody makes accounts without end, and a refused list costs nothing', async () => {
  const { addPupils, clock } = await twoSchools({ triesFactor: 0.003 });
  const add = (...given: NewStudent[]) => addPupils('teacherA1', 'classA1', given);
  const pupils = names(...Array<string>(9).fill('Анна Ким'));
  expect(await add(...pupils, ...names('Ян Цой'))).toBe('429 tooMany');
  expect(await add({ name: 'Анна Ким', login: 'a' })).toBe('400 badLogin');
  expect((await add(...pupils)).created).toHaveLength(9);
  expect(await add(...names('Ян Цой'))).toBe('429 tooMany');
  expect((await addPupils('teacherB1', 'classB1', names('Ян Цой'))).created).toHaveLength(1);
  clock.now += 3_600_000;
  expect((await add(...names('Ян Цой'))).created).toHaveLength(1);
});
