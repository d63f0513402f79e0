import { randomId } from './ids';
import type { AuthResponse, ImportPayload } from './server-api';
import { loadJson, removeKey, saveJson, userKey } from './storage';
import { useAppStore } from './store';

// A guest's, or any device-only learner's, progress goes along with signing in or up.

/** Built before the request, while that session still runs. Undefined when there is none. */
export function guestImportPayload(): ImportPayload | undefined {
  const { session, profile, game } = useAppStore.getState();
  if (session?.mode !== 'local' || !profile) return undefined;
  const { name, ageGroup, goal, course, courses } = profile;
  return {
    id: importId(session.userId),
    state: game,
    profile: { name, ageGroup, goal, course, courses },
  };
}

/** Stays the same until the progress is dropped: an answer may get lost and the learner go on. */
function importId(userId: string): string {
  const key = userKey(userId, 'importId');
  const id = loadJson<string | null>(key, null) ?? randomId('i');
  saveJson(key, id);
  return id;
}

/** The account holds the progress now, so the device's own copy can go. */
export function adoptServerSession(answer: AuthResponse, previousUserId?: string) {
  const { token, profile, state } = answer;
  const session = { token, mode: 'server', userId: profile.id } as const;
  useAppStore.getState().startSession(session, profile, state);
  dropLocalUserData(previousUserId);
}

/** The settings stay, and so does the record among the device's accounts. */
export function dropLocalUserData(userId: string | undefined) {
  if (!userId) return;
  for (const name of ['base', 'pending', 'profile', 'importId']) removeKey(userKey(userId, name));
}
