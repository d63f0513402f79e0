import { loadJson, removeKey, saveJson, userKey } from '../device/storage';
import type { Profile, ProfileChanges } from '../engine/account/profile';
import { isRecord } from '../engine/read-data';

// Profile changes that the server hasn't answered yet. They are stored on the device: otherwise the
// next profile from the server would undo a course or a name that was chosen offline.

const changesKey = (userId: string) => userKey(userId, 'profileChanges');

export function unsentChanges(userId: string): ProfileChanges {
  const stored = loadJson<unknown>(changesKey(userId), null);
  return isRecord(stored) ? stored : {};
}

export function hasUnsentChanges(userId: string): boolean {
  return Object.keys(unsentChanges(userId)).length > 0;
}

export function keepChanges(userId: string, changes: ProfileChanges) {
  saveJson(changesKey(userId), { ...unsentChanges(userId), ...changes });
}

/** Keeps the fields that were changed again after they had been sent. */
export function forgetChanges(userId: string, sent: ProfileChanges) {
  const left = Object.entries(unsentChanges(userId)).filter(
    ([field, value]) => JSON.stringify(value) !== JSON.stringify(sent[field as keyof typeof sent]),
  );
  if (left.length > 0) saveJson(changesKey(userId), Object.fromEntries(left));
  else removeKey(changesKey(userId));
}

export function withUnsentChanges(profile: Profile): Profile {
  return { ...profile, ...unsentChanges(profile.id) };
}
