import { expect, type Page, test } from '@playwright/test';
import { newAccount, signIn } from './people';

const progress = { courses: { python: { done: { 'python/0': { best: 1, times: 1, at: 1 } } } } };

const keptView = (page: Page) => page.evaluate(() => localStorage.getItem('ovx.view'));

/** What the start page shows by itself, before any of the app has run; pressed at that very moment. */
async function pressAtOnce(page: Page, selector: string) {
  await page.addInitScript((selector) => {
    const observer = new MutationObserver(() => {
      const control = document.querySelector<HTMLElement>(selector);
      if (!control || document.documentElement.dataset.start !== 'kept') return;
      observer.disconnect();
      document.title = document.querySelector('main')!.textContent;
      sessionStorage.setItem('shown', document.title);
      control.click();
    });
    observer.observe(document, { childList: true, subtree: true });
  }, selector);
  await page.goto('/');
}

test('a learner’s next visit begins with the path as it was, and every press on it counts', async ({
  page,
  context,
  request,
}) => {
  const { phone } = await newAccount(request, progress);
  await signIn(page, phone);
  await expect(page.getByText('1 из 20 уроков')).toBeVisible();
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
  await expect.poll(() => keptView(page)).toContain('1 из 20 уроков');

  for (const [control, address] of [
    ['main button', /#\/lesson\/python\/1$/],
    ['main li:nth-child(2) button', /#\/lesson\/python\/1$/],
    ['nav [href="#/practice"]', /#\/practice$/],
  ] as const) {
    const visit = await context.newPage();
    await pressAtOnce(visit, control);
    await expect(visit).toHaveURL(address);
    expect(await visit.evaluate(() => sessionStorage.getItem('shown'))).toContain('1 из 20 уроков');
    await visit.close();
  }

  await page.goto('/#/settings');
  await page.getByRole('button', { name: 'Выйти' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Выйти' }).click();
  await expect(page.getByRole('link', { name: 'Начать' })).toBeVisible();
  expect(await keptView(page)).toBeNull();
});
