/** A local calendar date, `YYYY-MM-DD`. Sorts as text. */
export type DayKey = string;

export const dayMs = 86_400_000;

/**
 * How far a device's clock may be ahead. Later events would stop hearts and quests until then; the
 * page sends them again with the right time.
 */
export const aheadMs = 10 * 60_000;

/** The platform counts its own days in Tashkent, which keeps UTC+5 all year. */
export const platformOffsetMs = 5 * 3_600_000;

const dayForm = /^\d{4}-\d{2}-\d{2}$/;

export function pad2(n: number): string {
  return n < 10 ? `0${n}` : String(n);
}

/** The date in the local time zone at that moment. */
export function dayKey(ms: number): DayKey {
  const date = new Date(ms);
  return `${date.getFullYear()}-${pad2(date.getMonth() + 1)}-${pad2(date.getDate())}`;
}

/** When that date begins in the local time zone. */
export function localMidnight(day: DayKey): number {
  return new Date(`${day}T00:00:00`).getTime();
}

// From here on days are counted in UTC, where each of them has 24 hours.

export function dayToUtc(day: DayKey): number {
  return Date.UTC(Number(day.slice(0, 4)), Number(day.slice(5, 7)) - 1, Number(day.slice(8, 10)));
}

export function addDays(day: DayKey, n: number): DayKey {
  // No `Date` within a month, as streaks are counted day by day. An `n` of 0 needs one: `isDayKey`
  // checks with it that a date exists.
  const inMonth = Number(day.slice(8)) + n;
  if (n && inMonth > 0 && inMonth < 29) return day.slice(0, 8) + pad2(inMonth);
  const date = new Date(dayToUtc(day) + n * dayMs);
  return `${date.getUTCFullYear()}-${pad2(date.getUTCMonth() + 1)}-${pad2(date.getUTCDate())}`;
}

/** Days from `b` to `a`: positive when `a` is the later one. */
export function daysBetween(a: DayKey, b: DayKey): number {
  return Math.round((dayToUtc(a) - dayToUtc(b)) / dayMs);
}

/** The Monday of that day's week. */
export function weekStart(day: DayKey): DayKey {
  const weekday = new Date(dayToUtc(day)).getUTCDay();
  return addDays(day, -((weekday + 6) % 7));
}

/** Whether the value is a date that exists, unlike `2025-02-30`. */
export function isDayKey(value: unknown): value is DayKey {
  return typeof value === 'string' && dayForm.test(value) && addDays(value, 0) === value;
}
