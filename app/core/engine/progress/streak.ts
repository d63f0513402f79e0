import { addDays, type DayKey, daysBetween } from '../days';
import { type StreakChest, streakChestId, streakChests } from './chests';
import { gameConfig } from './game-config';
import type { GameState } from './game-state';

export interface StreakInfo {
  streak: number;
  /** The day has XP. A frozen day keeps the streak, but isn't done. */
  doneToday: boolean;
  best: number;
}

export interface RepairOffer {
  /** The missed days, oldest first. */
  days: DayKey[];
  /** Length of the streak that ended before them. */
  lost: number;
}

export function xpOn(state: GameState, day: DayKey): number {
  return state.days[day] ?? 0;
}

export function hasXp(state: GameState, day: DayKey): boolean {
  return xpOn(state, day) > 0;
}

export function isActiveDay(state: GameState, day: DayKey): boolean {
  return hasXp(state, day) || state.frozen.includes(day);
}

/** Days with XP and frozen days: a streak runs over both. */
export function activeDays(state: GameState): Set<DayKey> {
  const studied = Object.keys(state.days).filter((day) => hasXp(state, day));
  return new Set([...studied, ...state.frozen]);
}

export function freezesHeld(state: GameState): number {
  return state.inventory.freeze ?? 0;
}

export function addFreezes(state: GameState, count: number): void {
  state.inventory.freeze = Math.min(gameConfig.freezeMax, freezesHeld(state) + count);
}

/** The streak as of that day. Until the day is active, the streak through yesterday counts. */
export function currentStreak(state: GameState, day: DayKey): number {
  return runUpTo(state, isActiveDay(state, day) ? day : addDays(day, -1));
}

/**
 * Whether the streak has at least `n` days. Begins with the oldest day, which nearly always
 * decides: this runs after every event.
 */
export function streakReaches(state: GameState, day: DayKey, n: number): boolean {
  const last = isActiveDay(state, day) ? 0 : -1;
  for (let back = n - 1; back >= 0; back--) {
    if (!isActiveDay(state, addDays(day, last - back))) return false;
  }
  return true;
}

export function streakInfo(state: GameState, day: DayKey): StreakInfo {
  const streak = currentStreak(state, day);
  return { streak, doneToday: hasXp(state, day), best: Math.max(streak, longestRun(state)) };
}

/** What a repair on that day would restore. */
export function repairOffer(state: GameState, day: DayKey): RepairOffer | undefined {
  const last = lastActiveDay(state, day);
  if (!last) return undefined;
  const missed = daysBetween(day, last) - 1;
  if (missed < 1 || missed > gameConfig.repairMaxGap) return undefined;
  const lost = runUpTo(state, last);
  if (lost < gameConfig.repairMinStreak) return undefined;
  return { days: daysAfter(last, missed), lost };
}

/** The missed days that the held freezes cover: all of them or none. */
export function autoFreezeDays(state: GameState, day: DayKey): DayKey[] {
  const last = lastActiveDay(state, day);
  if (!last) return [];
  const missed = daysBetween(day, last) - 1;
  return missed > freezesHeld(state) ? [] : daysAfter(last, missed);
}

/** Chests that the streak has reached and that were never opened. */
export function readyStreakChests(state: GameState, day: DayKey): StreakChest[] {
  const streak = currentStreak(state, day);
  return streakChests.filter(({ n }) => n <= streak && !state.chests.includes(streakChestId(n)));
}

function runUpTo(state: GameState, last: DayKey): number {
  let length = 0;
  for (let day = last; isActiveDay(state, day); day = addDays(day, -1)) length += 1;
  return length;
}

function longestRun(state: GameState): number {
  let longest = 0;
  let run = 0;
  let expected = '';
  for (const day of [...activeDays(state)].sort()) {
    run = day === expected ? run + 1 : 1;
    longest = Math.max(longest, run);
    expected = addDays(day, 1);
  }
  return longest;
}

/** The latest active day before the given one. */
function lastActiveDay(state: GameState, day: DayKey): DayKey | undefined {
  let last: DayKey | undefined;
  for (const active of activeDays(state)) {
    if (active < day && (!last || active > last)) last = active;
  }
  return last;
}

function daysAfter(day: DayKey, count: number): DayKey[] {
  return Array.from({ length: count }, (_, i) => addDays(day, i + 1));
}
