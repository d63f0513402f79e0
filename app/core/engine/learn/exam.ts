import type { Exercise } from '../../../content/dsl';
import { gameConfig } from '../progress/game-config';
import { seededShuffle } from '../random';
import { checkAnswer } from './answers';
import { type CourseExercise, isAutoChecked } from './course-tools';
import { makeQuestion, type Question } from './questions';
import type { ExerciseRef } from './refs';

export type ExamQuestion = Question & { ref: ExerciseRef };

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
