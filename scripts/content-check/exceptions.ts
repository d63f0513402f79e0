/** A finding that is right as it stands. */
export interface Exception {
  /** The whole line, as the check prints it. */
  line: string;
  reason: string;
}

export const exceptions: readonly Exception[] = ['ru', 'uz', 'en'].map((locale) => ({
  line: `excel/${locale}, lesson 2: deeper paragraph 2: a backtick without its partner`,
  reason: 'it is a key of the shortcut Ctrl+`',
}));
