import type { Course } from '../../content/dsl';
import { courseColor } from '../../core/course-content';
import { courseExercises } from '../../core/engine/learn/course-tools';
import { parseRef } from '../../core/engine/learn/refs';
import { begunLanguages, isLessonDone } from '../../core/engine/progress/course-progress';
import { useAppStore } from '../../core/store';
import { shuffleRandomly } from '../exercise/shuffle';
import { type ExerciseStep, exerciseStep, type SessionConfig } from './session-config';

export type PracticeMode = 'review' | 'mix' | 'listen';
export type PracticePlan = Omit<SessionConfig, 'title'>;

const reviewSize = 10;
const roundSize = 8;
const reviewColor = '#E8415C';

/** Undefined when there is nothing to practise yet. Rejects when what there is can't be fetched. */
export function planPractice(mode: PracticeMode): Promise<PracticePlan | undefined> {
  return mode === 'review' ? planReview() : planRound(mode);
}

/** The mistakes that have waited longest, those that aren't due yet after the others. */
async function planReview(): Promise<PracticePlan | undefined> {
  const { game, loadCourse } = useAppStore.getState();
  const picked = [...game.mistakes].sort((a, b) => a.due - b.due).slice(0, reviewSize);
  const courses = new Map<string, Course>();
  let failure: unknown;
  for (const id of new Set(picked.map(({ ref }) => parseRef(ref).course))) {
    try {
      courses.set(id, await loadCourse(id));
    } catch (error) {
      failure = error;
    }
  }

  const steps = picked.flatMap(({ ref }) => {
    const course = courses.get(parseRef(ref).course);
    return (course && exerciseStep(course, ref)) ?? [];
  });
  if (failure && steps.length === 0) throw failure;
  const [first] = steps;
  const course = first && courses.get(parseRef(first.ref).course);
  return course && { kind: 'review', course, color: reviewColor, steps };
}

/** Exercises of lessons that are done, in any order. */
async function planRound(mode: 'mix' | 'listen'): Promise<PracticePlan | undefined> {
  const { game, profile, loadCourse } = useAppStore.getState();
  const courseId =
    mode === 'mix'
      ? (profile?.course ?? 'python')
      : shuffleRandomly(begunLanguages(game.courses))[0]?.id;
  if (!courseId) return undefined;
  const record = game.courses[courseId];
  const course = await loadCourse(courseId);
  const exercises = courseExercises(course).filter(
    ({ ref, ex }) =>
      isLessonDone(courseId, record, parseRef(ref).n) &&
      (mode === 'mix' || ex.type === 'listen' || (ex.type === 'build' && ex.say)),
  );
  const steps = shuffleRandomly(exercises)
    .slice(0, roundSize)
    .map(({ ref }): ExerciseStep => exerciseStep(course, ref)!);
  if (steps.length === 0) return undefined;
  const kind = mode === 'mix' ? 'practice' : 'listen';
  return { kind, course, color: courseColor(courseId), steps };
}
