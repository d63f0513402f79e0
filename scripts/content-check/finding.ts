import type { ContentLocale } from '../../app/content/dsl';

/** Where something was found; units, lessons and exercises are counted from 0. */
export interface Place {
  unit?: number;
  /** Counted over the whole course. */
  lesson?: number;
  exercise?: number;
}

export interface Finding extends Place {
  course: string;
  locale?: ContentLocale;
  text: string;
}

/** `python/uz, lesson 4, exercise 2: 3 options, ru has 4` */
export function formatFinding({ course, locale, unit, lesson, exercise, text }: Finding): string {
  const place = [locale ? `${course}/${locale}` : course];
  if (unit !== undefined) place.push(`unit ${unit + 1}`);
  if (lesson !== undefined) place.push(`lesson ${lesson + 1}`);
  if (exercise !== undefined) place.push(`exercise ${exercise + 1}`);
  return `${place.join(', ')}: ${text}`;
}

export function sayReason(error: unknown): string {
  return error instanceof Error ? error.message : String(error);
}
