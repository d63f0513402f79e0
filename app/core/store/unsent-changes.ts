import { loadJson, removeKey, saveJson, userKey } from '../device/storage';
import type { Profile, ProfileChanges } from '../engine/account/profile';
import { isRecord } from '../engine/read-data';

// Changes that the server has not answered yet. They outlive the page: a course or a name chosen
// offline would otherwise be gone with the next profile that arrives.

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

/** What was changed again since it was sent stays. */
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
