import { ApiError } from '../api/api-client';
import { readProfile } from '../engine/account/profile';
import type { GameEvent } from '../engine/progress/game-state';
import { progressOn } from './own-progress';
import type { Store } from './store-part';
import { withUnsentChanges } from './unsent-changes';
import { saveUser } from './user-storage';

type Reply<T> = { number: number } & (
  | { answer: T; error?: undefined }
  | { answer?: undefined; error: ApiError }
);

/** All calls whose answers change the store go through here. */
export type StoreUpdater = ReturnType<typeof createStoreUpdater>;

export function createStoreUpdater({ get, set }: Store) {
  // Requests are numbered: of two that overlap, the answer to the older one can arrive last.
  let lastNumber = 0;
  const newest = { profile: 0, state: 0 };

  function isNews(part: keyof typeof newest, number: number): boolean {
    if (number < newest[part]) return false;
    newest[part] = number;
    return true;
  }

  return {
    /**
     * Passes the answer or the error to `take`, or drops it if the session has changed meanwhile.
     * `take` runs right after that check, so nothing can happen in between.
     */
    async ask<T, R>(call: () => Promise<T>, take: (reply: Reply<T>) => R): Promise<R | undefined> {
      const { session } = get();
      lastNumber += 1;
      const number = lastNumber;
      let reply: Reply<T>;
      try {
        reply = { number, answer: await call() };
      } catch (error) {
        reply = { number, error: error instanceof ApiError ? error : new ApiError('generic') };
      }
      return get().session === session ? take(reply) : undefined;
    },

    /** Takes over a profile, unless a later request has brought one already. */
    takeProfile(value: unknown, number = ++lastNumber) {
      const { session } = get();
      const profile = session && readProfile(value, session.userId);
      if (!profile || !isNews('profile', number)) return;
      set({ profile: withUnsentChanges(profile) });
      saveUser(get());
    },

    /** Stores the server's state and applies the pending events to it. */
    takeState(value: unknown, number: number, pending: GameEvent[]) {
      const state = isNews('state', number) ? value : get().base;
      const pageSyncedAt = Date.now();
      set({ pending, ...progressOn(state, pending, get()), lastSync: pageSyncedAt, pageSyncedAt });
      saveUser(get());
    },
  };
}
