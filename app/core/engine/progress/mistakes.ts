import { dayMs } from '../days';
import type { ExerciseRef } from '../learn/refs';
import { type GameState, listLimits, type MistakeEntry } from './game-state';

/** Days until a mistake is due again, by the box it has reached. */
export const reviewIntervals = [0, 1, 3, 7] as const;

/**
 * Puts exercises that were answered wrong into the first box, due at once. A repeated mistake moves
 * to the end of the list: when it is full, the oldest ones at its beginning are dropped.
 */
export function recordMistakes(state: GameState, refs: readonly ExerciseRef[], at: number): void {
  for (const ref of refs) {
    const index = state.mistakes.findIndex((mistake) => mistake.ref === ref);
    if (index >= 0) state.mistakes.splice(index, 1);
    state.mistakes.push({ ref, at, box: 0, due: at });
  }
  const surplus = state.mistakes.length - listLimits.mistakes;
  if (surplus > 0) state.mistakes.splice(0, surplus);
}

/** Moves exercises that were answered right one box on; after the last one they are learnt. */
export function fixMistakes(state: GameState, refs: readonly ExerciseRef[], at: number): void {
  for (const ref of refs) {
    const index = state.mistakes.findIndex((mistake) => mistake.ref === ref);
    const entry = state.mistakes[index];
    if (!entry) continue;
    const days = reviewIntervals[entry.box + 1];
    if (days === undefined) {
      state.mistakes.splice(index, 1);
    } else {
      entry.box += 1;
      entry.due = at + days * dayMs;
    }
  }
}

/** Corrects times from a clock that was ahead: otherwise reviews would come much too late. */
export function withoutFutureTimes(mistakes: readonly MistakeEntry[], now: number): MistakeEntry[] {
  const latest = now + Math.max(...reviewIntervals) * dayMs;
  return mistakes.map((entry) => {
    const ahead = Math.max(0, entry.at - now);
    return { ...entry, at: entry.at - ahead, due: Math.min(entry.due - ahead, latest) };
  });
}

export function dueMistakes(state: GameState, now: number): MistakeEntry[] {
  return state.mistakes.filter(({ due }) => due <= now);
}
