import { hashPassword } from '../server/account/passwords';
import { openServer, type Server } from '../server/data/server';
import { addUser } from '../server/data/users';
import { password } from './people';

/**
 * An administrator, made without a page, and whatever `prepare` puts into the same data. They sign in
 * with everybody's password.
 */
export async function newAdmin(prepare: (server: Server) => void = () => {}) {
  const server = openServer({ data: process.env.TEST_DATA! });
  const login = `admin-${server.random(4).toString('hex')}`;
  const hash = await hashPassword(server, password);
  addUser(server, { role: 'admin', name: 'Дильшод Рахимов', login, password: hash, locale: 'ru' });
  prepare(server);
  await server.db.close();
  return login;
}
