import { builtInOutlines } from './built-in-outlines';

/** The shape of a course, for everything that counts its lessons without loading it. */
export interface CourseOutline {
  /** How many lessons each unit has. */
  units: readonly number[];
  lessonCount: number;
  exercises: number;
  /** Of an author's course, whose parts keep their numbers wherever they move. */
  numbers?: readonly UnitNumbers[];
  /** The numbers that an author's course has ever given are below these. */
  given?: { lessons: number; exercises: number };
}

/**
 * Lessons of authors' courses were once known by their places, which were below this. New lessons of such
 * a course get numbers from here on, so that none counts as learnt for another one's place.
 */
export const lessonPlaces = 150;

export interface UnitNumbers {
  n: number;
  /** In the order in which they are learnt. */
  lessons: readonly number[];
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

/** How far the numbers of its lessons go, those of deleted ones included. */
export function lessonsGiven({ given, lessonCount }: CourseOutline): number {
  return given?.lessons ?? lessonCount;
}

/** In the order of the course. Built-in courses never move a lesson: there places are the numbers. */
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
