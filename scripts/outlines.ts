import type { CatalogEntry } from '../app/content/catalog-row';
import type { ContentLocale, Course } from '../app/content/dsl';
import { courseCatalog } from '../app/core/catalog/catalog';
import { courseLoaders } from '../app/core/catalog/loaders';
import type { CourseOutline } from '../app/core/catalog/outlines';
import { courseLocales } from '../app/core/engine/learn/course-tools';
import type { UnitTitles } from '../app/i18n/dictionary';

export type Editions = Partial<Record<ContentLocale, Course>>;

/** The courses that have been written, at least in one language. */
export const writtenCourses: readonly CatalogEntry[] = courseCatalog.filter((entry) =>
  courseLocales(entry).some((locale) => courseLoaders[locale][entry.id]),
);

export async function loadEditions(entry: CatalogEntry): Promise<Editions> {
  const editions: Editions = {};
  for (const locale of courseLocales(entry)) {
    const load = courseLoaders[locale][entry.id];
    if (!load)
      throw new Error(`${entry.id}/${locale}: the catalogue offers it, but it has no loader`);
    editions[locale] = (await load()).default;
  }
  return editions;
}

export function outlineOfCourse({ units }: Course): CourseOutline {
  const lessons = units.flatMap((unit) => unit.lessons);
  return {
    units: units.map((unit) => unit.lessons.length),
    lessonCount: lessons.length,
    exercises: lessons.reduce((sum, { exercises }) => sum + exercises.length, 0),
  };
}

export function titlesOfCourse({ units }: Course): UnitTitles[] {
  return units.map((unit) => [unit.title, ...unit.lessons.map((lesson) => lesson.title)]);
}
