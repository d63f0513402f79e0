import { dayMs } from '../../app/core/engine/days';
import { mayAuthor } from '../data/authors';
import { hashOf, keyedHash, newToken } from '../data/secrets';
import type { Server } from '../data/server';
import type { User } from '../data/users';
import { Refusal } from '../http/refusal';
import { type Call, type Caller, callers } from '../route';

/** An unused session ends then: a device may have been put away over a summer and winter. */
export const idleMs = 400 * dayMs;
const keepSignInsMs = 90 * dayMs;
// How often `lastSeen` is written: exact enough, and not with each request.
const seenEveryMs = 10 * 60_000;

export function startSession(
  server: Server,
  userId: string,
  { device, network }: Pick<Call, 'device' | 'network'>,
): string {
  const token = newToken(server);
  const now = server.now();
  server.db.run(
    'INSERT INTO sessions (tokenHash, userId, device, createdAt, seenAt) VALUES (?, ?, ?, ?, ?)',
    hashOf(token),
    userId,
    device ?? null,
    now,
    now,
  );
  server.db.run(
    'INSERT INTO signIns (userId, device, network, at) VALUES (?, ?, ?, ?)',
    userId,
    device ?? null,
    keyedHash(server, network),
    now,
  );
  server.db.run('DELETE FROM signIns WHERE at < ?', now - keepSignInsMs);
  keepSeen(server, userId);
  return token;
}

function keepSeen({ db, now }: Server, userId: string) {
  db.run('UPDATE users SET lastSeen = ? WHERE id = ?', now(), userId);
}

/** Whether the user signed in on this device in the last 90 days, or still has a session there. */
export function hasSignedIn({ db }: Server, userId: string, device: string): boolean {
  const found = db.get(
    `SELECT 1 FROM (
       SELECT userId, device FROM signIns UNION ALL SELECT userId, device FROM sessions
     ) WHERE userId = ? AND device = ?`,
    userId,
    device,
  );
  return found !== undefined;
}

export function tokenOf(authorization: string | undefined): string {
  return /^Bearer (\S+)$/i.exec(authorization ?? '')?.[1] ?? '';
}

/** The token's user; undefined on routes for anyone. Throws if they may not call this route. */
export function admit(server: Server, caller: Caller, token: string): User | undefined {
  const roles = callers[caller];
  if (!roles) return undefined;
  const now = server.now();
  const found = server.db.get<User & { seenAt: number }>(
    `SELECT users.*, seenAt FROM sessions JOIN users ON users.id = userId
     WHERE tokenHash = ? AND seenAt > ? AND NOT blocked`,
    hashOf(token),
    now - idleMs,
  );
  if (!found) throw new Refusal('unauthorized');
  const { seenAt, ...user } = found;
  if (now - seenAt > dayMs) {
    server.db.run('UPDATE sessions SET seenAt = ? WHERE tokenHash = ?', now, hashOf(token));
  }
  if (now - (user.lastSeen ?? 0) > seenEveryMs) keepSeen(server, user.id);
  const hasRole = roles.some((role) => role === user.role);
  if (!hasRole || (caller === 'author' && !mayAuthor(server, user))) {
    throw new Refusal('forbidden');
  }
  return user;
}

export function endSession(server: Server, token: string) {
  server.db.run('DELETE FROM sessions WHERE tokenHash = ?', hashOf(token));
}

/** Ends all of the user's sessions, but not that of the token `except`. */
export function endSessions(server: Server, user: User, except = '') {
  server.db.run(
    'DELETE FROM sessions WHERE userId = ? AND tokenHash <> ?',
    user.id,
    except && hashOf(except),
  );
}
