import { setAuthToken } from '../api/api-client';
import { clearRecent } from '../device/recent';
import { forgetView, removeKey } from '../device/storage';
import { translate } from '../text-lookup';
import { type AppData, noProgress, type Session } from './app-state';
import type { Store } from './store-part';
import { hasUnsentChanges } from './unsent-changes';
import { dropLocalUserData, loadPending, sessionKey } from './user-storage';

export const nobody = {
  session: null,
  profile: null,
  base: noProgress,
  game: noProgress,
  pending: [],
  syncing: false,
} satisfies Partial<AppData>;

/**
 * Deletes the person's data from the device, which others may use, unless some of it is still
 * unsent. Guests and device accounts keep everything, because there is no other copy.
 */
export function leaveDevice(session: Session | null) {
  if (session?.mode === 'server') {
    const isSent = loadPending(session).length === 0 && !hasUnsentChanges(session.userId);
    if (isSent) dropLocalUserData(session.userId);
  }
  clearRecent();
}

export function endSession({ get, set }: Store) {
  const { session } = get();
  removeKey(sessionKey);
  forgetView();
  leaveDevice(session);
  setAuthToken(null);
  set({ ...nobody, ...withoutAuthorsCourses(get()) });
}

/** Drops the loaded authors' courses, because the next user may not have access to them. */
export function withoutAuthorsCourses({ courses }: AppData): Pick<AppData, 'courses' | 'studio'> {
  const builtIn = Object.entries(courses).filter(([, { id }]) => !id.startsWith('x-'));
  return { courses: Object.fromEntries(builtIn), studio: {} };
}

let isLearning = false;

/** To be called when a lesson begins and when it is left: see `refuseSession`. */
export function setLearning(now: boolean) {
  isLearning = now;
}

/**
 * For a token that the server refuses: ends the session without sending anything. A lesson is
 * finished first, because a pupil may get a new password in the middle of one.
 */
export function refuseSession(store: Store) {
  if (isLearning) return;
  const { locale, toast, toasts } = store.get();
  const text = translate(locale, 'errors.signedOut');
  // Removes other messages: the request that has just failed for this reason may have shown one.
  const told = toasts.filter((shown) => shown.text === text);
  store.set({ toasts: told });
  if (told.length === 0) toast(text, 'error');
  endSession(store);
}
