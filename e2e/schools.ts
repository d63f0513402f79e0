import { type APIRequestContext, expect } from '@playwright/test';
import { hashPassword } from '../server/account/passwords';
import { newId } from '../server/data/secrets';
import { openServer } from '../server/data/server';
import { addUser } from '../server/data/users';
import { password } from './people';

/** Adds a school with an owner and a teacher to the test server's data. Both use `password`. */
export async function newSchool(name: string) {
  const server = openServer({ data: process.env.TEST_DATA! });
  const id = newId(server, 's');
  const hash = await hashPassword(server, password);
  const add = (role: 'owner' | 'teacher', person: string) =>
    addUser(server, {
      role,
      name: person,
      login: `${role}-${id.slice(-8)}`.toLowerCase(),
      password: hash,
      schoolId: id,
      locale: 'ru',
    });
  server.db.run('INSERT INTO schools (id, name) VALUES (?, ?)', id, name);
  const owner = add('owner', 'Гульнара Саидова');
  const teacher = add('teacher', 'Елена Ким');
  await server.db.close();
  return { id, owner: owner.login!, teacher: teacher.login! };
}

/** Signs in without a page and returns a function for further calls to the server. */
export async function callsOf(request: APIRequestContext, login: string, secret = password) {
  const headers: Record<string, string> = { 'X-Device': `device-of-${login}` };
  const ask = async (method: string, path: string, data?: object) => {
    const answer = await request.fetch(`/api/${path}`, { method, headers, data });
    expect(answer.ok(), path).toBe(true);
    return answer.status() === 204 ? undefined : answer.json();
  };
  const { token } = await ask('POST', 'auth/login', { login, password: secret, kind: 'school' });
  headers.Authorization = `Bearer ${token}`;
  return ask;
}

/** A class of the teacher's that learns Python, with these pupils in it. */
export async function newClass(
  request: APIRequestContext,
  login: string,
  names: string[],
  secret?: string,
) {
  const ask = await callsOf(request, login, secret);
  await ask('POST', 'teacher/classes', { name: '7-А', ageGroup: 'teens' });
  const { classes } = await ask('GET', 'teacher/classes');
  const address = `teacher/classes/${classes[0].id}`;
  await ask('PATCH', address, { courses: ['python'] });
  const { created } = await ask('POST', `${address}/students`, {
    request: crypto.randomUUID(),
    prefix: 'find',
    students: names.map((name) => ({ name })),
  });
  return created as { id: string; name: string; login: string; password: string }[];
}
