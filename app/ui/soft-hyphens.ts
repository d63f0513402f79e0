/** Words in course titles that are wider than a tile; `|` marks where they may be hyphenated. */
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
