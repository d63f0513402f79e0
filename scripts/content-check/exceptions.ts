/** A finding of the course check that is ignored, because the course is right. */
export interface Exception {
  /** The whole line, as the check prints it. */
  line: string;
  reason: string;
}

export const exceptions: readonly Exception[] = [
  ...['ru', 'uz', 'en'].map((locale) => ({
    line: `excel/${locale}, lesson 2: deeper paragraph 2: a backtick without its partner`,
    reason: 'it is a key of the shortcut Ctrl+`',
  })),
  ...[
    'unit 1: title: no Russian in «First words»',
    'unit 2: title: no Russian in «Screens and small talk»',
    'unit 3: title: no Russian in «Every day»',
    'unit 4: title: no Russian in «Around town»',
    'unit 5: title: no Russian in «About me»',
    'lesson 4: title: no Russian in «To be: am, is, are»',
  ].map((title) => ({
    line: `english/ru, ${title}`,
    reason: 'the title is in the taught language',
  })),
  {
    line: 'marketing/ru, lesson 13: title: no Russian in «Jobs to be done»',
    reason: 'the method has no Russian name',
  },
  ...['2, exercise 5', '5, exercise 6', '9, exercise 6'].map((place) => ({
    line: `chinese/ru, lesson ${place}: placeholder: no Russian in «pinyin»`,
    reason: 'it shows in which letters to type',
  })),
  ...['1', '2', '5', '7', '10'].map((lesson) => ({
    line: `uzbek/ru, lesson ${lesson}, exercise 6: placeholder: no Russian in «O‘zbekcha»`,
    reason: 'it tells, in the taught language, what to type',
  })),
  ...[
    ['english', 'lesson 3, exercise 3', 'a'],
    ['english-c1', 'lesson 7, exercise 4', 'not'],
    ['english-c2', 'lesson 3, exercise 4', 'in'],
    ['english-c2', 'lesson 5, exercise 4', 'a'],
  ].flatMap(([course, place, word]) =>
    ['ru', 'uz'].map((locale) => ({
      line: `${course}/${locale}, ${place}: the distractor «${word}» is also a tile of the answer`,
      reason: 'it tempts to say the word once too often, and either tile is right',
    })),
  ),
];
