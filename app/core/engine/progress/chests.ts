import type { DayKey } from '../days';
import { fnv1a } from '../random';

/** `daily:<day>`, `week:<Monday>:<days>`, `streak:<days>` or `unit:<course>:<unit>`. */
export type ChestId = string;

export interface WeekChest {
  /** How many active days in a week open the chest. */
  days: number;
  coins: number;
  freeze: number;
}

export const weekChests: readonly WeekChest[] = [
  { days: 3, coins: 25, freeze: 0 },
  { days: 5, coins: 50, freeze: 0 },
  { days: 7, coins: 100, freeze: 1 },
];

export interface StreakChest {
  /** Length of the streak in days. */
  n: number;
  coins: number;
}

export const streakChests: readonly StreakChest[] = [
  { n: 7, coins: 30 },
  { n: 14, coins: 50 },
  { n: 30, coins: 120 },
  { n: 50, coins: 200 },
  { n: 100, coins: 400 },
  { n: 200, coins: 700 },
  { n: 365, coins: 1000 },
];

export function weekChestId(week: DayKey, days: number): string {
  return `week:${week}:${days}`;
}

export function streakChestId(n: number): string {
  return `streak:${n}`;
}
export function unitChestId(courseId: string, unit: number): string {
  return `unit:${courseId}:${unit}`;
}

export function dailyChestCoins(day: DayKey, userKey: string): number {
  return 30 + (fnv1a(`chest${day}${userKey}`) % 21);
}

export function dailyChestId(day: DayKey): ChestId {
  return `daily:${day}`;
}
