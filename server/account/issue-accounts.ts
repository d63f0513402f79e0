import { Type } from 'typebox';
import { ageRules } from '../../app/core/engine/account/age';
import { cleanLoginPrefix } from '../../app/core/engine/account/login-prefix';
import { loginForm } from '../../app/core/engine/account/profile';
import { dayMs, pad2 } from '../../app/core/engine/days';
import type { IssuedCredentials, NewStudent } from '../../app/core/engine/school-cabinet';
import type { Server } from '../data/server';
import { addUser, changeUser, findUser, type User } from '../data/users';
import { Refusal } from '../http/refusal';
import type { Call } from '../route';
import { readName, readPassword, readPhone } from './accounts';
import { readAge } from './birth-date';
import { hashList, hashPassword } from './passwords';
import { endSessions } from './sessions';

// A page stays open for days, and without the earlier accounts its next try would double a class.
const repeatMs = 7 * dayMs;

export const requestId = Type.String({ minLength: 8, maxLength: 80 });
export const newPerson = Type.Object({
  name: Type.String({ maxLength: 80 }),
  login: Type.Optional(Type.String({ maxLength: 60 })),
  phone: Type.Optional(Type.String({ maxLength: 40 })),
  birthDate: Type.Optional(Type.String({ maxLength: 10 })),
});

interface AccountOrder {
  /** The member of staff who asks. */
  user: User;
  /** The request's id. If the request is sent again, the same accounts get new passwords. */
  request: string;
  people: readonly NewStudent[];
  /** Chosen by the staff; without it each account gets one of its own. */
  password?: string;
  /** The beginning of logins that nobody has chosen. */
  prefix: string;
  /** Role, school and class of the accounts. Throws if `user` may no longer put them there. */
  membership: () => Partial<User>;
  /** An account of the earlier request; undefined if `user` may no longer give it a password. */
  find: (id: string) => User | undefined;
  /** Writes to the staff log, in the same transaction. */
  log: (issued: IssuedCredentials[], isRepeated: boolean) => void;
}

const underWay = new Map<string, Promise<IssuedCredentials[]>>();

/** Opens accounts for people whom staff sign up, all or none. */
export async function issueAccounts(
  server: Server,
  order: AccountOrder,
): Promise<IssuedCredentials[]> {
  const key = `${order.user.id} ${order.request}`;
  // A request that is repeated while the first one is running gets the same answer: on a busy
  // server, a second run would also end too late.
  const known = underWay.get(key);
  if (known) return known;
  const work = issue(server, order);
  underWay.set(key, work);
  try {
    return await work;
  } finally {
    underWay.delete(key);
  }
}

/** Hashing takes seconds, so all that allows the accounts is checked again in the transaction. */
async function issue(server: Server, order: AccountOrder): Promise<IssuedCredentials[]> {
  const earlier = issuedBefore(server, order);
  const people = earlier ? [] : order.people.map((person) => readPerson(server, person));
  const chosen = order.password && readPassword(order.password);
  requireFree(server, people);
  const giveBack = server.tries.take({ newAccounts: order.user.id }, people.length);
  try {
    const passwords = (earlier ?? people).map(() => chosen || newPassword(server));
    const hashes = await hashList(server, passwords);
    return server.db.change(() => {
      const accounts = earlier ? earlier.map(order.find) : openAll(server, order, people);
      const issued = accounts.flatMap((account, i) => {
        if (!account) return [];
        setPassword(server, account, hashes[i]!);
        const { id, name, login } = account;
        return { id, name, login: login ?? '', password: passwords[i]! };
      });
      if (issued.length === 0) throw new Refusal('notFound');
      order.log(issued, earlier !== undefined);
      return issued;
    });
  } catch (error) {
    giveBack();
    throw error;
  }
}

