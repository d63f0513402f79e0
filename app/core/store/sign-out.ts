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
 * What the server has is read there at the next sign-in: others may use this device. Unsent changes
 * wait here, and guests and device accounts keep everything, for there is no other copy.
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

/** They belong to whoever was signed in: the next person may not have bought them. */
export function withoutAuthorsCourses({ courses }: AppData): Pick<AppData, 'courses' | 'studio'> {
  const builtIn = Object.entries(courses).filter(([, { id }]) => !id.startsWith('x-'));
  return { courses: Object.fromEntries(builtIn), studio: {} };
}

/** The server no longer knows the token, so there is nobody left to ask. */
export function refuseSession(store: Store) {
  const { locale, toast, toasts } = store.get();
  const text = translate(locale, 'errors.signedOut');
  // What was just pressed has failed for the same reason, and may have said so already.
  const told = toasts.filter((shown) => shown.text === text);
  store.set({ toasts: told });
  if (told.length === 0) toast(text, 'error');
  endSession(store);
}
