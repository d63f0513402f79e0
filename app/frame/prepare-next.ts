import { useAppStore } from '../core/store';
import { loadSession } from '../core/store/user-storage';
import { loadHero } from '../ui/art/hero';
import { prepareRoute } from './route-screen';

/** As many as the first choice shows. */
const beginnersCourses = 8;

const idleMoment = () =>
  new Promise<unknown>((go) => {
    if ('requestIdleCallback' in window) requestIdleCallback(go, { timeout: 1000 });
    else setTimeout(go, 200);
  });

/** While somebody reads the first screen, the way into a lesson is made ready, one piece after another. */
export async function prepareNextScreens() {
  const { locale, loadCourse } = useAppStore.getState();
  const prepare = async (...paths: string[]) => {
    for (const path of paths) {
      await prepareRoute(path, locale);
      await idleMoment();
    }
  };
  await idleMoment();
  // The stored one: the rules that its progress waits for may still be on their way.
  if (loadSession()) {
    // Their own start screen comes first; it asks for the course itself.
    await prepare('/learn', '/lesson/next/0');
    return;
  }
  await prepare('/try', '/lesson/next/0');
  await loadHero('humo');
  const { firstCourses } = await import('../account/welcome/course-choice');
  for (const { id } of firstCourses(locale, null, []).slice(0, beginnersCourses)) {
    await loadCourse(id);
    await idleMoment();
  }
}
