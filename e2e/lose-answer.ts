import type { Page } from '@playwright/test';

/** Lets the server handle the next request to this address, but loses its answer. */
export async function loseAnswer(page: Page, address: string) {
  let isLost = false;
  // The route stays: when Playwright takes one back, other requests on their way can hang.
  await page.route(address, async (route) => {
    if (isLost) return route.fallback();
    isLost = true;
    await route.fetch();
    await route.abort();
  });
}
