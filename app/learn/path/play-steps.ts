type Step = [at: number, run: () => void];

/**
 * Runs each step at its time, in milliseconds from now. Nobody has to wait: any tap, key or scroll
 * runs the rest at once, and so does the function that is returned.
 */
export function playSteps(steps: Step[]): () => void {
  const left = [...steps];
  const timers = steps.map(([at]) => setTimeout(() => left.shift()?.[1](), at));
  const top = scrollY;

  const finish = () => {
    for (const timer of timers) clearTimeout(timer);
    removeEventListener('pointerdown', finish, true);
    removeEventListener('keydown', finish, true);
    removeEventListener('scroll', onScroll);
    for (const [, run] of left.splice(0)) run();
  };
  // Ignores the late event of a jump that the page itself made just before.
  const onScroll = () => {
    if (Math.abs(scrollY - top) > 2) finish();
  };
  addEventListener('pointerdown', finish, true);
  addEventListener('keydown', finish, true);
  addEventListener('scroll', onScroll);
  return finish;
}
