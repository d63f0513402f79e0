import { useLayoutEffect } from 'react';
import { isChild } from '../core/engine/account/profile';
import { openAnew } from '../core/failed-parts';
import { useAppStore } from '../core/store';
import { setStarMode } from '../core/text';
import { lazyPart } from '../ui/lazy-part';
import { LoadError } from '../ui/load-error';
import { useRoute } from '../ui/router';
import { PageSpinner } from '../ui/spinner';
import { isStart } from './guards';
import { leadOn } from './lead-on';
import { RouteScreen } from './route-screen';
import { rowFor, screenFor } from './routes';

const ConsentUpdateSheet = lazyPart(() => import('./consent-update-sheet'), 'start');
const PageServices = lazyPart(() => import('./page-services'));

const retry = () => openAnew().catch(() => location.reload());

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

  // Before the screen is painted, so that nobody sees one that isn't theirs.
  useLayoutEffect(leadOn, [booted, session, profile, path]);

  const screen = screenFor(match.row, { session, profile });
  // A lesson, an exam or a duel, which fills the window, is finished first. Without a network nobody
  // could accept anything, and the lessons that are on the device would be out of reach.
  const mayAsk = session?.mode === 'server' && online && screen.tab !== undefined;
  const newDocs = (mayAsk && profile?.consents) || [];

  if (bootFailed) return <LoadError cause="network" onRetry={retry} />;
  // Whoever is signed in is led on from the welcome screen, so it needn't be drawn.
  if (!booted || (session && isStart(path))) return <PageSpinner />;
  return (
    <>
      <RouteScreen path={path} query={query} match={match} screen={screen} />
      {newDocs.length > 0 && <ConsentUpdateSheet docs={newDocs} />}
      <PageServices />
    </>
  );
}
