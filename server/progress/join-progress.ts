import { dropOldChests } from '../../app/core/engine/events/coin-events';
import {
  type GameState,
  type GameStats,
  listLimits,
  type MistakeEntry,
} from '../../app/core/engine/progress/game-state';
import { addFreezes } from '../../app/core/engine/progress/streak';

/**
 * Adds what a device knows to an account's progress. Doing it twice changes nothing more, for the
 * answer to the first time may have been lost.
 */
export function joinRecords(state: GameState, device: GameState): void {
  for (const [course, { done, skipped }] of Object.entries(device.courses)) {
    const record = state.courses[course] ?? { done: {}, skipped: [] };
    state.courses[course] = record;
    record.skipped = union(record.skipped, skipped);
    record.done = joinMaps(record.done, done, (a, b) => ({
      best: Math.max(a.best, b.best),
      times: Math.max(a.times, b.times),
      at: Math.max(a.at, b.at),
    }));
  }
  // The larger one, or a streak kept on the device would break at signing in.
  state.days = joinMaps(state.days, device.days, Math.max);
  state.frozen = union(state.frozen, device.frozen).sort().slice(-listLimits.frozen);
  state.quests = joinMaps(state.quests, device.quests, union);
  state.chests = union(state.chests, device.chests);
  dropOldChests(state);
  state.achievements = joinMaps(state.achievements, device.achievements, Math.min);
  state.heroes = union(state.heroes, device.heroes);
  state.outfits = union(state.outfits, device.outfits);
  state.mistakes = joinMistakes(state.mistakes, device.mistakes).slice(-listLimits.mistakes);
  joinToday(state, device);
  state.lastEventAt = Math.max(state.lastEventAt, device.lastEventAt);
}

function joinMistakes(mine: MistakeEntry[], theirs: MistakeEntry[]): MistakeEntry[] {
  const byRef = new Map(mine.map((entry) => [entry.ref, entry]));
  for (const entry of theirs) {
    const known = byRef.get(entry.ref);
    if (!known || entry.at > known.at) byRef.set(entry.ref, entry);
  }
  return [...byRef.values()];
}

function joinToday(state: GameState, { today }: GameState) {
  if (today.day > state.today.day) {
    state.today = today;
  } else if (today.day === state.today.day) {
    for (const name of [
      'xp',
      'lessons',
      'perfect',
      'combo',
      'practice',
      'sec',
      'correct',
      'fresh',
    ] as const) {
      state.today[name] = Math.max(state.today[name], today[name]);
    }
  }
}

/** Counters of which only the difference to the last time is new. */
export function addCounters(
  state: GameState,
  now: { stats: GameStats; freezes: number },
  before: { stats: GameStats; freezes: number },
): void {
  addFreezes(state, Math.max(0, now.freezes - before.freezes));
  const { maxCombo, blitzBest } = state.stats;
  for (const name of Object.keys(state.stats) as (keyof GameStats)[]) {
    state.stats[name] += Math.max(0, now.stats[name] - before.stats[name]);
  }
  state.stats.maxCombo = Math.max(maxCombo, now.stats.maxCombo);
  state.stats.blitzBest = Math.max(blitzBest, now.stats.blitzBest);
}

function union<T>(mine: T[], theirs: T[]): T[] {
  return [...new Set([...mine, ...theirs])];
}

function joinMaps<V>(
  mine: Record<string, V>,
  theirs: Record<string, V>,
  join: (mine: V, theirs: V) => V,
): Record<string, V> {
  const joined = { ...mine };
  for (const [key, value] of Object.entries(theirs)) {
    joined[key] = Object.hasOwn(mine, key) ? join(mine[key] as V, value) : value;
  }
  return joined;
}
