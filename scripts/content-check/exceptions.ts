/** A finding that is right as it stands. */
export interface Exception {
  /** The whole line, as the check prints it. */
  line: string;
  reason: string;
}

export const exceptions: readonly Exception[] = [];
