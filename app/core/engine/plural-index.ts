import type { UiLocale } from './account/profile';

/** Index of the plural form for a number. Russian has three: 1 урок, 2 урока, 5 уроков. */
export function pluralIndex(locale: UiLocale, number: number): number {
  const n = Math.abs(number);
  if (locale === 'en') return n === 1 ? 0 : 1;
  if (locale !== 'ru') return 0;
  const teens = n % 100 >= 11 && n % 100 <= 14;
  if (n % 10 === 1 && !teens) return 0;
  return [2, 3, 4].includes(n % 10) && !teens ? 1 : 2;
}
