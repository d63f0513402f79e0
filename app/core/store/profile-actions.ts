import type { ApiError } from '../api/api-client';
import { call } from '../api/call';
import type { AppActions, Session } from './app-state';
import type { Store } from './store-part';
import type { StoreUpdater } from './store-updater';
import { forgetChanges, hasUnsentChanges, keepChanges, unsentChanges } from './unsent-changes';
import { saveUser } from './user-storage';

/**
 * Whether the server itself has refused the change. Any other error is worth another try, such as
 * the page that a school's web filter answers with: that page has no error code.
 */
function isRefusal({ status, code }: ApiError): boolean {
  return status >= 400 && !['generic', 'busy', 'unauthorized', 'tooMany'].includes(code);
}

export function createProfileActions({ get, set }: Store, updater: StoreUpdater) {
  const queues = new WeakMap<Session, Promise<void>>();

  async function send(session: Session) {
    let goesAlone = false;
    while (get().session === session && hasUnsentChanges(session.userId)) {
      const fields = Object.entries(unsentChanges(session.userId));
      const changes = Object.fromEntries(goesAlone ? fields.slice(0, 1) : fields);
      const isAnswered = await updater.ask(
        () => call('PATCH /api/me', { body: changes }),
        ({ number, answer, error }) => {
          if (error && !isRefusal(error)) return false;
          if (error && fields.length > 1 && !goesAlone) {
            // The server accepts all changes of a request or none, so they are now sent one by one:
            // a bad name must not cost the course and the goal.
            goesAlone = true;
            return true;
          }
          forgetChanges(session.userId, changes);
          if (answer) updater.takeProfile(answer.profile, number);
          return true;
        },
      );
      if (!isAnswered) return;
    }
  }

  /** One request at a time: of two that overlap, the older change could arrive last and win. */
  function sendChanges(session: Session): Promise<void> {
    const sent = (queues.get(session) ?? Promise.resolve()).then(() => send(session));
    queues.set(session, sent);
    return sent;
  }

  const actions: Pick<AppActions, 'updateProfile' | 'setProfile'> = {
    async updateProfile(changes) {
      const { session, profile } = get();
      if (!session || !profile) return;
      set({ profile: { ...profile, ...changes } });
      saveUser(get());
      if (session.mode !== 'server') return;
      keepChanges(session.userId, changes);
      await sendChanges(session);
    },
    setProfile: (profile) => updater.takeProfile(profile),
  };

  return { actions, sendChanges };
}
