import { courseColor } from '../../core/course-content';
import { courseExercises, isAutoChecked } from '../../core/engine/learn/course-tools';
import { parseRef } from '../../core/engine/learn/refs';
import { isLessonDone } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { shuffleRandomly } from '../exercise/shuffle';
import { type ExerciseStep, exerciseStep } from '../session/session-config';
import { quickQuestions } from './quick-questions';

export interface BlitzPlan {
  courseId: string;
  color: string;
  /** Empty as long as no lesson is done. */
  questions: ExerciseStep[];
}

/** Questions from the finished lessons that can be answered with a tap or two. */
export async function planBlitz(): Promise<BlitzPlan> {
  const { game, profile, loadCourse } = useAppStore.getState();
  const courseId = profile?.course ?? 'python';
  const course = await loadCourse(courseId);
  const record = game.courses[courseId];
  const questions = courseExercises(course).filter(
    ({ ref, ex }) =>
      isAutoChecked(ex) && ex.type !== 'input' && isLessonDone(courseId, record, parseRef(ref).n),
  );
  return {
    courseId,
    color: courseColor(courseId),
    questions: shuffleRandomly(quickQuestions(questions)).map(
      ({ ref }) => exerciseStep(course, ref)!,
    ),
  };
}
