import { expect, test } from '@playwright/test';
import { ownServer } from './own-server';

test('the app starts after the server is gone, and a first visit is not reloaded', async ({
  page,
}) => {
  const server = await ownServer();
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });
  await page.goto(server.address);
  const start = page.getByRole('button', { name: 'Начать' });
  await expect(start).toBeVisible();
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
  expect(loads).toBe(1);

  await server.stop();
  await page.reload();
  await expect(start).toBeVisible();
  // The next screen was never opened before: its files came with the first visit.
  await start.click();
  await expect(page).toHaveURL(/#\/try$/);
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
});
