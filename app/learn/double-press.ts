/**
 * Children press twice. The second press falls on the button that has just taken the place of the
 * first one, and would lead past what it came with.
 */
export function unlessDoublePress(run: () => void) {
  return (event: { detail: number }) => {
    if (event.detail !== 2) run();
  };
}
