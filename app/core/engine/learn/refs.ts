import type { CatalogEntry } from '../../../content/catalog-row';
import type { ContentLocale, Course, Exercise, Lesson } from '../../../content/dsl';
import { catalogEntry } from '../../catalog/catalog';

// Units, lessons and exercises are identified by numbers. In a built-in course these are their
// places: lessons are counted from 0 over the whole course, not per unit, and exercises within
// their lesson. An author's course goes on growing, so its parts have numbers of their own, which
// stay when they move.

/** `<course>/<n>` */
export type LessonId = `${string}/${number}`;
/** `<course>/<n>/<i>`: exercise `i` of lesson `n`. */
export type ExerciseRef = `${string}/${number}/${number}`;

export interface FlatLesson {
  id: LessonId;
  n: number;
  /** The number of its unit. */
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

/** In the order of the course. */
export function flattenLessons(course: Course): FlatLesson[] {
  let place = 0;
  return course.units.flatMap(({ lessons, n: unit }, unitPlace) =>
    lessons.map((lesson, indexInUnit) => {
      const { n = place } = lesson;
      place += 1;
      return { id: lessonId(course.id, n), n, unit: unit ?? unitPlace, indexInUnit, lesson };
    }),
  );
}

export interface CourseExercise {
  ref: ExerciseRef;
  ex: Exercise;
}

export function lessonExercises(course: string, { n, lesson }: FlatLesson): CourseExercise[] {
  return lesson.exercises.map((ex, place) => ({ ref: exerciseRef(course, n, ex.n ?? place), ex }));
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
