import { defaultSettings, type Settings } from '../device/settings';
import { loadJson, removeKey, saveJson, userKey } from '../device/storage';
import { type Profile, readProfile } from '../engine/account/profile';
import type { GameEvent } from '../engine/progress/game-state';
import { isRecord, listOf } from '../engine/read-data';
import type { AppData, Session } from './app-state';

export const sessionKey = 'ovx.session';

export function loadSession(): Session | null {
  const stored = loadJson<unknown>(sessionKey, null);
  return isRecord(stored) && typeof stored.userId === 'string'
    ? (stored as unknown as Session)
    : null;
}

export function loadSettings(userId?: string): Settings {
  const stored = userId && loadJson<unknown>(userKey(userId, 'settings'), null);
  const settings = { ...defaultSettings, theme: loadJson('ovx.theme', defaultSettings.theme) };
  if (!isRecord(stored)) return settings;
  const known = Object.entries(settings).map(([name, value]) => [
    name,
    typeof stored[name] === typeof value ? stored[name] : value,
  ]);
  return Object.fromEntries(known) as Settings;
}

export function loadProfile(userId: string): Profile | null {
  return readProfile(loadJson<unknown>(userKey(userId, 'profile'), null), userId);
}

const isEvent = (value: unknown): value is GameEvent =>
  isRecord(value) && typeof value.id === 'string';

const namedKey = (userId: string) => userKey(userId, 'named');
const mostNamed = 1000;

/**
 * Events that the server's answers have named. By them a window tells what has arrived from what
 * another window has never heard of; clocks can't say it, for they jump.
 */
function loadNamed(userId: string): string[] {
  return listOf(loadJson<unknown>(namedKey(userId), []), (id) => typeof id === 'string');
}

/** To be called before the queue gets shorter, or another window would put the events back. */
export function saveNamed(userId: string, ids: string[]) {
  // A forgotten one is sent once more, and named again.
  saveJson(namedKey(userId), [...loadNamed(userId), ...ids].slice(-mostNamed));
}

/**
 * Events that the server has not named yet; they wait here through reloads and sign-outs. Those of
 * all windows: `mine` are the ones that this window knows of.
 */
export function loadPending({ userId, mode }: Session, mine: GameEvent[] = []): GameEvent[] {
  if (mode !== 'server') return [];
  const stored = listOf(loadJson<unknown>(userKey(userId, 'pending'), []), isEvent);
  const known = new Set(loadNamed(userId));
  return [...stored, ...mine].filter(({ id }) => {
    const isNew = !known.has(id);
    known.add(id);
    return isNew;
  });
}

const savedFields = ['base', 'pending', 'profile', 'settings'] as const;

let saved: Partial<AppData> = {};

/** Writes what has changed since the last time: the confirmed progress alone can be large. */
export function saveUser(state: AppData) {
  const { session } = state;
  if (!session) return;
  const before = saved.session?.userId === session.userId ? saved : {};
  for (const field of savedFields) {
    const value = state[field];
    if (!value || value === before[field]) continue;
    const key = userKey(session.userId, field);
    saveJson(key, field === 'pending' ? loadPending(session, state.pending) : value);
  }
  saved = state;
}

/** A window that closes can't mend what another one has written over it a moment ago. */
export function saveLastWords({ session, pending }: AppData) {
  if (!session || pending.length === 0) return;
  saveJson(userKey(session.userId, 'pending'), loadPending(session, pending));
}

/** For what was just read: written again, it would undo what another window has written since. */
export function markSaved(state: AppData) {
  saved = state;
}

const progressParts = [
  'base',
  'pending',
  'profile',
  'profileChanges',
  'lastSync',
  'named',
  'import',
];

/** The settings stay: they belong to the device as much as to the person. */
export function dropLocalUserData(userId: string | undefined) {
  if (!userId) return;
  for (const name of progressParts) removeKey(userKey(userId, name));
}
