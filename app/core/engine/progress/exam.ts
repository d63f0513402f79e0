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

/** Draws `count` questions, or all if there are fewer, from the exercises that exams can ask. */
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

/** Questions without an answer are wrong. `keys` and `answers` are maps by the question's ref. */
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

/** The event that adds a graded exam to the learner's progress. */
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
