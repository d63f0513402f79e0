import { randomId } from '../device/ids';
import { dayKey } from '../engine/days';
import type { GameEvent } from '../engine/progress/game-state';
import { type AppActions, type AppData, authorsOutlines } from './app-state';
import { loadedRules } from './rules';
import type { Store } from './store-part';
import { keepEvents, saveUser } from './user-storage';

/** Never undefined: a session starts only after the game's rules are loaded. */
const rules = () => loadedRules()!;

type Circumstances = Pick<AppData, 'serverConfig' | 'studio'>;

const rulesOptions = ({ serverConfig, studio }: Circumstances) => ({
  regenMin: serverConfig?.heartRegenMin,
  authorsOutlines: authorsOutlines(studio),
});

/** A stored or received state with the unsent events applied to it. */
export function progressOn(
  state: unknown,
  pending: GameEvent[],
  circumstances: Circumstances,
): Pick<AppData, 'base' | 'game'> {
  const { datedByNow, normalizeGameState, replayEvents } = rules();
  const base = normalizeGameState(state);
  const game =
    pending.length > 0
      ? replayEvents(base, pending.map(datedByNow), rulesOptions(circumstances))
      : base;
  return { base, game };
}

export function progressActions(
  { get, set }: Store,
  scheduleSync: () => void,
): Pick<AppActions, 'dispatch'> {
  return {
    dispatch(input, at = Date.now()) {
      const { session, game, pending } = get();
      if (!session) return null;
      const { applyEvent, cloneState } = rules();
      const day = input.t === 'freeze' ? input.day : dayKey(at);
      const event: GameEvent = { ...input, id: randomId('e'), at, day };
      const next = cloneState(game);
      if (!applyEvent(next, event, rulesOptions(get()))) return null;
      if (session.mode === 'local') {
        set({ base: next, game: next });
      } else {
        keepEvents(session.userId, [event]);
        set({ game: next, pending: [...pending, event] });
        scheduleSync();
      }
      saveUser(get());
      return event;
    },
  };
}

/** Call this when a new day may have begun: streak freezes are used before a repair is offered. */
export function autoFreeze(store: Store) {
  if (store.get().session) rules().beginDay(store);
}
