import { expect, type Page } from '@playwright/test';
import axe from 'axe-core';

/** Expects the page, in its present state, to have no serious accessibility problems. */
export async function expectAccessible(page: Page) {
  // Waits for animations to end: while something fades in, its contrast is too low.
  await page.evaluate(() =>
    Promise.all(
      document
        .getAnimations()
        .filter(
          ({ effect, timeline, playState }) =>
            // A paused animation never ends.
            playState === 'running' &&
            effect?.getComputedTiming().iterations !== Infinity &&
            timeline === document.timeline,
        )
        .map((animation) => animation.finished.catch(() => {})),
    ),
  );
  // Evaluated, not added as a script: the page's policy refuses scripts from elsewhere.
  await page.evaluate(axe.source);
  const problems = await page.evaluate(async () => {
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run();
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html).join('\n')}`);
  });
  expect(problems).toEqual([]);
}
