import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { ownServer } from './own-server';

const buildOf = (page: Page) => page.locator('html').getAttribute('data-build');

test('an open page follows a new build once, and not under somebody’s hands', async ({ page }) => {
  const folder = mkdtempSync(join(tmpdir(), 'orvix-page-'));
  cpSync('dist', folder, { recursive: true });
  const change = (file: string, edit: (text: string) => string) =>
    writeFileSync(join(folder, file), edit(readFileSync(join(folder, file), 'utf8')));
  /** As `npm run build` does: another start page, and a service worker of another version. */
  const publish = (build: string) => {
    change('index.html', (html) =>
      html.replace(/<html( data-build="\w+")?/, `<html data-build="${build}"`),
    );
    change('sw.js', (script) =>
      `${script}// ${build}\n`.replace(/version = '\w+'/, `version = '${build}'`),
    );
  };
  publish('one');
  const server = await ownServer({ ORVIX_PAGE: folder });
  const lookForUpdate = () => page.evaluate(() => dispatchEvent(new Event('online')));
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });

  await page.goto(`${server.address}#/auth/login`);
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
  await page.reload();
  await page.getByLabel('Телефон или логин').fill('malika');

  publish('two');
  await expect(async () => {
    await lookForUpdate();
    const versions = await page.evaluate(() => caches.keys());
    expect(versions.some((name) => name.endsWith('two'))).toBe(true);
  }).toPass();
  // Long enough for a reload that would lose what has been typed.
  await page.waitForTimeout(1000);
  await expect(page.getByLabel('Телефон или логин')).toHaveValue('malika');
  expect(loads).toBe(2);

  await page.getByRole('button', { name: 'Назад' }).click();
  await expect.poll(() => buildOf(page)).toBe('two');
  await page.waitForTimeout(1000);
  expect(loads).toBe(3);
  // No window uses the old version any more.
  await expect(async () => {
    await lookForUpdate();
    const versions = await page.evaluate(() => caches.keys());
    expect(versions.filter((name) => name.endsWith('one'))).toEqual([]);
  }).toPass();

  await server.stop();
  rmSync(folder, { recursive: true, force: true });
});
