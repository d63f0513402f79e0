import type { Exercise } from '../../../content/dsl';
import { seededShuffle } from '../random';
import type { AutoCheckedExercise } from './course-tools';

/** An exercise as a player gets it: without its right answer. */
export type StrippedExercise = Omit<Exercise, 'explanation' | 'answer' | 'answers' | 'truth'> & {
  answers?: [];
};

export function stripAnswers(exercise: Exercise): StrippedExercise {
  const { explanation, answer, answers, truth, ...rest } = exercise as Exercise &
    Partial<Record<'answer' | 'answers' | 'truth', unknown>>;
  return answers ? { ...rest, answers: [] } : rest;
}

export interface Question {
  /** What is sent to the player. */
  ex: StrippedExercise;
  /** Kept to check the answer: the exercise with its options in the order that was sent. */
  key: AutoCheckedExercise;
}

/** Shuffles the options, as courses mostly list the right one first. */
export function makeQuestion(exercise: AutoCheckedExercise, seed: string): Question {
  const key = shuffleOptions(exercise, seed);
  return { ex: askOnly(key), key };
}

/** What may be sent of an exercise before it is answered. */
export function askOnly(exercise: Exercise): StrippedExercise {
  const ex = stripAnswers(exercise);
  if (!ex.sayAfter) return ex;
  // What is spoken only after the answer would give it away.
  const { say, sayAfter, sayLang, ...silent } = ex;
  return silent;
}

function shuffleOptions(exercise: AutoCheckedExercise, seed: string): AutoCheckedExercise {
  if (!('options' in exercise)) return exercise;
  const order = seededShuffle([...exercise.options.keys()], seed);
  const options = order.map((index) => exercise.options[index]!);
  if (exercise.type === 'multi') {
    const answers = exercise.answers.map((index) => order.indexOf(index));
    return { ...exercise, options, answers };
  }
  return { ...exercise, options, answer: order.indexOf(exercise.answer) };
}
