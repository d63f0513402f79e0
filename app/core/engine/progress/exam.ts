import type { Course, Exercise } from '../../../content/dsl';
import { checkAnswer } from '../learn/answers';
import { courseExercises, isAutoChecked } from '../learn/course-tools';
import { makeQuestion, type Question } from '../learn/questions';
import type { CourseExercise, ExerciseRef } from '../learn/refs';
import { seededShuffle } from '../random';
import { gameConfig } from './game-config';
import type { LessonEvent } from './game-state';
import { sessionReward } from './reward';

export type ExamQuestion = Question & { ref: ExerciseRef };

/** A course that can ask fewer has no exam. */
export const fewestExamQuestions = 5;

export function examLength(course: Course): number {
  const askable = courseExercises(course).filter(({ ex }) => isAutoChecked(ex));
  return Math.min(gameConfig.examQuestions, askable.length);
}

/** Any of the exercises that can be judged without their widgets; fewer when there are fewer. */
export function drawQuestions(
  exercises: readonly CourseExercise[],
  count: number,
  newSeed: () => string,
): ExamQuestion[] {
  const pool = exercises.flatMap(({ ref, ex }) => (isAutoChecked(ex) ? { ref, ex } : []));
  return seededShuffle(pool, newSeed())
    .slice(0, count)
    .map(({ ref, ex }) => ({ ref, ...makeQuestion(ex, newSeed()) }));
}

/** What was never answered, or taken back, is wrong. `keys` and `answers` go by the question's ref. */
export function gradeAnswers(
  keys: Readonly<Record<string, Exercise>>,
  answers: Readonly<Record<string, unknown>>,
) {
  const results: Record<string, boolean> = {};
  for (const [ref, key] of Object.entries(keys)) results[ref] = checkAnswer(key, answers[ref]);
  const total = Object.keys(results).length;
  const correct = Object.values(results).filter(Boolean).length;
  const score = total > 0 ? correct / total : 0;
  return { score, passed: score >= gameConfig.passScore, correct, total, results };
}

/** What a graded exam brings. */
export function examEvent(
  course: string,
  { passed, correct, total }: { passed: boolean; correct: number; total: number },
  sec: number,
  cert: string | undefined,
): LessonEvent {
  const outcome = { correct, total, mistakes: total - correct, combo: 0, passed };
  const session = { kind: 'exam', ...outcome } as const;
  return { t: 'lesson', course, sec, cert, ...session, ...sessionReward(session) };
}
