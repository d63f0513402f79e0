import type { CatalogEntry } from '../../../content/catalog-row';
import { courseCatalog } from '../../catalog/catalog';
import {
  type AuthorsOutlines,
  firstNewLessonNumber,
  outlineOf,
  unitNumbers,
} from '../../catalog/outlines';
import { lessonId } from '../learn/refs';
import type { CourseRecord } from './game-state';

export interface CourseProgress {
  done: number;
  total: number;
  complete: boolean;
  /** 0 to 1 */
  ratio: number;
}

/** `n` and `unit` are numbers as in refs.ts. A passed exam counts for all lessons it was about. */
function isLearnt(course: string, record: CourseRecord | undefined, n: number, unit?: number) {
  if (!record) return false;
  const { exam, done, skipped } = record;
  if (exam && n < (exam.before ?? firstNewLessonNumber)) return true;
  return done[lessonId(course, n)] !== undefined || skipped.some((passed) => passed === unit);
}

/** Counts by the outline, so that no course has to be loaded. */
export function courseProgress(
  courseId: string,
  record: CourseRecord | undefined,
  authors?: AuthorsOutlines,
): CourseProgress {
  const outline = outlineOf(courseId, authors);
  const total = outline?.lessonCount ?? 0;
  if (!outline || total === 0) return { done: 0, total, complete: false, ratio: 0 };
  let done = 0;
  for (const { n: unit, lessons } of unitNumbers(outline)) {
    done += lessons.filter((n) => isLearnt(courseId, record, n, unit)).length;
  }
  return { done, total, complete: done >= total, ratio: done / total };
}

/** The number of the lesson to go on with; undefined once all are done. */
export function firstOpenLesson(
  courseId: string,
  record: CourseRecord | undefined,
  authors?: AuthorsOutlines,
): number | undefined {
  const outline = outlineOf(courseId, authors);
  for (const { n: unit, lessons } of outline ? unitNumbers(outline) : []) {
    const open = lessons.find((n) => !isLearnt(courseId, record, n, unit));
    if (open !== undefined) return open;
  }
  return undefined;
}

/** The language courses that have a finished lesson. */
export function begunLanguages(courses: Readonly<Record<string, CourseRecord>>): CatalogEntry[] {
  return courseCatalog.filter(
    ({ id, category, status }) =>
      category === 'languages' &&
      status !== 'soon' &&
      Object.keys(courses[id]?.done ?? {}).length > 0,
  );
}

export function isLessonDone(
  courseId: string,
  record: CourseRecord | undefined,
  n: number,
  authors?: AuthorsOutlines,
): boolean {
  const outline = outlineOf(courseId, authors);
  const unit = outline && unitNumbers(outline).find(({ lessons }) => lessons.includes(n));
  return isLearnt(courseId, record, n, unit?.n);
}
