const doublePressMs = 300;

let lastPress = 0;

/**
 * Children press twice. The second press falls on the button that has just taken the place of the
 * first one, and would lead past what it came with, or pays a second time.
 */
export function unlessDoublePress(run: () => void) {
  return ({ detail, timeStamp }: { detail: number; timeStamp: number }) => {
    const isDouble = detail > 1 && timeStamp - lastPress < doublePressMs;
    lastPress = timeStamp;
    if (!isDouble) run();
  };
}
