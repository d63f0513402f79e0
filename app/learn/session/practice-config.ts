import type { Course } from '../../content/dsl';
import { courseColor } from '../../core/course-content';
import { courseExercises } from '../../core/engine/learn/course-tools';
import { type ExerciseRef, parseRef } from '../../core/engine/learn/refs';
import { begunLanguages, isLessonDone } from '../../core/engine/progress/course-progress';
import type { ErrorCode } from '../../core/engine/refusals';
import { isStudioCourseId } from '../../core/engine/studio/course-id';
import { useAppStore } from '../../core/store';
import { shuffleRandomly } from '../exercise/shuffle';
import { type ExerciseStep, exerciseStep, type SessionConfig } from './session-config';

export type PracticeMode = 'review' | 'mix' | 'listen';
export type PracticePlan = Omit<SessionConfig, 'title'>;

const reviewSize = 10;
const roundSize = 8;
const reviewColor = '#E8415C';

/** Undefined if there is nothing to practise yet. Rejects if the courses can't be fetched. */
export function planPractice(mode: PracticeMode): Promise<PracticePlan | undefined> {
  return mode === 'review' ? planReview() : planRound(mode);
}

/** Loads each course once, also if that fails. */
function once(load: (id: string) => Promise<Course>) {
  const loads = new Map<string, Promise<Course>>();
  return (id: string) => {
    const course = loads.get(id) ?? load(id);
    loads.set(id, course);
    return course;
  };
}

/**
 * The mistakes with the earliest due dates, including future ones. A mistake whose exercise was
 * deleted by its author can't be practised any more, so it is removed from the learner's list.
 */
async function planReview(): Promise<PracticePlan | undefined> {
  const { game, loadCourse, loadStudioCourse, dispatch } = useAppStore.getState();
  const known = once(loadCourse);
  // An author's exercise is gone only if the latest version lacks it: the one on this device may be
  // older than the exercise, or a draft. Nothing is ever deleted from a built-in course.
  const latest = once((id) => loadStudioCourse(id, true));

  const steps: ExerciseStep[] = [];
  const gone: ExerciseRef[] = [];
  let failure: unknown;
  for (const { ref } of [...game.mistakes].sort((a, b) => a.due - b.due)) {
    if (steps.length === reviewSize) break;
    const id = parseRef(ref).course;
    const isAuthors = isStudioCourseId(id);
    try {
      const step =
        exerciseStep(await known(id), ref) ??
        (isAuthors ? exerciseStep(await latest(id), ref) : undefined);
      if (step) steps.push(step);
      else if (isAuthors) gone.push(ref);
    } catch (error) {
      if ((error as { code?: ErrorCode }).code !== 'notFound') failure = error;
      else if (isAuthors) gone.push(ref);
    }
  }
  if (gone.length > 0) dispatch({ t: 'forget', refs: gone });

  const [first] = steps;
  if (!first && failure) throw failure;
  const course = first && (await known(parseRef(first.ref).course));
  return course && { kind: 'review', course, color: reviewColor, steps };
}

/** Random exercises from finished lessons. */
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
