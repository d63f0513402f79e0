import type { Page, Route } from '@playwright/test';

/** Handles the next request to this address. Those after it go to the server again. */
export async function handleNext(
  page: Page,
  address: string,
  handle: (route: Route) => Promise<void>,
  count = 1,
) {
  let left = count;
  // The route stays: when Playwright takes one back, other requests on their way can hang.
  await page.route(address, (route) => {
    if (left === 0) return route.fallback();
    left -= 1;
    return handle(route);
  });
}

/** Lets the server handle the next request to this address, but loses its answer. */
export const loseAnswer = (page: Page, address: string) =>
  handleNext(page, address, async (route) => {
    await route.fetch();
    await route.abort();
  });
