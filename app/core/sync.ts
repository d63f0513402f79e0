import type { AppData, Session } from './app-state';
import { hasUnsentChanges } from './profile-data';
import { serverApi } from './server-api';
import type { ServerLine } from './server-line';
import { refuseSession } from './sign-out';
import { saveJson, userKey } from './storage';
import type { Store } from './store-part';

const batchSize = 200;
const delayMs = 1500;

/** Whether the server has not heard everything yet. */
export function hasUnsent({ session, pending }: AppData): boolean {
  return session?.mode === 'server' && (pending.length > 0 || hasUnsentChanges(session.userId));
}

export function createSync(
  store: Store,
  line: ServerLine,
  sendProfileChanges: (session: Session) => Promise<boolean>,
) {
  const { get, set } = store;
  let lastRun = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function sendEvents(session: Session): Promise<boolean> {
    while (get().session === session) {
      const batch = get().pending.slice(0, batchSize);
      const reply = await line.ask(() => serverApi.sync(batch));
      if (!reply) return false;
      if (reply.error) {
        if (reply.error.code === 'network') set({ online: false });
        if (reply.error.code === 'unauthorized') refuseSession(store);
        return false;
      }
      const { accepted, rejected, state, profile } = reply.answer;
      const named = new Set([accepted, rejected].flat());
      // The list of this moment, not the one that was sent: events may have come since.
      const { pending } = get();
      const left = pending.filter(({ id }) => !named.has(id));
      line.takeProfile(profile, reply.number);
      line.takeState(state, reply.number, left);
      const lastSync = Date.now();
      set({ online: true, lastSync });
      saveJson(userKey(session.userId, 'lastSync'), lastSync);
      // A server that names none of the events would be asked the same for ever.
      const goesOn = batch.length === batchSize && left.length > 0 && left.length < pending.length;
      if (!goesOn) return true;
    }
    return false;
  }

  async function sync(force = false): Promise<boolean> {
    const { session, syncing } = get();
    if (session?.mode !== 'server' || (syncing && !force)) return false;
    lastRun += 1;
    const run = lastRun;
    set({ syncing: true });
    const isReachable = !hasUnsentChanges(session.userId) || (await sendProfileChanges(session));
    if (!isReachable && get().session === session) set({ online: false });
    const isDone = isReachable && (await sendEvents(session));
    if (run === lastRun) set({ syncing: false });
    return isDone;
  }

  return {
    sync,
    /** A burst of events leads to one request, after the last of them. */
    scheduleSync() {
      clearTimeout(timer);
      timer = setTimeout(() => get().sync(), delayMs);
    },
  };
}
