const doublePressMs = 300;

interface Press {
  detail: number;
  timeStamp: number;
}

let lastPress = 0;

const isDouble = ({ detail, timeStamp }: Press) =>
  detail > 1 && timeStamp - lastPress < doublePressMs;

/**
 * Children press twice. The second press falls on the button that has just taken the place of the
 * first one, and would lead past what it came with, or pays a second time.
 */
export function unlessDoublePress(run: () => void) {
  return (event: Press) => {
    const again = isDouble(event);
    lastPress = event.timeStamp;
    if (!again) run();
  };
}

/** For links that may come to lie where such a button was. */
export function stayOnDoublePress(event: Press & { preventDefault: () => void }) {
  if (isDouble(event)) event.preventDefault();
}
