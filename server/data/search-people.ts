import { ageRules, latestBirth } from '../../app/core/engine/account/age';
import { searchable, wantedSound } from '../../app/core/engine/searchable';
import { platformDay } from './clock';

export interface Condition {
  sql: string;
  values: string[];
}

/** More words of a search are ignored: to look for a hundred in every name holds up all others. */
export const mostWords = 10;

/**
 * An SQL condition for the table `users`: each word of the text is in the name, login or phone
 * number. Undefined if the text is too short to search for.
 */
export function textCondition(text: string, shortest = 2): Condition | undefined {
  const words = text.toLowerCase().split(/\s+/).filter(searchable).slice(0, mostWords);
  // A number is typed with blanks, brackets and hyphens, and stored without.
  const wanted = /^[+\d\s()-]+$/.test(text) ? [text.replace(/\D/g, '')] : words;
  if (wanted.join('').length < shortest) return undefined;
  const inColumns = `(instr(searchName, ?) OR instr(searchName, ?) OR instr(coalesce(login, ''), ?) OR instr(coalesce(phone, ''), ?))`;
  return {
    sql: wanted.map(() => inColumns).join(' AND '),
    values: wanted.flatMap((word) => [searchable(word), wantedSound(word) || word, word, word]),
  };
}

/** The same for administrators: an empty text finds everybody, and a single letter is enough. */
export function adminTextCondition(text: string): Condition {
  if (!text.trim()) return { sql: 'true', values: [] };
  return textCondition(text, 1) ?? { sql: 'false', values: [] };
}

/** SQL for the age group of a row in `users`, by its birth date; 'none' without one. */
export function ageGroupSql(now: number): string {
  const born = (age: number) => latestBirth(age, platformDay(now));
  return `CASE WHEN birthDate IS NULL THEN 'none'
    WHEN birthDate <= '${born(ageRules.teensMax + 1)}' THEN 'adults'
    WHEN birthDate <= '${born(ageRules.kidsMax + 1)}' THEN 'teens' ELSE 'kids' END`;
}
