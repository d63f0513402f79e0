import { hashPassword } from '../server/account/passwords';
import { newId } from '../server/data/secrets';
import { openServer } from '../server/data/server';
import { addUser } from '../server/data/users';
import { password } from './people';

/** A school with an owner and a teacher, made without a page. They sign in with everybody's password. */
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
