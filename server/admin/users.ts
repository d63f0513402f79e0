import { Type } from 'typebox';
import { ageGroups, ageRules } from '../../app/core/engine/account/age';
import type { AdminUserRow } from '../../app/core/engine/admin-panel';
import { readAge } from '../account/birth-date';
import { issuePassword } from '../account/issue-accounts';
import { endSessions } from '../account/sessions';
import { deleteUser } from '../data/delete-user';
import { adminTextCondition, ageGroupSql, type Condition } from '../data/search-people';
import type { Server } from '../data/server';
import { logStaff } from '../data/staff-log';
import { changeUser, findUser, type User } from '../data/users';
import { afterOthers } from '../http/after-others';
import { Refusal } from '../http/refusal';
import { giveEvent } from '../progress/change-progress';
import { type Call, callers, type OnOne } from '../route';
import { allRows, page, pageLimit, searchText } from './lists';

const role = Type.Enum(callers.user);
const only = { additionalProperties: false };

export const usersQuery = Type.Partial(
  Type.Object({
    q: searchText,
    role: Type.Enum(['', ...callers.user]),
    group: Type.Enum(['', 'none', ...ageGroups]),
    page,
    all: Type.Boolean(),
  }),
);
export const userChangeBody = Type.Union([
  Type.Object({ role }, only),
  Type.Object({ blocked: Type.Boolean() }, only),
  Type.Object({ birthDate: Type.String({ maxLength: 10 }) }, only),
  Type.Object(
    {
      grantCoins: Type.Integer({ minimum: 1, maximum: 100_000 }),
      request: Type.String({ minLength: 8, maxLength: 80 }),
    },
    only,
  ),
]);

export async function listUsers(
  server: Server,
  { query }: Call<'admin', { query: typeof usersQuery }>,
) {
  const { q = '', role = '', group = '' } = query;
  const text = adminTextCondition(q);
  const found = {
    sql: `${text.sql} AND ? IN ('', role) AND ? IN ('', ${ageGroupSql(server.now())})`,
    values: [...text.values, role, group],
  };
  if (query.all) {
    const rows = await afterOthers(() =>
      server.db.all<{ rowid: number }>(
        `SELECT rowid FROM users WHERE ${found.sql} ORDER BY rowid DESC`,
        ...found.values,
      ),
    );
    return allRows(rows, (part) =>
      userRows(server, { sql: 'users.rowid IN (SELECT value FROM json_each(?))', values: [part] }),
    );
  }
  const { total } = server.db.get<{ total: number }>(
    `SELECT count(*) AS total FROM users WHERE ${found.sql}`,
    ...found.values,
  )!;
  return { items: await afterOthers(() => userRows(server, found, query.page)), total };
}

/**
 * Progress is long, so it is only joined to the rows that are shown. The plus keeps SQLite from
 * sorting by an index, for which it would look up each account by itself.
 */
function userRows({ db, now }: Server, found: Condition, page = 0): AdminUserRow[] {
  const rows = db.all<Omit<AdminUserRow, 'blocked'> & { blocked: number }>(
    `WITH shown AS (
       SELECT *, ${ageGroupSql(now())} AS ageGroupNow FROM users WHERE ${found.sql}
       ORDER BY +createdAt DESC, id ${pageLimit}
     )
     SELECT shown.id, shown.name, phone, login, role, nullif(ageGroupNow, 'none') AS "group",
       blocked, schools.name AS school, coalesce(state ->> '$.xp', 0) AS xp, lastSeen,
       shown.createdAt,
       (SELECT count(*) FROM users AS friends WHERE friends.invitedBy = shown.id) AS referrals
     FROM shown
       LEFT JOIN schools ON schools.id = schoolId
       LEFT JOIN progress ON progress.userId = shown.id
     ORDER BY shown.createdAt DESC, shown.id`,
    ...found.values,
    { page },
  );
  return rows.map((row) => ({ ...row, blocked: row.blocked === 1 }));
}

export function userRow(server: Server, id: string): AdminUserRow {
  return userRows(server, { sql: 'id = ?', values: [id] })[0]!;
}

export function reachUser(server: Server, id: string): User {
  const found = findUser(server, 'id', id);
  if (!found) throw new Refusal('notFound');
  return found;
}

export function changeAccount(server: Server, call: OnOne<'admin', typeof userChangeBody>) {
  return server.db.change(() => {
    const user = reachUser(server, call.params.id);
    const detail = change(server, call, user);
    if (detail) logStaff(server, call, 'user.update', { user: user.id }, detail);
    return { user: userRow(server, user.id) };
  });
}

/** Returns details for the staff log; undefined if the same request has been carried out before. */
function change(
  server: Server,
  { user: admin, body }: OnOne<'admin', typeof userChangeBody>,
  user: User,
): Record<string, unknown> | undefined {
  if ('grantCoins' in body) {
    const { request, ...detail } = body;
    return giveCoins(server, user, body.grantCoins, request) ? detail : undefined;
  }
  if ('birthDate' in body) {
    if (readAge(server, body.birthDate) < ageRules.min) throw new Refusal('badBirthDate');
    changeUser(server, user, body);
    return { field: 'birthDate' };
  }
  requirePower(server, admin, user);
  if ('role' in body) changeUser(server, user, body);
  else {
    changeUser(server, user, { blocked: Number(body.blocked) });
    if (body.blocked) endSessions(server, user);
  }
  return body;
}

/** Returns false if the same request has already given the coins. */
function giveCoins(server: Server, { id }: User, coins: number, request: string): boolean {
  const isNew = server.db.run(
    'INSERT OR IGNORE INTO events (userId, id, accepted, receivedAt) VALUES (?, ?, 1, ?)',
    id,
    // Devices can't send an event with such an id.
    `grant ${request}`,
    server.now(),
  );
  if (isNew) giveEvent(server, id, { t: 'grant', coins, reason: 'staff' });
  return isNew > 0;
}

/**
 * Administrators can't shut themselves out, so one always remains. The caller's account is read
 * again: otherwise two administrators could shut each other out at the same moment.
 */
function requirePower(server: Server, { id }: User, target: User) {
  const admin = findUser(server, 'id', id);
  if (target.id === id || admin?.role !== 'admin' || admin.blocked) throw new Refusal('forbidden');
}

export function giveUserPassword(server: Server, call: OnOne<'admin'>) {
  const { params } = call;
  return issuePassword(
    server,
    call,
    () => reachUser(server, params.id),
    ({ id }) => logStaff(server, call, 'user.password', { user: id }),
  );
}

export function deleteAccount(server: Server, call: OnOne<'admin'>) {
  server.db.change(() => {
    const user = reachUser(server, call.params.id);
    if (user.role === 'admin') throw new Refusal('forbidden');
    deleteUser(server, user);
    logStaff(server, call, 'user.delete', { user: user.id });
  });
}
