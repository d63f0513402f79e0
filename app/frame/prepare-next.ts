import { useAppStore } from '../core/store';
import { loadSession } from '../core/store/user-storage';
import { loadHero } from '../ui/art/hero';
import { prepareScreen } from './route-screen';
import { rowFor, screenFor } from './routes';

/** As many as the first choice shows. */
const beginnersCourses = 8;

const idleMoment = () =>
  new Promise<unknown>((go) => {
    if ('requestIdleCallback' in window) requestIdleCallback(go, { timeout: 1000 });
    else setTimeout(go, 200);
  });

const prepareRoute = (path: string) =>
  prepareScreen(screenFor(rowFor(path).row, useAppStore.getState()), useAppStore.getState().locale);

/** While somebody reads the first screen, the way into a lesson is made ready. */
export async function prepareNextScreens() {
  const { locale, loadCourse } = useAppStore.getState();
  // The stored session: the rules that its progress waits for may still be on their way.
  if (loadSession()) {
    // Their own start screen comes first; it asks for the course itself.
    await prepareRoute('/learn');
    await idleMoment();
    await prepareRoute('/lesson/next/0');
    await idleMoment();
    await prepareRoute('/practice');
    return;
  }
  await idleMoment();
  await prepareRoute('/try');
  const { firstCourses } = await import('../account/welcome/course-choice');
  const [first, ...others] = firstCourses(locale, null, []).slice(0, beginnersCourses);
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
