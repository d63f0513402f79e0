import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from '@playwright/test';

test('the app starts after the server is gone, and a first visit is not reloaded', async ({
  browser,
}) => {
  const port = 30_000 + Math.floor(Math.random() * 10_000);
  const data = mkdtempSync(join(tmpdir(), 'orvix-offline-'));
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, PORT: String(port), ORVIX_DATA: data },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve) => server.stdout.once('data', resolve));

  const page = await browser.newPage();
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });
  await page.goto(`http://localhost:${port}/`);
  const start = page.getByRole('button', { name: 'Начать' });
  await expect(start).toBeVisible();
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
  expect(loads).toBe(1);

  server.kill();
  await new Promise((resolve) => server.once('exit', resolve));
  rmSync(data, { recursive: true, force: true });

  await page.reload();
  await expect(start).toBeVisible();
  // The next screen was never opened before: its files came with the first visit.
  await start.click();
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
  await expect(page).toHaveURL(/#\/try$/);
  await page.close();
});
