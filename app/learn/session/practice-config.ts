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

/**
 * The mistakes with the earliest due dates, including future ones. A mistake whose exercise was
 * deleted by its author can't be practised any more, so it is removed from the learner's list.
 */
async function planReview(): Promise<PracticePlan | undefined> {
  const { game, loadCourse, loadStudioCourse, dispatch } = useAppStore.getState();
  const courses = new Map<string, Course | undefined>();
  const unreachable = new Set<string>();
  const renewed = new Set<string>();
  let failure: unknown;
  const fetchCourse = async (id: string, load = loadCourse) => {
    const before = courses.get(id);
    courses.set(id, undefined);
    try {
      courses.set(id, await load(id));
    } catch (error) {
      // Only `notFound` proves that the course is gone; after other errors it may still be there.
      if ((error as { code?: ErrorCode }).code === 'notFound') return;
      courses.set(id, before);
      unreachable.add(id);
      failure = error;
    }
  };

  const steps: ExerciseStep[] = [];
  const gone: ExerciseRef[] = [];
  for (const { ref } of [...game.mistakes].sort((a, b) => a.due - b.due)) {
    if (steps.length === reviewSize) break;
    const id = parseRef(ref).course;
    if (!courses.has(id)) await fetchCourse(id);
    const find = () => {
      const course = courses.get(id);
      return course && exerciseStep(course, ref);
    };
    let step = find();
    // Loads an author's course again before the exercise counts as gone: this copy may be older
    // than the exercise, or a draft.
    if (!step && courses.get(id) && isStudioCourseId(id) && !renewed.has(id)) {
      renewed.add(id);
      await fetchCourse(id, () => loadStudioCourse(id, true));
      step = find();
    }
    if (step) steps.push(step);
    // Nothing is ever deleted from a built-in course: an exercise that is missing there is newer than
    // this page, and was answered on another device.
    else if (isStudioCourseId(id) && !unreachable.has(id)) gone.push(ref);
  }
  if (gone.length > 0) dispatch({ t: 'forget', refs: gone });

  const [first] = steps;
  if (!first && failure) throw failure;
  const course = first && courses.get(parseRef(first.ref).course);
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
