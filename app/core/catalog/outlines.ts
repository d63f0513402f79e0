import { builtInOutlines } from './built-in-outlines';

/** The shape of a course, for everything that counts its lessons without loading it. */
export interface CourseOutline {
  /** How many lessons each unit has. */
  units: readonly number[];
  lessonCount: number;
  exercises: number;
  /** Only for authors' courses, whose units and lessons keep their numbers when they are moved. */
  numbers?: readonly UnitNumbers[];
  /** Only for authors' courses: all numbers that lessons and exercises ever had are below these. */
  given?: { lessons: number; exercises: number };
}

/**
 * Older versions identified the lessons of authors' courses by positions below this number. New
 * lessons there get numbers from here on, or stored progress could count them as learnt.
 */
export const firstNewLessonNumber = 150;

export interface UnitNumbers {
  n: number;
  /** In the order in which they are learnt. */
  lessons: readonly number[];
}

/** A built-in course without an outline isn't written yet and is offered nowhere. */
export const courseOutlines: Readonly<Record<string, CourseOutline>> = builtInOutlines;

/** The outlines of authors' courses, by id. The server and the page each keep their own. */
export type AuthorsOutlines = Pick<ReadonlyMap<string, CourseOutline>, 'get'>;

export function outlineOf(courseId: string, authors?: AuthorsOutlines): CourseOutline | undefined {
  return Object.hasOwn(courseOutlines, courseId)
    ? courseOutlines[courseId]
    : authors?.get(courseId);
}

/** All lesson numbers of the course are below this, including those of deleted lessons. */
export function nextLessonNumber({ given, lessonCount }: CourseOutline): number {
  return given?.lessons ?? lessonCount;
}

/**
 * The units and lessons in the order of the course. In built-in courses lessons never move, so
 * their positions serve as numbers.
 */
export function unitNumbers({ units, numbers }: CourseOutline): readonly UnitNumbers[] {
  if (numbers) return numbers;
  let next = 0;
  return units.map((lessons, n) => ({
    n,
    lessons: Array.from({ length: lessons }, () => next++),
  }));
}

export function hasLesson(outline: CourseOutline | undefined, n: number): boolean {
  return outline !== undefined && unitNumbers(outline).some(({ lessons }) => lessons.includes(n));
}
