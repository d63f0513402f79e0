import { join } from 'node:path';
import { onTestFinished } from 'vitest';
import type { Role } from '../../app/core/engine/account/profile';
import { startSession } from '../account/sessions';
import { databaseFile } from '../data/database';
import { openServer, type Server } from '../data/server';
import { Sqlite } from '../data/sqlite';
import { addUser, type NewUser } from '../data/users';
import type { Route } from '../route';
import type { Settings } from '../settings';
import { monday, testFolder, testServer } from '../test-server';

/**
 * A server with `people` of each role, and with what `prepare` adds. `admin` sends an
 * administrator's calls to the paths below /api/admin/.
 */
export async function testAdmin(
  prepare: (server: Server, clock: { now: number }) => void = () => {},
  settings: Partial<Settings> = {},
) {
  const data = testFolder();
  const clock = { now: monday };
  const before = openServer({ data, ...settings }, { now: () => clock.now });
  const enter = (given: NewUser) => {
    const user = addUser(before, given);
    const token = startSession(before, user.id, { device: undefined, network: 'here' });
    return { ...user, token };
  };
  const enterAs = (role: Role) => enter({ role, name: `Имя ${role}`, locale: 'ru' });
  const people = {
    admin: enterAs('admin'),
    second: enterAs('admin'),
    owner: enterAs('owner'),
    teacher: enterAs('teacher'),
    student: enterAs('student'),
  };
  prepare(before, clock);
  await before.db.close();

  const test = testServer({ data, ...settings });
  const sqlite = new Sqlite(join(data, databaseFile));
  onTestFinished(() => void sqlite.close());
  const rows = <Row>(sql: string, ...values: unknown[]) =>
    sqlite.prepare(sql).all(...values) as Row[];
  /** Every row of every table, as text. */
  const dump = () => {
    const tables = rows<{ name: string }>(`SELECT name FROM sqlite_schema WHERE type = 'table'`);
    return tables.map(({ name }) => JSON.stringify(rows(`SELECT * FROM "${name}"`))).join('\n');
  };
  const as =
    (who: keyof typeof people) =>
    <T>(method: Route['method'], path: string, body?: object) =>
      test.call<T>(method, `/api/admin/${path}`, body, people[who].token);
  return { ...test, data, people, rows, dump, as, admin: as('admin') };
}
