// Random choices follow from a seed text: with the same seed, every device and the server draw the
// same quests, opponents and questions. All hashes are unsigned 32-bit numbers over the text's
// UTF-16 units.

export function fnv1a(text: string): number {
  let hash = 2166136261;
  for (let i = 0; i < text.length; i++) {
    hash = Math.imul(hash ^ text.charCodeAt(i), 16777619);
  }
  return hash >>> 0;
}

function mix(state: number): number {
  return Math.imul(state ^ (state >>> 15), 2246822507) >>> 0;
}

export function hash32(text: string): number {
  const hash = mix(fnv1a(text));
  return (hash ^ (hash >>> 13)) >>> 0;
}

/** A number from 0 up to, but not including, 1. */
export function rand01(text: string): number {
  return hash32(text) / 4294967296;
}

function shuffleFrom<T>(list: readonly T[], start: number): T[] {
  const copy = [...list];
  let state = start;
  for (let i = copy.length - 1; i > 0; i--) {
    state = mix(state);
    const j = state % (i + 1);
    const kept = copy[i] as T;
    copy[i] = copy[j] as T;
    copy[j] = kept;
  }
  return copy;
}

/**
 * For computer opponents. `seededShuffle` gives another order: used here, it would replace the
 * opponents on boards that people already play on.
 */
export function botShuffle<T>(list: readonly T[], seed: string): T[] {
  return shuffleFrom(list, hash32(seed) || 1);
}

/** For exercises and everything else. */
export function seededShuffle<T>(list: readonly T[], seed: string): T[] {
  return shuffleFrom(list, fnv1a(seed));
}
