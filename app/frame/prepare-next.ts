import { firstCourses, visitorsOrder } from '../account/welcome/course-choice';
import { idleMoment } from '../core/device/idle-moment';
import type { Role } from '../core/engine/account/profile';
import { isTeacherOrOwner } from '../core/engine/learn/access';
import { useAppStore } from '../core/store';
import { loadProfile, loadSession } from '../core/store/user-storage';
import { loadHero } from '../ui/art/hero';
import { prepareRoute } from './prepare-route';

const learnerPaths = ['/learn', '/lesson/next/0', '/practice'];
const schoolPaths = ['/teacher', '/teacher/class/next', '/teacher/student/next'];
const adminPaths = ['/admin'];

/** The start screen comes first. A learner's start screen loads the course itself. */
function nextPaths(role: Role | undefined): string[] {
  if (role === 'admin') return adminPaths;
  return isTeacherOrOwner(role) ? schoolPaths : learnerPaths;
}

/** Loads the next screens in advance while the user reads the first one. */
export async function prepareNextScreens() {
  const { locale, loadCourse } = useAppStore.getState();
  // Read from storage, because the store has no session until the game's rules are loaded.
  const session = loadSession();
  if (session) {
    for (const path of nextPaths(loadProfile(session.userId)?.role)) {
      await prepareRoute(path);
      await idleMoment();
    }
    return;
  }
  await idleMoment();
  await prepareRoute('/try');
  // Loads all courses that the first choice shows, so that each can be started offline.
  const [first, ...others] = firstCourses(locale, null, visitorsOrder).filter(({ id }) =>
    visitorsOrder.includes(id),
  );
  await Promise.all([
    prepareRoute('/lesson/next/0'),
    first && loadCourse(first.id),
    loadHero('humo'),
  ]);
  for (const { id } of others) {
    await idleMoment();
    await loadCourse(id);
  }
}
