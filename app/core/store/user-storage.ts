import { defaultSettings, type Settings } from '../device/settings';
import { loadJson, saveJson, userKey } from '../device/storage';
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

/** Events that the server has not named yet; they wait here through reloads and sign-outs. */
export function loadPending({ userId, mode }: Session): GameEvent[] {
  return mode === 'server'
    ? listOf(loadJson<unknown>(userKey(userId, 'pending'), []), isEvent)
    : [];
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
    if (value && value !== before[field]) saveJson(userKey(session.userId, field), value);
  }
  saved = state;
}
