import { toLatin } from './latin';

// The database stores names and titles in these forms. A change here needs a migration that
// rewrites `users.searchName` and `marketTexts.searchText`: otherwise searches may miss what was
// stored before.

/**
 * The form in which searches compare texts: without regard to capitals, ё and е, and the many signs
 * for the Uzbek apostrophe, which people also leave out.
 */
export function searchable(text: string): string {
  return text
    .normalize('NFC')
    .toLowerCase()
    .replace(/ё/g, 'е')
    .replace(/['`´‘’ʹʻʼ′]/g, '');
}

// Russians and Uzbeks write the same sounds in many ways: Akhmedov and Axmedov, Jasur and Djasur.
const spellings: Record<string, string> = {
  kh: 'h',
  x: 'h',
  q: 'k',
  w: 'v',
  zh: 'j',
  dzh: 'j',
  dj: 'j',
  shch: 'sh',
};

/** Gives the same for "Каримова" and "Karimova", "7-А" and "7a": schools mix both alphabets. */
export function inLatin(text: string): string {
  return toLatin(searchable(text))
    .replace(/[^\p{L}\d]/gu, '')
    .replace(/y[eo]/g, 'e')
    .replace(/[iy]+|d?zh|shch|kh|dj|[xqw]/g, (letters) => spellings[letters] ?? 'i');
}

/** Russian has no ў and writes у for it, so searches take Тураев and Тўраев for the same. */
export const withoutU = (latin: string) => latin.replaceAll('u', 'o');

/** Whether a search for `typed` finds `text`. */
export function isFound(typed: string, text: string): boolean {
  const latin = withoutU(inLatin(typed));
  return (
    searchable(text).includes(searchable(typed.trim())) ||
    (latin !== '' && withoutU(inLatin(text)).includes(latin))
  );
}
