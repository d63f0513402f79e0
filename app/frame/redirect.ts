import { guestLessonsDone } from '../account/welcome/guest-limit';
import { isJustOpened } from '../core/device/just-opened';
import {
  rememberAfterLogin,
  rememberWantedCourse,
  takeAfterLogin,
  takeWantedCourse,
} from '../core/intents';
import { useAppStore } from '../core/store';
import { loadedRules } from '../core/store/rules';
import { currentRoute, historyPlace, navigate } from '../ui/router';
import { guardTarget } from './guards';
import { rowFor } from './routes';

/** The user of this page, or undefined for a visitor, and the history entry at which this began. */
let since: { userId: string | undefined; entry: number } | undefined;
let lastPath: string | undefined;

/** Redirects the user if the current screen isn't meant for them. */
export function redirectIfNeeded() {
  const { booted, session, profile, game } = useAppStore.getState();
  if (!booted) return;
  const { path } = currentRoute();
  const { entry, cameBack } = historyPlace();
  const isSame = since?.userId === session?.userId;
  // Only a link's address is remembered for after the sign-in: not the screen on which the last
  // user signed out, nor one to which somebody goes back.
  const isLink = !since || isJustOpened() || (!session && isSame && !cameBack);
  // Another user has signed in, in another window. The last user's lesson or exam must not go on
  // here in the new one's name. (A sign-in in this window leads to the next screen by itself.)
  const isSamePath = path === lastPath;
  const isBegunByOther = session && since?.userId && !isSame && isSamePath;
  lastPath = path;
  if (!since || !isSame) since = { userId: session?.userId, entry };
  if (isBegunByOther) {
    navigate('/', { replace: true });
    return;
  }
  // A lesson, an exam or a match is finished first: the learner may have got another role meanwhile,
  // or left the class and now be asked for the birth date.
  if (isSame && isSamePath && 'ovxSessionBack' in globalThis) return;
  const target = guardTarget({
    path,
    ...rowFor(path),
    session,
    profile,
    isFromBefore: cameBack && entry < since.entry,
    // Only the limit for guests needs these two. The rules are loaded once there is a session.
    lessonsDone: guestLessonsDone(game.courses),
    isLessonDone: (course, n) =>
      loadedRules()?.isLessonDone(course, game.courses[course], n) ?? false,
    takeAfterLogin,
    takeWantedCourse,
    rememberWantedCourse: (id) => isLink && rememberWantedCourse(id),
    rememberPlace: () => isLink && rememberAfterLogin(location.hash.slice(1)),
  });
  if (target) navigate(target, { replace: true });
}
