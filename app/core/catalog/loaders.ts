import type {
  CourseFamily,
  CourseGlossary,
  CourseLoader,
  ExplainLoader,
} from '../../content/course-family';
import type { ContentLocale, Course, GlossaryTerm } from '../../content/dsl';
import { applyOverlay } from '../../content/explain';
import * as allFamilies from './families';

// Not part of the built page, which gets the same courses as data; see scripts/page-build.ts.

const families: CourseFamily[] = Object.values(allFamilies);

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
      if (load) loaders[id] = () => withGlossary(withExplain(locale, load()));
    }
  }
  return loaders;
}

export const explainLoaders: Readonly<Record<string, ExplainLoader>> = Object.fromEntries(
  families.flatMap(({ explain }) => Object.entries(explain ?? {})),
);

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

export const glossaryLoaders: Readonly<Record<string, () => Promise<CourseGlossary>>> =
  Object.fromEntries(families.flatMap(({ glossary }) => Object.entries(glossary ?? {})));

async function withGlossary(edition: Promise<{ default: Course }>): Promise<{ default: Course }> {
  const module = await edition;
  const { id } = module.default;
  if (glossaryLoaders[id]) module.default.glossary ??= await glossaryForCourse(id);
  return module;
}

async function glossaryForCourse(courseId: string): Promise<GlossaryTerm[]> {
  const glossary = await glossaryLoaders[courseId]?.();
  const terms = new Map<string, GlossaryTerm>();
  for (const term of [...(glossary?.glossaryTerms ?? []), ...(glossary?.glossaryExtra ?? [])]) {
    if (!terms.has(term.id)) terms.set(term.id, term);
  }
  return [...terms.values()];
}

/** The terms of all courses, for a page that lists them. */
export async function loadGlossary(): Promise<{ default: GlossaryTerm[] }> {
  const terms = await Promise.all(Object.keys(glossaryLoaders).map(glossaryForCourse));
  return { default: terms.flat() };
}
