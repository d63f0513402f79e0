import { describe, expect, test } from 'vitest';
import { makeChoice, makeMatch } from '../../content/dsl';
import { exerciseRef } from '../../core/engine/learn/refs';
import { checkStep, nextStep, type PlayState, playProgress, startPlay } from './play-state';
import type { SessionConfig } from './session-config';

type Kind = SessionConfig['kind'];

const session = (kind: Kind, count: number): SessionConfig => ({
  kind,
  course: { id: 'python', units: [] },
  color: '',
  title: '',
  steps: Array.from({ length: count }, (_, i) => ({
    kind: 'ex',
    ex: makeChoice(String(i), ['right', 'wrong'], 0, ''),
    ref: exerciseRef('python', 0, i),
  })),
});

/** Plays to the end; each letter is an answer: right or wrong. */
function play(kind: Kind, count: number, answers: string) {
  let state = startPlay(session(kind, count));
  const asked: string[] = [];
  for (const letter of answers) {
    const step = state.steps[state.index]!;
    asked.push(step.kind === 'ex' ? step.ex.prompt : 'theory');
    state = checkStep({ ...state, answer: letter === 'r' ? 0 : 1 }, kind);
    const next = nextStep(state);
    if (next) state = next;
  }
  expect(nextStep(state)).toBeUndefined();
  return { ...state, asked: asked.join('') };
}

describe('a session', () => {
  test('brings missed exercises back once, last and in order, and counts first tries only', () => {
    const end = play('lesson', 4, 'wrwrwr');
    expect(end.asked).toBe('012302');
    expect(end).toMatchObject({ correct: 2, total: 4, mistakes: 2, bestStreak: 1 });
    expect(end.wrong).toEqual(['python/0/0', 'python/0/2']);
    expect(end.fixed).toEqual(['python/0/2']);
  });

  test.each<[Kind, string, string]>([
    ['practice', 'wrr', '010'],
    ['review', 'wrr', '010'],
    ['test', 'wr', '01'],
    ['listen', 'wr', '01'],
  ])('of the kind %s', (kind, answers, asked) => {
    expect(play(kind, 2, answers).asked).toBe(asked);
  });

  test('counts second tries in the combo', () => {
    expect(play('lesson', 3, 'wrrr').bestStreak).toBe(3);
  });
});

test('in a review every right answer mends a mistake', () => {
  expect(play('review', 2, 'rwr').fixed).toEqual(['python/0/0', 'python/0/1']);
});

test('the end of the bar moves away with each exercise that comes back', () => {
  const { steps, ...rest } = startPlay(session('lesson', 6));
  const start: PlayState = { ...rest, steps: [{ kind: 'theory', lesson: null! }, ...steps] };
  expect(playProgress(start)).toEqual({ value: 0, max: 6 });
  const missed = checkStep({ ...nextStep(start)!, answer: 1 }, 'lesson');
  expect(playProgress(missed)).toEqual({ value: 1, max: 7 });
  expect(playProgress(nextStep(missed)!)).toEqual({ value: 1, max: 7 });
});

test('pairs found only after a wrong one are a mistake, and the next exercise starts afresh', () => {
  const pairs: [string, string][] = [['a', 'b']];
  const config = session('lesson', 2);
  const steps = config.steps.map((step) => ({ ...step, ex: makeMatch('', pairs, '') }));
  const start = startPlay({ ...config, steps: steps as SessionConfig['steps'] });
  const missed = checkStep({ ...start, missedPairs: [0], answer: pairs }, 'lesson');
  expect(missed.status).toBe('wrong');
  expect(checkStep({ ...nextStep(missed)!, answer: pairs }, 'lesson').status).toBe('correct');
});

test('an answer is judged once, and no answer never', () => {
  const start = startPlay(session('lesson', 1));
  expect(checkStep(start, 'lesson')).toBe(start);
  const checked = checkStep({ ...start, answer: 1 }, 'lesson');
  expect(checkStep(checked, 'lesson')).toBe(checked);
});