/** Replaces a lost password. `find` throws if that isn't allowed for this account. */
export async function issuePassword(
  server: Server,
  { network, token }: Pick<Call, 'network' | 'token'>,
  find: () => User,
  log: (account: User) => void,
): Promise<{ password: string }> {
  find();
  const password = newPassword(server);
  const hash = await hashPassword(server, password, { network });
  return server.db.change(() => {
    const account = find();
    setPassword(server, account, hash, token);
    log(account);
    return { password };
  });
}

/** Signs out whoever knew the old password. The session of `token`, which asks for this, stays. */
function setPassword(server: Server, account: User, password: string, token?: string) {
  changeUser(server, account, { password });
  endSessions(server, account, token);
}

/** 8 digits, easily typed on any keyboard. A spreadsheet would drop a zero at the beginning. */
function newPassword({ random }: Server): string {
  return String(10_000_000 + (random(6).readUIntBE(0, 6) % 90_000_000));
}

/** The accounts of the earlier request; undefined once `user` may give none of them a password. */
function issuedBefore(
  { db, now }: Server,
  { user, request, find }: AccountOrder,
): string[] | undefined {
  const found = db.get<{ users: string }>(
    'SELECT users FROM issuedAccounts WHERE actorId = ? AND request = ? AND at > ?',
    user.id,
    request,
    now() - repeatMs,
  );
  const ids: string[] = found ? JSON.parse(found.users) : [];
  return ids.some((id) => find(id)) ? ids : undefined;
}

type Person = Pick<User, 'name' | 'login' | 'phone' | 'birthDate'>;

function readPerson(server: Server, { name, login, phone, birthDate }: NewStudent): Person {
  // Staff know the child: nobody has to ask the parents here.
  if (birthDate && readAge(server, birthDate) < ageRules.min) throw new Refusal('badBirthDate');
  return {
    name: readName(name),
    login: login ? readLogin(login) : null,
    phone: phone ? readPhone(phone) : null,
    birthDate: birthDate || null,
  };
}

/** Must have a letter: digits alone would be taken for a phone number at the sign-in. */
function readLogin(typed: string): string {
  const login = typed.trim().toLowerCase();
  if (!loginForm.test(login) || !/[a-z]/.test(login)) throw new Refusal('badLogin');
  return login;
}

function requireFree(server: Server, people: readonly Person[]) {
  for (const column of ['login', 'phone'] as const) {
    const chosen = people.flatMap((person) => person[column] ?? []);
    const isTaken = (value: string) => findUser(server, column, value) !== undefined;
    if (new Set(chosen).size < chosen.length || chosen.some(isTaken)) {
      throw new Refusal(`${column}Taken`);
    }
  }
}

function openAll(
  server: Server,
  { user, request, prefix, membership }: AccountOrder,
  people: Person[],
): User[] {
  requireFree(server, people);
  // Numbered logins must not take one that was chosen for somebody else in the list.
  const chosen = new Set(people.map(({ login }) => login));
  const accounts = people.map((person) => {
    const login = person.login ?? nextLogin(server, cleanLoginPrefix(prefix), chosen);
    return addUser(server, { ...membership(), ...person, login });
  });
  const now = server.now();
  server.db.run('DELETE FROM issuedAccounts WHERE at <= ?', now - repeatMs);
  server.db.run(
    'INSERT OR REPLACE INTO issuedAccounts (actorId, request, at, users) VALUES (?, ?, ?, ?)',
    user.id,
    request,
    now,
    JSON.stringify(accounts.map(({ id }) => id)),
  );
  return accounts;
}

/** The next free login. Numbers count over the whole platform: many classes have the same name. */
function nextLogin(server: Server, prefix: string, chosen: Set<string | null>): string {
  for (;;) {
    const { number } = server.db.get<{ number: number }>(
      `INSERT INTO loginNumbers (prefix, number) VALUES (?, 1)
       ON CONFLICT (prefix) DO UPDATE SET number = number + 1 RETURNING number`,
      prefix,
    )!;
    const login = `${prefix}.${pad2(number)}`;
    if (!chosen.has(login) && !findUser(server, 'login', login)) return login;
  }
}
