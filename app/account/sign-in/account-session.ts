import { takeOverWishes } from '../../core/course-wishes';
import { randomId } from '../../core/device/ids';
import { loadJson, removeKey, saveJson, userKey } from '../../core/device/storage';
import type { Profile } from '../../core/engine/account/profile';
import type { ImportPayload, SignedIn } from '../../core/engine/calls';
import { useAppStore } from '../../core/store';
import { dropLocalUserData } from '../../core/store/user-storage';
import { translate } from '../../core/text';
import { formatNumber } from '../../ui/format';
import { forgetTyped } from './typed-fields';

// Progress made on this device without a server moves into the account that somebody creates or
// signs in to. The device keeps its copy until the account has it.

const importKey = (userId: string) => userKey(userId, 'import');

/** The import's id: the server adds the progress of one id only once, however often it is sent. */
function importId(userId: string): string {
  const id = loadJson<string | null>(importKey(userId), null) ?? randomId('i');
  saveJson(importKey(userId), id);
  return id;
}

/** The progress that a server account takes over; undefined unless the session is a local one. */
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

/** The id of a person who learns on this device without a server account. */
export function localUserId(): string | undefined {
  const { session } = useAppStore.getState();
  return session?.mode === 'local' ? session.userId : undefined;
}

/**
 * Progress isn't all that somebody has on this device: the app stays set as it was, and what they
 * wrote in the sandbox is still there. Call this before the next user's session starts.
 */
function takeAlong(before: string, next: string) {
  for (const name of ['settings', 'sandbox']) {
    const own = loadJson<object | null>(userKey(before, name), null);
    const known = loadJson<object | null>(userKey(next, name), null);
    if (own) saveJson(userKey(next, name), { ...own, ...known });
  }
  removeKey(userKey(before, 'sandbox'));
}

export function adoptServerSession(
  { token, profile, state, broughtCoins }: SignedIn,
  previousLocalId: string | undefined,
) {
  const { game, startSession, toast } = useAppStore.getState();
  forgetTyped();
  if (previousLocalId) takeAlong(previousLocalId, profile.id);
  startSession({ token, mode: 'server', userId: profile.id }, profile, state);
  if (broughtCoins !== undefined) {
    const { locale } = useAppStore.getState();
    const [n, all] = [formatNumber(broughtCoins, locale), formatNumber(game.coins, locale)];
    toast(translate(locale, 'auth.coinsBrought', { n, all }));
  }
  if (previousLocalId) takeOverWishes(previousLocalId);
  dropLocalUserData(previousLocalId);
}

/**
 * Starts a new account or offline profile on this device. Progress that has no account yet moves
 * in; that of another account stays where it is.
 */
export function startNewLocalSession({ profile, state }: { profile: Profile; state: unknown }) {
  const { session, profile: before, game, startSession } = useAppStore.getState();
  const next = { token: null, mode: 'local', userId: profile.id } as const;
  forgetTyped();
  if (session?.mode !== 'local' || !before || before.phone) {
    startSession(next, profile, state);
    return;
  }
  const { goal, course, courses } = before;
  // Keeps the import's id: if only the answer to it got lost, a server account already has this
  // progress, and must not add it twice.
  saveJson(importKey(profile.id), importId(before.id));
  takeAlong(before.id, profile.id);
  startSession(next, { ...profile, goal, course, courses }, game);
  takeOverWishes(before.id);
  dropLocalUserData(before.id);
}
