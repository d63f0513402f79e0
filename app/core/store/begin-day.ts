import { dayKey } from '../engine/days';
import { withoutFuture } from '../engine/progress/read-state';
import { autoFreezeDays } from '../engine/progress/streak';
import type { Store } from './store-part';
import { saveUser } from './user-storage';

/** Spends held freezes on the days missed since the last one. */
export function beginDay({ get, set }: Store) {
  const { session, dispatch } = get();
  const now = Date.now();
  if (session?.mode === 'local') {
    // Here no server finds out that the clock was ahead once.
    const game = withoutFuture(get().game, now);
    set({ base: game, game });
    saveUser(get());
  }
  for (const day of autoFreezeDays(get().game, dayKey(now))) dispatch({ t: 'freeze', day });
}
