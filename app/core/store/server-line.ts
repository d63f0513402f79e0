import { ApiError } from '../api/api-client';
import { readProfile } from '../engine/account/profile';
import type { GameEvent } from '../engine/progress/game-state';
import { progressOn } from './own-progress';
import type { Store } from './store-part';
import { withUnsentChanges } from './unsent-changes';
import { saveUser } from './user-storage';

export type Reply<T> = { number: number } & (
  | { answer: T; error?: undefined }
  | { answer?: undefined; error: ApiError }
);

/** Every call whose answer ends in the store goes through here. */
export type ServerLine = ReturnType<typeof createServerLine>;

export function createServerLine({ get, set }: Store) {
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
     * Hands the answer or the error to `take`, unless by then another session runs, to which neither
     * belongs. Nothing can come between that check and what `take` does.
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

    /** Lays the events that are still unsent over the server's state. */
    takeState(value: unknown, number: number, pending: GameEvent[]) {
      const state = isNews('state', number) ? value : get().base;
      const heardAt = Date.now();
      set({ pending, ...progressOn(state, pending, get()), lastSync: heardAt, heardAt });
      saveUser(get());
    },
  };
}
