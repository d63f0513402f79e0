import type { Page } from '@playwright/test';

/** Lets the server handle the next request to this address, but loses its answer. */
export const loseAnswer = (page: Page, address: string) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
