/** A finding that is right as it stands. */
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
  {
    line: 'marketing/ru, lesson 13: title: no Russian in «Jobs to be done»',
    reason: 'the method has no Russian name',
  },
  {
    line: 'marketing/en, lesson 4, exercise 3: accepted answer 2: code «case study», ru has «case»',
    reason: 'in English, the word itself is already the first answer',
  },
];
