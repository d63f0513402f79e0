import { useEffect, useLayoutEffect } from 'react';
import { guestLessonsDone } from '../account/welcome/guest-limit';
import { saveJson } from '../core/device/storage';
import { isChild } from '../core/engine/account/profile';
import {
  referralKey,
  rememberWantedCourse,
  takeAfterLogin,
  takeWantedCourse,
} from '../core/intents';
import { useAppStore } from '../core/store';
import { loadedRules } from '../core/store/rules';
import { setStarMode } from '../core/text';
import { lazyPart } from '../ui/lazy-part';
import { LoadError } from '../ui/load-error';
import { navigate, useRoute } from '../ui/router';
import { guardTarget, isStart } from './guards';
import { RouteFallback, RouteScreen } from './route-screen';
import { rowFor, screenFor } from './routes';

const ConsentUpdateSheet = lazyPart(() => import('./consent-update-sheet'), 'start');
const PageServices = lazyPart(() => import('./page-services'));

/** An invitation code in the address is kept for the registration, which may come days later. */
function captureReferral(query: URLSearchParams) {
  const code = query.get('ref') || new URLSearchParams(location.search).get('ref');
  if (code) saveJson(referralKey, code.toUpperCase().slice(0, 12));
}

/** The guest's limit is the one guard that counts lessons; the rules are there once anybody is. */
function guestProgress() {
  const { courses } = useAppStore.getState().game;
  return {
    lessonsDone: guestLessonsDone(courses),
    isLessonDone: (course: string, n: number) =>
      loadedRules()?.isLessonDone(course, courses[course], n) ?? false,
  };
}

export function AppRoot() {
  const booted = useAppStore((state) => state.booted);
  const bootFailed = useAppStore((state) => state.bootFailed);
  const session = useAppStore((state) => state.session);
  const profile = useAppStore((state) => state.profile);
  const { path, query } = useRoute();
  const match = rowFor(path);

  const kidsMode = isChild(profile);
  setStarMode(kidsMode);
  useLayoutEffect(() => {
    document.documentElement.dataset.kids = kidsMode ? '1' : '0';
  }, [kidsMode]);

  useEffect(() => {
    captureReferral(query);
  }, []);

  // Before the screen is painted, so that nobody sees one that isn't theirs.
  useLayoutEffect(() => {
    if (!booted) return;
    const target = guardTarget({
      path,
      ...match,
      session,
      profile,
      ...guestProgress(),
      takeAfterLogin,
      takeWantedCourse,
      rememberWantedCourse,
    });
    if (target) navigate(target, { replace: true });
  }, [booted, session, profile, path]);

  const newDocs = session?.mode === 'server' ? (profile?.consents ?? []) : [];

  if (bootFailed) return <LoadError cause="network" onRetry={() => location.reload()} />;
  // Whoever is signed in is led on from the welcome screen, so it needn't be drawn.
  if (!booted || (session && isStart(path))) return <RouteFallback />;
  return (
    <>
      <RouteScreen
        path={path}
        query={query}
        match={match}
        screen={screenFor(match.row, { session, profile })}
      />
      {newDocs.length > 0 && <ConsentUpdateSheet docs={newDocs} />}
      <PageServices />
    </>
  );
}
