import { call } from './api/call';
import { loadJson, removeKey, saveJson, userKey } from './device/storage';
import { setOf } from './engine/read-data';
import { useAppStore } from './store';

const wishesKey = (userId: string) => userKey(userId, 'notify');

/** The announced courses for which this person has asked to be told when they open. */
export function courseWishes(userId: string): string[] {
  return setOf(loadJson<unknown>(wishesKey(userId), []), (id) => typeof id === 'string');
}

/** Rejects with the `ApiError` when the server hasn't stored the wish. */
export async function wishForCourse(course: string) {
  const { session } = useAppStore.getState();
  if (!session) return;
  if (session.mode === 'server') await call('POST /api/notify', { body: { course } });
  saveJson(wishesKey(session.userId), [...courseWishes(session.userId), course]);
}

/** Moves a guest's wishes to their account. A failed one is dropped: the person can ask again. */
export function takeOverWishes(guestId: string) {
  for (const course of courseWishes(guestId)) wishForCourse(course).catch(() => {});
  removeKey(wishesKey(guestId));
}
