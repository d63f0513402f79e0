import type { Course, Exercise } from '../../content/dsl';
import { courseColor } from '../../core/course-content';
import { courseExercises, isAutoChecked, lessonAt } from '../../core/engine/learn/course-tools';
import {
  type ExerciseRef,
  type FlatLesson,
  flattenLessons,
  type LessonId,
  lessonExercises,
  parseRef,
} from '../../core/engine/learn/refs';
import { gameConfig } from '../../core/engine/progress/game-config';
import type { MistakeEntry } from '../../core/engine/progress/game-state';
import type { PlayedLesson } from '../../core/engine/studio/course-doc';
import { shuffleRandomly } from '../exercise/shuffle';

export interface TheoryStep {
  kind: 'theory';
  lesson: PlayedLesson;
}

export interface ExerciseStep {
  kind: 'ex';
  ex: Exercise;
  /** The exercise's place in its own course. In a review, that may not be the session's course. */
  ref: ExerciseRef;
  /** Missed before in this session. */
  retry?: true;
}

export type SessionStep = TheoryStep | ExerciseStep;

/** The plan of a session. It never changes while the session runs. */
export interface SessionConfig {
  kind: 'lesson' | 'test' | 'practice' | 'review' | 'listen';
  course: Course;
  color: string;
  steps: SessionStep[];
  /** For the kind `lesson`. */
  lessonId?: LessonId;
  /** For the kind `test`. */
  unit?: number;
  title: string;
}

/** Undefined when the course has no such exercise (any more). */
export function exerciseStep(course: Course, ref: ExerciseRef): ExerciseStep | undefined {
  const lesson = lessonAt(course, parseRef(ref).n);
  const found = lesson && lessonExercises(course.id, lesson).find((own) => own.ref === ref);
  return found && { kind: 'ex', ...found };
}

/** The lesson, one exercise of the lesson before it and the oldest mistake that is due. */
export function buildLesson(
  course: Course,
  n: number,
  mistakes: readonly MistakeEntry[],
  now: number,
): SessionConfig | undefined {
  const lessons = flattenLessons(course);
  const place = lessons.findIndex((flat) => flat.n === n);
  const flat = lessons[place];
  if (!flat) return undefined;
  const { id, lesson } = flat;
  const stepsOf = (flat: FlatLesson) =>
    lessonExercises(course.id, flat).map((own): ExerciseStep => ({ kind: 'ex', ...own }));
  const exercises = stepsOf(flat);

  const before = lessons[place - 1];
  const warmUps = before ? stepsOf(before) : [];
  const warmUp = warmUps[Math.floor(Math.random() * warmUps.length)];
  if (warmUp) exercises.splice(2, 0, warmUp);

  const due = mistakes.find((mistake) => {
    const place = parseRef(mistake.ref);
    return place.course === course.id && place.n !== n && mistake.due <= now;
  });
  const missed = due && exerciseStep(course, due.ref);
  if (missed) exercises.push(missed);

  return {
    kind: 'lesson',
    course,
    color: courseColor(course.id),
    steps: [{ kind: 'theory', lesson }, ...exercises],
    lessonId: id,
    title: lesson.title,
  };
}

/** Random questions from the unit. `steps` is empty if the unit has no suitable exercises. */
export function buildUnitTest(course: Course, unit: number, title: string): SessionConfig {
  const questions = courseExercises(course, unit).filter(
    ({ ex }) => isAutoChecked(ex) || ex.type === 'order',
  );
  const steps = shuffleRandomly(questions)
    .slice(0, gameConfig.testQuestions)
    .map(({ ref }) => exerciseStep(course, ref)!);
  return { kind: 'test', course, color: courseColor(course.id), steps, unit, title };
}
