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

/** Their own start screen comes first; a learner's asks for the course itself. */
function nextPaths(role: Role | undefined): string[] {
  if (role === 'admin') return adminPaths;
  return isTeacherOrOwner(role) ? schoolPaths : learnerPaths;
}

/** While somebody reads the first screen, the way into a lesson is made ready. */
export async function prepareNextScreens() {
  const { locale, loadCourse } = useAppStore.getState();
  // The stored session: the rules that its progress waits for may still be on their way.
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
  const { firstCourses, visitorsOrder } = await import('../account/welcome/course-choice');
  // Whoever goes offline before choosing can begin each course that the first choice shows.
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
