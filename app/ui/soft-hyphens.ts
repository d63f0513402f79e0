/** Words of the courses' names that are wider than a tile, and where they may go on in the next line. */
const longWords = [
  'Кибер|безопас|ность',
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
    (text, word) => text.replace(word.replaceAll('|', ''), word.replaceAll('|', '\u00AD')),
    title,
  );
}
