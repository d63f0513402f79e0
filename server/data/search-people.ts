import { searchable } from '../../app/core/engine/searchable';

/**
 * Of the table `users`, whoever has each word of the text in their name, login or phone number, as a
 * condition and its values; nothing for a text that is too short to look for.
 */
export function hasText(text: string): { sql: string; values: string[] } | undefined {
  const words = searchable(text).split(/\s+/).filter(Boolean);
  // A number is typed with blanks, brackets and hyphens, and stored without.
  const wanted = /^[+\d\s()-]+$/.test(text) ? [text.replace(/\D/g, '')] : words;
  if (wanted.join('').length < 2) return undefined;
  const inColumns = `(instr(searchName, ?) OR instr(coalesce(login, ''), ?) OR instr(coalesce(phone, ''), ?))`;
  return {
    sql: wanted.map(() => inColumns).join(' AND '),
    values: wanted.flatMap((word) => [word, word, word]),
  };
}
