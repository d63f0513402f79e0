import { dayKey } from '../engine/days';
import { withoutFuture } from '../engine/progress/read-state';
import { autoFreezeDays } from '../engine/progress/streak';
import type { Store } from './store-part';
import { saveUser } from './user-storage';

/** Uses the learner's streak freezes for the days missed since the last study day. */
export function beginDay({ get, set }: Store) {
  const { session, dispatch } = get();
  const now = Date.now();
  if (session?.mode === 'local') {
    // Without a server nothing else corrects progress that a wrong clock has dated in the future.
    const game = withoutFuture(get().game, now);
    set({ base: game, game });
    saveUser(get());
  }
  for (const day of autoFreezeDays(get().game, dayKey(now))) dispatch({ t: 'freeze', day });
}
