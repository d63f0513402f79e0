import { ladder } from '../../../courses/ladder/loaders';
import { python } from '../../../courses/programming/python/loaders';
import type { CourseFamily, CourseLoader, ExplainLoader } from '../../content/course-family';
import type { ContentLocale, Course } from '../../content/dsl';
import { applyOverlay } from '../../content/explain';

const families: CourseFamily[] = [python, ladder];

export const explainLoaders: Readonly<Record<string, ExplainLoader>> = Object.fromEntries(
  families.flatMap(({ explain }) => Object.entries(explain ?? {})),
);

/** Every loader gives the same course object for as long as the program runs. */
export const courseLoaders: Readonly<
  Record<ContentLocale, Readonly<Record<string, CourseLoader>>>
> = {
  ru: loadersIn('ru'),
  uz: loadersIn('uz'),
  en: loadersIn('en'),
};

function loadersIn(locale: ContentLocale): Record<string, CourseLoader> {
  // Without a prototype, so that an id from an address never finds `constructor`.
  const loaders: Record<string, CourseLoader> = Object.create(null);
  for (const { courses } of families) {
    for (const [id, editions] of Object.entries(courses)) {
      const load = editions[locale];
      if (load) loaders[id] = () => withExplain(locale, load());
    }
  }
  return loaders;
}

/** Adds the simpler and the deeper explanations, if the course has them. */
export async function withExplain(
  locale: ContentLocale,
  edition: Promise<{ default: Course }>,
): Promise<{ default: Course }> {
  const module = await edition;
  const loadOverlay = explainLoaders[module.default.id];
  if (!loadOverlay) return module;
  const overlay = await loadOverlay();
  return { default: applyOverlay(module.default, locale, overlay.default) };
}
