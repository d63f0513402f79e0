/** A finding that is right as it stands. */
export interface Exception {
  /** The whole line, as the check prints it. */
  line: string;
  reason: string;
}

export const exceptions: readonly Exception[] = [
  {
    line: 'python/en, lesson 5: deeper paragraph 1: code none, ru has «dict»',
    reason: 'In English, a dict is also a word of the sentence.',
  },
  {
    line: 'python/uz, lesson 15, exercise 6: explanation: figures «2», «7», ru has «3», «8»',
    reason: 'The figures count the letters of words that are translated.',
  },
  {
    line: 'python/en, lesson 15, exercise 6: explanation: figures «9», ru has «8»',
    reason: 'The figures count the letters of words that are translated.',
  },
];
