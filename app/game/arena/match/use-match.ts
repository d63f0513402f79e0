import { useEffect, useRef } from 'react';
import type { Exercise } from '../../../content/dsl';
import { hapticFeedback } from '../../../core/device/bridge';
import type {
  ArenaAnswerResult,
  ArenaMatch,
  ArenaOutcome,
} from '../../../core/engine/game/arena-match';
import type { ErrorCode } from '../../../core/engine/refusals';
import { useLiveState } from '../../../core/live-state';
import { sfx } from '../../../ui/sounds';
import { sendAnswer } from '../arena-side';

export type MatchAnswer = number | boolean | null;

/** A question that was answered wrong. */
export interface Miss {
  prompt: string;
  correct: string;
  explanation: string | null;
}

export interface MatchEnd {
  outcome: ArenaOutcome;
  misses: Miss[];
}

/** The state of the current question. */
interface Turn {
  index: number;
  /** When the question came on screen. */
  shownAt: number;
  /** The clock runs only while the question is `open`. */
  state: 'open' | 'sending' | 'failed' | 'judged';
  /** Null before the answer, and if the time ran out. */
  answer: MatchAnswer;
  result: ArenaAnswerResult | undefined;
}

interface Play extends Turn {
  score: number;
  misses: Miss[];
}

interface MatchCallbacks {
  onOver: (end: MatchEnd) => void;
  /** The match can't go on: the answer was refused as out of order. */
  onLost: () => void;
}

function openTurn(index: number): Turn {
  return { index, shownAt: Date.now(), state: 'open', answer: null, result: undefined };
}

/** Asks the questions one after the other until the last one is judged. */
export function useMatch(match: ArenaMatch, { onOver, onLost }: MatchCallbacks) {
  const { questions, from, limitMs, feedbackMs } = match;
  const [play, show] = useLiveState<Play>(() => ({ ...openTurn(from), score: 0, misses: [] }));
  const isHere = useRef(true);
  const { index, state, result } = play;
  const ex = questions[index]!.ex as Exercise;

  const send = async (answer: MatchAnswer) => {
    if (play.state === 'sending' || play.state === 'judged') return;
    const sending = { state: 'sending', answer } as const;
    // The device judges at once: one render shows everything.
    if (match.demo) Object.assign(play, sending);
    else show(sending);
    try {
      const judged = await sendAnswer(match, play.index, answer);
      if (isHere.current) judge(judged);
    } catch (error) {
      if (!isHere.current) return;
      if ((error as { code?: ErrorCode }).code === 'outOfOrder') onLost();
      else show({ state: 'failed' });
    }
  };

  const judge = (judged: ArenaAnswerResult) => {
    const { ok, correct, explanation, points, given = play.answer } = judged;
    if (ok) sfx.correct();
    else sfx.wrong();
    hapticFeedback(ok ? 'ok' : 'bad');
    const miss = { prompt: promptOf(ex), correct, explanation };
    show({
      state: 'judged',
      answer: given,
      result: judged,
      score: play.score + (points ?? 0),
      misses: ok ? play.misses : [...play.misses, miss],
    });
  };

  useEffect(
    () => () => {
      isHere.current = false;
    },
    [],
  );

  useEffect(() => {
    if (state !== 'open') return undefined;
    const timer = setTimeout(() => send(null), play.shownAt + limitMs - Date.now());
    return () => clearTimeout(timer);
  }, [index, state]);

  useEffect(() => {
    if (!result) return undefined;
    const { done } = result;
    const timer = setTimeout(() => {
      if (done) onOver({ outcome: done, misses: play.misses });
      else show(openTurn(index + 1));
    }, feedbackMs);
    return () => clearTimeout(timer);
  }, [result]);

  return {
    ...play,
    ex,
    choose: (answer: MatchAnswer) => {
      if (answer !== null) send(answer);
    },
    retry: () => send(play.answer),
  };
}

function promptOf(ex: Exercise): string {
  return ex.type === 'gap' ? ex.text.replace('___', '…') : ex.prompt;
}
