import type { CatalogEntry } from '../../../content/catalog-row';
import { courseCatalog } from '../../catalog/catalog';
import { type AuthorsOutlines, outlineOf, unitNumbers } from '../../catalog/outlines';
import { lessonId } from '../learn/refs';
import type { CourseRecord } from './game-state';

export interface CourseProgress {
  done: number;
  total: number;
  complete: boolean;
  /** 0 to 1 */
  ratio: number;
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
  if (record?.exam) return { done: total, total, complete: true, ratio: 1 };
  let done = 0;
  for (const { n: unit, lessons } of unitNumbers(outline)) {
    done += record?.skipped.includes(unit)
      ? lessons.length
      : lessons.filter((n) => record?.done[lessonId(courseId, n)]).length;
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
  if (!outline || record?.exam) return undefined;
  return unitNumbers(outline)
    .filter(({ n }) => !record?.skipped.includes(n))
    .flatMap(({ lessons }) => lessons)
    .find((n) => !record?.done[lessonId(courseId, n)]);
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
  if (!record) return false;
  if (record.exam || record.done[lessonId(courseId, n)]) return true;
  const outline = outlineOf(courseId, authors);
  const unit = outline && unitNumbers(outline).find(({ lessons }) => lessons.includes(n));
  return unit !== undefined && record.skipped.includes(unit.n);
}
