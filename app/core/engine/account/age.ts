import type { AgeGroup } from '../../../content/dsl';
import type { DayKey } from '../days';

export { isDayKey as isValidDate } from '../days';

export const ageRules = {
  min: 6,
  max: 100,
  kidsMax: 11,
  teensMax: 17,
  guardianBelow: 14,
} as const;

export const ageGroups: readonly AgeGroup[] = ['kids', 'teens', 'adults'];

const dateForm = /^\d{4}-\d{2}-\d{2}$/;

/** The age on a day; NaN for unreadable dates. A birthday on 29 February moves to 1 March. */
export function fullYears(birthDate: string, day: DayKey): number {
  if (!dateForm.test(birthDate) || !dateForm.test(day)) return Number.NaN;
  const years = Number(day.slice(0, 4)) - Number(birthDate.slice(0, 4));
  return day.slice(5) < birthDate.slice(5) ? years - 1 : years;
}

export function ageGroupOf(birthDate: string, day: DayKey): AgeGroup {
  const age = fullYears(birthDate, day);
  if (age <= ageRules.kidsMax) return 'kids';
  return age <= ageRules.teensMax ? 'teens' : 'adults';
}

/** The latest birth date of people who are at least `age` years old on that day. */
export function latestBirth(age: number, day: DayKey): DayKey {
  return `${Number(day.slice(0, 4)) - age}${day.slice(4)}`;
}

export function needsGuardian(birthDate: string, day: DayKey): boolean {
  return fullYears(birthDate, day) < ageRules.guardianBelow;
}
