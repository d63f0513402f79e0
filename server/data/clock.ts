import { type DayKey, dayToUtc, platformOffsetMs } from '../../app/core/engine/days';

export function platformDay(now: number): DayKey {
  return utcDay(now + platformOffsetMs);
}

/** When the platform's day began. */
export function platformDayStart(now: number): number {
  return platformMidnight(platformDay(now));
}

/** When this day begins in Tashkent. */
export function platformMidnight(day: DayKey): number {
  return dayToUtc(day) - platformOffsetMs;
}

/** In the form 2026-03-02T18. */
export function platformHour(now: number): string {
  return new Date(now + platformOffsetMs).toISOString().slice(0, 13);
}

/** Today's date in UTC+14, where each day begins first: so nobody's birthday counts too late. */
export function latestDay(now: number): DayKey {
  return utcDay(now + 14 * 3_600_000);
}

export function utcDay(at: number): DayKey {
  return new Date(at).toISOString().slice(0, 10);
}
