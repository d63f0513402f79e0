import type { CatalogEntry } from '../app/content/catalog-row';
import type { ContentLocale, Course, LocalizedText } from '../app/content/dsl';
import { courseCatalog } from '../app/core/catalog/catalog';
import { courseLoaders } from '../app/core/catalog/loaders';
import type { CourseOutline } from '../app/core/catalog/outlines';
import { courseLocales } from '../app/core/engine/learn/course-tools';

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

/** A language that the course isn't written in repeats the titles of another one. */
export function outlineFromEditions(editions: Editions): CourseOutline {
  const model = editions.ru ?? editions.en ?? editions.uz;
  if (!model) throw new Error('A course without editions has no outline');
  const inAll = (title: (course: Course) => string | undefined): LocalizedText => {
    const titleIn = (locale: ContentLocale) => {
      const text = title(editions[locale] ?? model);
      if (text === undefined) {
        throw new Error(
          `${model.id}/${locale}: has other units or lessons than the other languages`,
        );
      }
      return text;
    };
    return { ru: titleIn('ru'), uz: titleIn('uz'), en: titleIn('en') };
  };

  const lessons = model.units.flatMap((unit) => unit.lessons);
  return {
    units: model.units.map((unit, u) => ({
      title: inAll((course) => course.units[u]?.title),
      lessons: unit.lessons.map((_, n) => inAll((course) => course.units[u]?.lessons[n]?.title)),
    })),
    lessonCount: lessons.length,
    exercises: lessons.reduce((sum, lesson) => sum + lesson.exercises.length, 0),
  };
}
