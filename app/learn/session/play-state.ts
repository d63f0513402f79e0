import { checkAnswer } from '../../core/engine/learn/answers';
import type { ExerciseRef } from '../../core/engine/learn/refs';
import type { AnswerValue, ExerciseStatus } from '../exercise/widget';
import type { SessionConfig, SessionStep } from './session-config';

export interface PlayState {
  /** The steps of the session, and after them the missed exercises that come back. */
  steps: SessionStep[];
  index: number;
  answer: AnswerValue | null;
  status: ExerciseStatus;
  /** The pairs of the current match exercise that were missed at first, in the order of misses. */
  missedPairs: number[];
  /** Right answers in a row, second tries included. */
  streak: number;
  bestStreak: number;
  // These four count first tries only.
  correct: number;
  total: number;
  mistakes: number;
  wrong: ExerciseRef[];
  /** Earlier mistakes that the learner has answered correctly in this session. */
  fixed: ExerciseRef[];
}

export function startPlay({ steps }: SessionConfig): PlayState {
  return {
    ...{ steps, index: 0, answer: null, status: 'idle', missedPairs: [] },
    ...{ streak: 0, bestStreak: 0, correct: 0, total: 0, mistakes: 0, wrong: [], fixed: [] },
  };
}

export function currentStep({ steps, index }: PlayState): SessionStep {
  return steps[index]!;
}

/** Returns the same object if there is nothing to check. */
export function checkStep(play: PlayState, kind: SessionConfig['kind']): PlayState {
  const step = currentStep(play);
  if (step.kind !== 'ex' || play.answer === null || play.status !== 'idle') return play;
  const { ex, ref, retry } = step;
  const firstTry = retry ? 0 : 1;
  const total = play.total + firstTry;

  // The final answer of a match exercise is always right, so missed pairs decide.
  if (checkAnswer(ex, play.answer) && play.missedPairs.length === 0) {
    const streak = play.streak + 1;
    return {
      ...play,
      status: 'correct',
      streak,
      bestStreak: Math.max(play.bestStreak, streak),
      correct: play.correct + firstTry,
      total,
      fixed: retry || kind === 'review' ? [...play.fixed, ref] : play.fixed,
    };
  }
  const missed: PlayState = { ...play, status: 'wrong', streak: 0, total };
  if (retry) return missed;
  const comesBack = kind !== 'test' && kind !== 'listen';
  return {
    ...missed,
    mistakes: play.mistakes + 1,
    wrong: [...play.wrong, ref],
    steps: comesBack ? [...play.steps, { ...step, retry: true }] : play.steps,
  };
}

/** Undefined after the last step. */
export function nextStep(play: PlayState): PlayState | undefined {
  const index = play.index + 1;
  if (index === play.steps.length) return undefined;
  return { ...play, index, answer: null, status: 'idle', missedPairs: [] };
}

/** Counts exercises only. `max` grows with each missed exercise that comes back. */
export function playProgress({ steps, index, status }: PlayState): { value: number; max: number } {
  const count = (list: SessionStep[]) => list.filter((step) => step.kind === 'ex').length;
  return {
    value: count(steps.slice(0, index)) + (status === 'idle' ? 0 : 1),
    max: count(steps),
  };
}
