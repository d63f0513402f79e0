import { useLayoutEffect } from 'react';
import { isChild } from '../core/engine/account/profile';
import { reloadIfOnline } from '../core/failed-parts';
import { useAppStore } from '../core/store';
import { setStarMode } from '../core/text';
import { lazyPart } from '../ui/lazy-part';
import { LoadError } from '../ui/load-error';
import { useRoute } from '../ui/router';
import { PageSpinner } from '../ui/spinner';
import { isStart } from './guards';
import { redirectIfNeeded } from './redirect';
import { RouteScreen } from './route-screen';
import { rowFor, screenFor } from './routes';

const ConsentUpdateSheet = lazyPart(() => import('./consent-update-sheet'), 'start');
const PageServices = lazyPart(() => import('./page-services'));

const retry = () => reloadIfOnline().catch(() => location.reload());

export function AppRoot() {
  const booted = useAppStore((state) => state.booted);
  const bootFailed = useAppStore((state) => state.bootFailed);
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  const online = useAppStore((state) => state.online);
  const { path, query } = useRoute();
  const match = rowFor(path);

  const kidsMode = isChild(profile);
  setStarMode(kidsMode);
  useLayoutEffect(() => {
    document.documentElement.dataset.kids = kidsMode ? '1' : '0';
  }, [kidsMode]);

  // Redirects before the first paint, so that nobody sees a screen that isn't meant for them.
  useLayoutEffect(redirectIfNeeded, [booted, session, profile, path]);

  const screen = screenFor(match.row, { session, profile });
  // Not in screens without a tab: a lesson, an exam or a duel is finished first. And not offline:
  // nobody could accept the documents, and the lessons on the device would be blocked.
  const mayAsk = session?.mode === 'server' && online && screen.tab !== undefined;
  const newDocs = (mayAsk && profile?.consents) || [];

  if (bootFailed) return <LoadError cause="network" onRetry={retry} />;
  // Signed-in users are redirected from the welcome screen, so it isn't rendered for them.
  if (!booted || (session && isStart(path))) return <PageSpinner />;
  return (
    <>
      <RouteScreen path={path} query={query} match={match} screen={screen} />
      {newDocs.length > 0 && <ConsentUpdateSheet docs={newDocs} />}
      <PageServices />
    </>
  );
}
