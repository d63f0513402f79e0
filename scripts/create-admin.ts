// Makes an administrator and shows the password this once: npx tsx scripts/create-admin.ts [login]
import { loginForm } from '../app/core/engine/account/profile';
import { hashPassword } from '../server/account/passwords';
import { openServer } from '../server/data/server';
import { addUser, findUser } from '../server/data/users';
import { readSettings } from '../server/settings';

const [login = 'admin'] = process.argv.slice(2);
const server = openServer(readSettings(process.env));
try {
  if (!loginForm.test(login)) throw new Error(`"${login}" can't be a login`);
  if (findUser(server, 'login', login)) throw new Error(`There is a user "${login}" already`);
  const password = server.random(12).toString('base64url');
  const hash = await hashPassword(server, password);
  addUser(server, { role: 'admin', name: login, login, password: hash });
  await server.db.onDisk();
  console.log(`Login: ${login}\nPassword: ${password}\nIt can be changed in the settings.`);
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
} finally {
  await server.db.close();
}
