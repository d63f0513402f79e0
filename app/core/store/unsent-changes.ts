import type { ProfileChanges } from '../api/server-api';
import { loadJson, removeKey, saveJson, userKey } from '../device/storage';
import { defaultGoal, type Profile } from '../engine/account/profile';
import { isRecord, listOf } from '../engine/read-data';

const isText = (value: unknown) => typeof value === 'string';

/** What holds of a learner who has told nothing yet. */
export const newProfile = {
  phone: null,
  login: null,
  role: 'student',
  ageGroup: null,
  birthDate: null,
  needsBirthDate: false,
  goal: defaultGoal,
  course: null,
  courses: [],
  locale: 'ru',
  referralCode: '',
  school: null,
  createdAt: 0,
} satisfies Omit<Profile, 'id' | 'name'>;

/** Reads a stored or received profile, if it is that person's. */
export function readProfile(value: unknown, userId: string): Profile | null {
  if (!isRecord(value) || value.id !== userId) return null;
  return {
    ...newProfile,
    ...value,
    id: userId,
    name: isText(value.name) ? value.name : '',
    courses: listOf(value.courses, isText),
  } as Profile;
}

// Changes that the server has not answered yet. They outlive the page: a course or a name chosen
// offline would otherwise be gone with the next profile that arrives.

const changesKey = (userId: string) => userKey(userId, 'profileChanges');

export function unsentChanges(userId: string): ProfileChanges {
  return loadJson<ProfileChanges>(changesKey(userId), {});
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
