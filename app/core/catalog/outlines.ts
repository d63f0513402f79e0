import type { LocalizedText } from '../../content/dsl';
import { builtInOutlines } from './outlines/all';

/** The shape of a course, for screens that don't load its content. */
export interface CourseOutline {
  units: { title: LocalizedText; lessons: LocalizedText[] }[];
  lessonCount: number;
  exercises: number;
}

/** A built-in course without an outline isn't written yet and is offered nowhere. */
export const courseOutlines: Readonly<Record<string, CourseOutline>> = builtInOutlines;

const authorsOutlines = new Map<string, CourseOutline>();

/** For an author's course, once the server has sent it. */
export function registerOutline(courseId: string, outline: CourseOutline): void {
  authorsOutlines.set(courseId, outline);
}

export function outlineOf(courseId: string): CourseOutline | undefined {
  return Object.hasOwn(courseOutlines, courseId)
    ? courseOutlines[courseId]
    : authorsOutlines.get(courseId);
}
