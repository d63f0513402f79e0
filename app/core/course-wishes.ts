import { call } from './api/call';
import { loadJson, removeKey, saveJson, userKey } from './device/storage';
import { setOf } from './engine/read-data';
import { useAppStore } from './store';

const wishesKey = (userId: string) => userKey(userId, 'notify');

/** The announced courses of whose opening this person will hear. */
export function courseWishes(userId: string): string[] {
  return setOf(loadJson<unknown>(wishesKey(userId), []), (id) => typeof id === 'string');
}

/** Rejects with the `ApiError` when the server hasn't taken the wish down. */
export async function wishForCourse(course: string) {
  const { session } = useAppStore.getState();
  if (!session) return;
  if (session.mode === 'server') await call('POST /api/notify', { body: { course } });
  saveJson(wishesKey(session.userId), [...courseWishes(session.userId), course]);
}

/** Whoever was a guest wishes the same as before; what doesn't arrive can be wished again. */
export function takeOverWishes(guestId: string) {
  for (const course of courseWishes(guestId)) wishForCourse(course).catch(() => {});
  removeKey(wishesKey(guestId));
}
