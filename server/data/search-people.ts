import { ageRules, latestBirth } from '../../app/core/engine/account/age';
import { inLatin, searchable } from '../../app/core/engine/searchable';
import { platformDay } from './clock';

export interface Condition {
  sql: string;
  values: string[];
}

/**
 * Of the table `users`, whoever has each word of the text in their name, login or phone number, as a
 * condition and its values; nothing for a text that is too short to look for.
 */
export function hasText(text: string, shortest = 2): Condition | undefined {
  const words = text.toLowerCase().split(/\s+/).filter(searchable);
  // A number is typed with blanks, brackets and hyphens, and stored without.
  const wanted = /^[+\d\s()-]+$/.test(text) ? [text.replace(/\D/g, '')] : words;
  if (wanted.join('').length < shortest) return undefined;
  const inColumns = `(instr(searchName, ?) OR instr(searchName, ?) OR instr(coalesce(login, ''), ?) OR instr(coalesce(phone, ''), ?))`;
  return {
    sql: wanted.map(() => inColumns).join(' AND '),
    values: wanted.flatMap((word) => [searchable(word), inLatin(word) || word, word, word]),
  };
}

/** What an administrator looks for: everybody without a text, and by a single letter too. */
export function hasAnyText(text: string): Condition {
  if (!text.trim()) return { sql: 'true', values: [] };
  return hasText(text, 1) ?? { sql: 'false', values: [] };
}

/** Of the table `users`, the age group by birth date as an expression; `none` without one. */
export function ageGroupSql(now: number): string {
  const born = (age: number) => latestBirth(age, platformDay(now));
  return `CASE WHEN birthDate IS NULL THEN 'none'
    WHEN birthDate <= '${born(ageRules.teensMax + 1)}' THEN 'adults'
    WHEN birthDate <= '${born(ageRules.kidsMax + 1)}' THEN 'teens' ELSE 'kids' END`;
}
