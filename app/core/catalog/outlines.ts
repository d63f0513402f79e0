import { builtInOutlines } from './built-in-outlines';

/** The shape of a course, for everything that counts its lessons without loading it. */
export interface CourseOutline {
  /** How many lessons each unit has. */
  units: readonly number[];
  lessonCount: number;
  exercises: number;
}

/** A built-in course without an outline isn't written yet and is offered nowhere. */
export const courseOutlines: Readonly<Record<string, CourseOutline>> = builtInOutlines;

/** Those of authors' courses, by id. Whoever counts with them keeps them: the server, the page. */
export type AuthorsOutlines = Pick<ReadonlyMap<string, CourseOutline>, 'get'>;

export function outlineOf(courseId: string, authors?: AuthorsOutlines): CourseOutline | undefined {
  return Object.hasOwn(courseOutlines, courseId)
    ? courseOutlines[courseId]
    : authors?.get(courseId);
}
