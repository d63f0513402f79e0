/** Words of the courses' names that are wider than a tile, and where they go on in the next line. */
const longWords = [
  'Кибер|безопасность',
  'Таргетиро|ванная',
  'голово|ломки',
  'интер|фейсов',
  'продви|жение',
  'Kiber|xavfsizlik',
  'Target|langan',
  'boshqo|tirmalar',
  'Spread|sheets',
];

export function withSoftHyphens(title: string): string {
  return longWords.reduce(
    (text, word) => text.replace(word.replace('|', ''), word.replace('|', '\u00AD')),
    title,
  );
}
