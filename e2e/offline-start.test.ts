import { expect, test } from '@playwright/test';
import { ownServer } from './own-server';
import { fillRegistration, newAccount, newPhone, signIn, smsCode } from './people';
import { exercisesOf, leaveResults, playToEnd } from './play';

test('the app starts after the server is gone, and a first visit is not reloaded', async ({
  page,
}) => {
  const server = await ownServer();
  let loads = 0;
  page.on('load', () => {
    loads += 1;
  });
  await page.goto(server.address);
  const start = page.getByRole('link', { name: 'Начать' });
  await expect(start).toBeVisible();
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
  expect(loads).toBe(1);

  // A clean-up program has deleted the stored files: the next visit stores them again.
  await page.evaluate(async () => {
    for (const name of await caches.keys()) await caches.delete(name);
  });
  await page.reload();
  const isStored = () =>
    page.evaluate(async () => (await caches.match('index.html')) !== undefined);
  await expect.poll(isStored).toBe(true);

  await server.stop();
  await page.reload();
  await expect(start).toBeVisible();
  // The stored page still has the server's Content-Security-Policy: inline scripts don't run.
  const ran = await page.evaluate(() => {
    const script = document.createElement('script');
    script.textContent = 'globalThis.ran = true';
    document.head.append(script);
    return 'ran' in globalThis;
  });
  expect(ran).toBe(false);
  // The next screen was never opened before: its files came with the first visit.
  await start.click();
  await expect(page).toHaveURL(/#\/try$/);
  await expect(page.getByRole('heading', { level: 1 })).toBeVisible();
});

test('who has only seen the welcome screen plays a first lesson offline, and it arrives later', async ({
  page,
  context,
  browser,
}) => {
  test.slow();
  await page.goto('/');
  await expect(async () => {
    const missing = await page.evaluate(async () => {
      const loaded = performance.getEntriesByType('resource').map(({ name }) => name);
      const files = loaded.filter((name) => name.includes('/assets/'));
      const kept = await Promise.all(files.map((file) => caches.match(file)));
      return navigator.serviceWorker.controller ? kept.filter((file) => !file).length : 'all';
    });
    expect(missing).toBe(0);
  }).toPass();
  await context.setOffline(true);
  await page.reload();
  await page.getByRole('link', { name: 'Начать' }).click();
  await page.getByRole('button', { name: 'Python' }).click();
  await page.getByRole('button', { name: 'Понятно' }).click();
  await playToEnd(page, await exercisesOf('python'));
  await leaveResults(page);

  await context.setOffline(false);
  const create = page.getByRole('button', { name: 'Создать аккаунт' });
  await create.click();
  const phone = newPhone();
  await fillRegistration(page, phone);
  await page.getByRole('button', { name: 'Получить код' }).click();
  await page.getByLabel('Код из SMS').fill(await smsCode(phone));
  await create.click();
  await expect(page.getByText('1 из 20 уроков')).toBeVisible();

  const elsewhere = await (await browser.newContext()).newPage();
  await signIn(elsewhere, phone);
  await expect(elsewhere.getByText('1 из 20 уроков')).toBeVisible();
});

test('a language chosen on the welcome screen is there offline too', async ({ page, context }) => {
  await page.goto('/');
  // The courses are loaded last, in the order in which visitors choose from them. Once the last one
  // is there, all files are.
  const lastCourse = page.waitForResponse(/marketing-uz/);
  await page.getByRole('button', { name: 'UZ', exact: true }).click();
  await (await lastCourse).finished();
  await context.setOffline(true);
  await page.getByRole('link', { name: 'Boshlash' }).click();
  await page.getByRole('radio', { name: 'Kattalar' }).click();
  await page.getByRole('listitem').last().getByRole('button').click();
  await expect(page.getByRole('button', { name: 'Tushundim' })).toBeVisible();
});

test('every course of the account can be learnt offline on a device that has opened none of them', async ({
  page,
  context,
  request,
}) => {
  const { phone } = await newAccount(request);
  await signIn(page, phone);
  await expect
    .poll(
      () =>
        page.evaluate(async () => {
          const stores = await Promise.all((await caches.keys()).map((name) => caches.open(name)));
          const files = (await Promise.all(stores.map((cache) => cache.keys()))).flat();
          return files.filter(({ url }) => /english-a2-ru|python-ru/.test(url)).length;
        }),
      { timeout: 30_000 },
    )
    .toBe(2);
  await context.setOffline(true);
  await page.goto('/#/lesson/english-a2/0');
  await expect(page.getByRole('button', { name: 'Понятно' })).toBeVisible();
});
