import { guestLessonsDone } from '../account/welcome/guest-limit';
import { rememberWantedCourse, takeAfterLogin, takeWantedCourse } from '../core/intents';
import { useAppStore } from '../core/store';
import { loadedRules } from '../core/store/rules';
import { currentRoute, navigate } from '../ui/router';
import { guardTarget } from './guards';
import { rowFor } from './routes';

/** Leads whoever stands before a screen that isn't theirs to one that is. */
export function leadOn() {
  const { booted, session, profile, game } = useAppStore.getState();
  if (!booted) return;
  const { path } = currentRoute();
  const target = guardTarget({
    path,
    ...rowFor(path),
    session,
    profile,
    // The guest's limit is the one guard that counts lessons; the rules are there once anybody is.
    lessonsDone: guestLessonsDone(game.courses),
    isLessonDone: (course, n) =>
      loadedRules()?.isLessonDone(course, game.courses[course], n) ?? false,
    takeAfterLogin,
    takeWantedCourse,
    rememberWantedCourse,
  });
  if (target) navigate(target, { replace: true });
}
