import { useEffect } from 'react';
import { hapticFeedback } from '../../core/device/bridge';
import { checkAnswer } from '../../core/engine/learn/answers';
import { parseRef } from '../../core/engine/learn/refs';
import { gameConfig } from '../../core/engine/progress/game-config';
import { useLiveState } from '../../core/live-state';
import { sfx } from '../../ui/sounds';
import type { AnswerValue, ExerciseStatus } from '../exercise/widget';
import type { ExerciseStep } from '../session/session-config';

const { seconds, rightMs, wrongMs } = gameConfig.blitz;

/** With fewer seconds left than this, each one has a sound and a vibration. */
export const lastSeconds = 10;

export interface BlitzScore {
  right: number;
  answered: number;
  sec: number;
}

interface Game {
  startedAt: number;
  secondsLeft: number;
  /** Questions so far; after the last one the first comes again. */
  index: number;
  answer: AnswerValue | null;
  status: ExerciseStatus;
  right: number;
  answered: number;
  over: boolean;
}

/** Runs a game until the time is up or the learner ends it. Then calls `onOver`, once. */
export function useBlitz(questions: readonly ExerciseStep[], onOver: (score: BlitzScore) => void) {
  const [game, show] = useLiveState<Game>(() => ({
    ...{ startedAt: performance.now(), secondsLeft: seconds, index: 0, answer: null },
    ...{ status: 'idle', right: 0, answered: 0, over: false },
  }));
  const { ex, ref } = questions[game.index % questions.length]!;

  const finish = () => {
    if (game.over) return;
    game.over = true;
    const { right, answered, secondsLeft } = game;
    onOver({ right, answered, sec: seconds - secondsLeft });
  };

  const tick = () => {
    const left = seconds - Math.round((performance.now() - game.startedAt) / 1000);
    show({ secondsLeft: Math.max(0, left) });
    if (left <= 0) {
      finish();
    } else if (left < lastSeconds) {
      sfx.tap();
      hapticFeedback('tap');
    }
  };

  const judge = (answer: AnswerValue | null) => {
    if (game.over || game.status !== 'idle' || answer === null) return;
    const isRight = checkAnswer(ex, answer);
    show({
      answer,
      status: isRight ? 'correct' : 'wrong',
      right: game.right + Number(isRight),
      answered: game.answered + 1,
    });
  };

  useEffect(() => {
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, []);

  const { index, status } = game;
  useEffect(() => {
    if (status === 'idle') return undefined;
    const isRight = status === 'correct';
    if (isRight) sfx.correct();
    else sfx.wrong();
    hapticFeedback(isRight ? 'ok' : 'bad');
    const next = () => show({ index: index + 1, answer: null, status: 'idle' });
    const timer = setTimeout(next, isRight ? rightMs : wrongMs);
    return () => clearTimeout(timer);
  }, [index, status]);

  return {
    ...game,
    ex,
    courseId: parseRef(ref).course,
    /** Exercises with several right answers wait for `check`; any other answer counts at once. */
    setAnswer: (answer: AnswerValue | null) => {
      if (ex.type !== 'multi') judge(answer);
      else if (game.status === 'idle') show({ answer });
    },
    check: () => judge(game.answer),
    finish,
  };
}
