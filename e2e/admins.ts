import { hashPassword } from '../server/account/passwords';
import { openServer, type Server } from '../server/data/server';
import { addUser } from '../server/data/users';
import { password } from './people';

/**
 * Adds an administrator to the test server's database and returns their login. Their password is
 * `password`. `prepare` can add other data.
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
