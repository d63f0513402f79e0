import type { CatalogEntry } from '../../../content/catalog-row';
import type { ContentLocale, Course, Lesson } from '../../../content/dsl';
import { catalogEntry } from '../../catalog/catalog';

/** `<course>/<n>`: lessons are counted from 0 over the whole course, not per unit. */
export type LessonId = `${string}/${number}`;
/** `<course>/<n>/<i>`: `i` is the place of the exercise in its lesson, however it was shown. */
export type ExerciseRef = `${string}/${number}/${number}`;

export interface FlatLesson {
  id: LessonId;
  n: number;
  unit: number;
  indexInUnit: number;
  lesson: Lesson;
}

export function lessonId(course: string, n: number): LessonId {
  return `${course}/${n}`;
}

export function exerciseRef(course: string, n: number, i: number): ExerciseRef {
  return `${course}/${n}/${i}`;
}

/** A part that is missing or not a number becomes NaN, which no lesson or exercise has. */
export function parseRef(ref: string): { course: string; n: number; i: number } {
  const [course = '', n, i] = ref.split('/');
  return { course, n: parseIndex(n), i: parseIndex(i) };
}

function parseIndex(part: string | undefined): number {
  return part && /^\d+$/.test(part) ? Number(part) : Number.NaN;
}

export function flattenLessons(course: Course): FlatLesson[] {
  let n = 0;
  return course.units.flatMap(({ lessons }, unit) =>
    lessons.map((lesson, indexInUnit) => {
      const flat = { id: lessonId(course.id, n), n, unit, indexInUnit, lesson };
      n += 1;
      return flat;
    }),
  );
}

/** The language to load a course in: authors' courses have no row and come in every language. */
export function contentLocaleFor(
  entry: Pick<CatalogEntry, 'locales'> | undefined,
  locale: ContentLocale,
): ContentLocale {
  const offered = entry?.locales;
  if (!offered || offered.includes(locale)) return locale;
  return offered.includes('ru') ? 'ru' : (offered[0] ?? locale);
}

export function courseCacheKey(courseId: string, locale: ContentLocale): string {
  return `${contentLocaleFor(catalogEntry(courseId), locale)}/${courseId}`;
}
