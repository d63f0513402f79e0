import { call } from '../api/call';
import { loadJson, saveJson, userKey } from '../device/storage';
import type { SyncAnswer } from '../engine/calls';
import type { GameEvent } from '../engine/progress/game-state';
import type { AppData, Session } from './app-state';
import { loadedRules } from './rules';
import type { Store } from './store-part';
import type { StoreUpdater } from './store-updater';
import { hasUnsentChanges } from './unsent-changes';
import { forgetEvents, keepEvents } from './user-storage';

const batchSize = 200;
const delayMs = 1500;

/** Whether there are events or profile changes that the server hasn't answered yet. */
export function hasUnsent({ session, pending }: AppData): boolean {
  return session?.mode === 'server' && (pending.length > 0 || hasUnsentChanges(session.userId));
}

/** `more`: events are waiting that weren't sent yet. */
type Outcome = 'failed' | 'more' | 'done';

export function createSync(
  store: Store,
  updater: StoreUpdater,
  sendProfileChanges: (session: Session) => Promise<void>,
) {
  const { get, set } = store;
  let lastRun = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function takeAnswer(answer: SyncAnswer, number: number, sent: GameEvent[]): Outcome {
    const { accepted, rejected, now, copy } = answer;
    // The list of this moment, not the one that was sent: events may have come since.
    const { pending, session } = get();
    const named = new Set([...accepted, ...rejected]);
    const isRefused = new Set(rejected);
    const refused = pending.filter(({ id }) => isRefused.has(id));
    const waiting = pending.filter(({ id }) => !named.has(id));
    const { byOwnClock, keepCounted, tellWrongDate, withRightDate } = loadedRules()!;
    const again = withRightDate({
      refused,
      queue: pending,
      left: waiting,
      state: answer.state,
      serverNow: now,
    });
    const left = [...again, ...waiting];
    set({ online: true });
    keepEvents(session!.userId, again);
    const counted = pending.filter(({ id }) => accepted.includes(id));
    keepCounted(session!.userId, counted, now);
    forgetEvents(session!.userId, [...named]);
    saveJson(userKey(session!.userId, 'copy'), copy);
    updater.takeProfile(answer.profile, number);
    updater.takeState(byOwnClock(answer.state, now), number, left);
    tellWrongDate(store, now);
    // Stops at an event that the server neither accepts nor refuses: it would be sent for ever.
    return left.length > 0 && sent.every(({ id }) => id !== left[0]!.id) ? 'more' : 'done';
  }

  async function sendEvents(): Promise<boolean> {
    const { session } = get();
    const { userId } = session!;
    let copy = loadJson<number | undefined>(userKey(userId, 'copy'), undefined);
    // What a server has lost that was restored from a backup: it gets this before anything new.
    let lost: GameEvent[] = [];
    while (get().session === session) {
      const batch = [...lost, ...get().pending].slice(0, batchSize);
      const outcome = await updater.ask(
        () => call('POST /api/sync', { body: { events: batch, copy }, timeout: 20_000 }),
        ({ number, answer, error }): Outcome => {
          if (error) {
            if (error.code === 'network') set({ online: false });
            return 'failed';
          }
          // Its database then has another number.
          const isRestored = copy !== undefined && answer.copy !== copy;
          lost = isRestored ? loadedRules()!.countedEvents(userId) : lost.slice(batchSize);
          copy = answer.copy;
          return isRestored || lost.length > 0 ? 'more' : takeAnswer(answer, number, batch);
        },
      );
      if (outcome !== 'more') return outcome === 'done';
    }
    return false;
  }

  async function sync(force = false): Promise<boolean> {
    const { session, syncing } = get();
    if (session?.mode !== 'server' || (syncing && !force)) return false;
    lastRun += 1;
    const run = lastRun;
    set({ syncing: true });
    if (hasUnsentChanges(session.userId)) await sendProfileChanges(session);
    const isDone = get().session === session && (await sendEvents());
    if (get().session === session && run === lastRun) set({ syncing: false });
    return isDone;
  }

  return {
    sync,
    /** Debounced: several events in a row lead to one request, after the last of them. */
    scheduleSync() {
      clearTimeout(timer);
      // Another sync may have sent the events already.
      timer = setTimeout(() => hasUnsent(get()) && get().sync(), delayMs);
    },
  };
}
