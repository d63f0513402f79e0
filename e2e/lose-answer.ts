import type { Page } from '@playwright/test';

/** The server does what the next call of this address asks for, but its answer gets lost. */
export const loseAnswer = (page: Page, address: string) =>
  page.route(
    address,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
