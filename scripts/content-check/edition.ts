import type { ContentLocale, Course, Exercise, Lesson } from '../../app/content/dsl';
import type { Finding, Place } from './finding';

/** A course in one of its languages. */
export interface Edition {
  id: string;
  locale: ContentLocale;
  course: Course;
}

export interface PlacedLesson {
  unit: number;
  /** Counted over the whole course. */
  n: number;
  lesson: Lesson;
}

export interface PlacedExercise {
  unit: number;
  place: { lesson: number; exercise: number };
  exercise: Exercise;
}

export function lessonsOf({ course }: Edition): PlacedLesson[] {
  return course.units
    .flatMap(({ lessons }, unit) => lessons.map((lesson) => ({ unit, lesson })))
    .map((placed, n) => ({ ...placed, n }));
}

export function exercisesOf(edition: Edition): PlacedExercise[] {
  return lessonsOf(edition).flatMap(({ unit, n, lesson }) =>
    lesson.exercises.map((exercise, i) => ({
      unit,
      place: { lesson: n, exercise: i },
      exercise,
    })),
  );
}

export function findingIn({ id, locale }: Edition, place: Place, text: string): Finding {
  return { course: id, locale, ...place, text };
}
