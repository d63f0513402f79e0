// Ids in events and stored progress become keys of maps, so they are accepted only in the forms
// that this system gives them.

import { type DayKey, isDayKey, weekStart } from '../days';
import type { ExerciseRef, LessonId } from '../learn/refs';
import { type ChestId, streakChestId, unitChestId, weekChestId } from './chests';

const courseForm = /^[a-z][a-z0-9]*(-[a-z0-9]+)*$/;
// Without leading zeros: `python/07` would be a second record of lesson 7.
const indexForm = /^(0|[1-9]\d{0,3})$/;

export function isCourseId(value: unknown): value is string {
  return typeof value === 'string' && value.length <= 40 && courseForm.test(value);
}

/** The number of a lesson, unit or exercise. */
export function isIndex(value: unknown): value is number {
  return Number.isInteger(value) && (value as number) >= 0 && (value as number) < 10_000;
}

export function isLessonId(value: unknown): value is LessonId {
  if (typeof value !== 'string') return false;
  const slash = value.indexOf('/');
  return isCourseId(value.slice(0, slash)) && indexForm.test(value.slice(slash + 1));
}

export function isExerciseRef(value: unknown): value is ExerciseRef {
  if (typeof value !== 'string') return false;
  const slash = value.lastIndexOf('/');
  return isLessonId(value.slice(0, slash)) && indexForm.test(value.slice(slash + 1));
}

/** Ids of quests, achievements and held items. */
export function isWordId(value: unknown): value is string {
  return typeof value === 'string' && value.length <= 40 && /^[a-z][a-z0-9]*$/.test(value);
}

export function isChestId(value: unknown): value is ChestId {
  if (typeof value !== 'string') return false;
  const [kind, name, count = ''] = value.split(':', 3);
  if (!name) return false;
  switch (kind) {
    case 'daily':
      return isDayKey(name) && value === `daily:${name}`;
    case 'week':
      return isMonday(name) && /^\d$/.test(count) && value === weekChestId(name, Number(count));
    case 'streak':
      return indexForm.test(name) && value === streakChestId(Number(name));
    case 'unit':
      return (
        isCourseId(name) && indexForm.test(count) && value === unitChestId(name, Number(count))
      );
    default:
      return false;
  }
}

function isMonday(value: string): value is DayKey {
  return isDayKey(value) && weekStart(value) === value;
}
