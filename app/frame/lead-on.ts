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

/** Whose page it is, if anybody's, and where in the history it became theirs. */
let since: { userId: string | undefined; entry: number } | undefined;
let lastPath: string | undefined;

/** Leads whoever stands before a screen that isn't theirs to one that is. */
export function leadOn() {
  const { booted, session, profile, game } = useAppStore.getState();
  if (!booted) return;
  const { path } = currentRoute();
  const { entry, cameBack } = historyPlace();
  const isSame = since?.userId === session?.userId;
  // Where somebody has just signed out, or goes back to afterwards, is no wish of the next person.
  const isLink = !since || isJustOpened() || (!session && isSame && !cameBack);
  // Who signs in here is led on by the form. In another window it leaves the screen of the person
  // before, whose lesson or exam would go on in the new one's name.
  const isBegunByOther = session && since?.userId && !isSame && path === lastPath;
  lastPath = path;
  if (!since || !isSame) since = { userId: session?.userId, entry };
  if (isBegunByOther) {
    navigate('/', { replace: true });
    return;
  }
  const target = guardTarget({
    path,
    ...rowFor(path),
    session,
    profile,
    isFromBefore: cameBack && entry < since.entry,
    // The guest's limit is the one guard that counts lessons; the rules are there once anybody is.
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
