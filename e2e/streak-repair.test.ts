import { type APIRequestContext, expect, test } from '@playwright/test';
import { dayMs } from '../app/core/engine/days';
import { lessonOn } from '../app/core/engine/events/sample-events';
import { newAccount, password, signIn } from './people';

test.use({ serviceWorkers: 'block' });

function daysAgo(count: number): string {
  const day = new Date(Date.now() - count * 86_400_000);
  return day.toLocaleDateString('en-CA', { timeZone: 'Asia/Tashkent' });
}

async function learnElsewhere(request: APIRequestContext, phone: string, day: string) {
  const data = { login: phone, password, kind: 'phone' };
  const { token } = await (await request.post('/api/auth/login', { data })).json();
  const headers = { Authorization: `Bearer ${token}` };
  const answer = await request.post('/api/sync', { headers, data: { events: [lessonOn(day)] } });
  expect((await answer.json()).accepted).toHaveLength(1);
}

const days = Object.fromEntries([6, 5, 4, 3].map((count) => [daysAgo(count), 20]));

test('a streak that broke two days ago is bought back, and stays', async ({ page, request }) => {
  const { phone, onServer } = await newAccount(request, { coins: 400, xp: 80, days });
  await signIn(page, phone);

  const offer = page.getByRole('dialog', { name: 'Вернём серию?' });
  await expect(offer).toContainText('Твоя серия: 4 дня. Пропуск: 2 дня.');
  await offer.getByRole('button', { name: 'Восстановить за 350 монет' }).click();
  await expect(offer).toBeHidden();
  await expect(page.getByRole('button', { name: 'серия дней: 6' })).toBeVisible();
  await expect(page.getByLabel('Твои монеты: 50')).toBeVisible();

  await expect
    .poll(onServer)
    .toMatchObject({ state: { coins: 50, frozen: [daysAgo(2), daysAgo(1)] } });
  await page.reload();
  await expect(page.getByRole('button', { name: 'серия дней: 6' })).toBeVisible();
});

test('who pays for the coins that were missing is offered the streak again', async ({
  page,
  context,
  request,
}) => {
  const { phone } = await newAccount(request, { coins: 100, xp: 80, days });
  await signIn(page, phone);
  const offer = page.getByRole('dialog', { name: 'Вернём серию?' });
  await expect(offer).toContainText('Не хватает монет: 250');
  await offer.getByRole('button', { name: 'Открыть магазин' }).click();
  await page.getByRole('button', { name: '300 монет 9 900 сум' }).click();
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Оплатить через Click' }).click();
  const tab = await opened;
  await tab.getByRole('button', { name: 'Оплатить' }).click();
  await tab.getByRole('button', { name: 'Продолжить' }).click();

  const again = tab.getByRole('dialog', { name: 'Вернём серию?' });
  await again.getByRole('button', { name: 'Восстановить за 350 монет' }).click();
  await expect(tab.getByRole('button', { name: 'серия дней: 6' })).toBeVisible();
  await expect(offer).toBeHidden();
});

test('what is put off in one window is put off in all of them', async ({
  page,
  context,
  request,
}) => {
  const { phone } = await newAccount(request, { coins: 400, xp: 80, days });
  await signIn(page, phone);
  const other = await context.newPage();
  await other.goto('/');
  const [offer, same] = [page, other].map((tab) => tab.getByRole('dialog'));
  await expect(same!).toBeVisible();
  await offer!.getByRole('button', { name: 'Не сейчас' }).click();
  await expect(offer!).toBeHidden();
  await expect(same!).toBeHidden();
});

test('where no coins can be bought, nobody is offered what they can’t pay', async ({
  page,
  request,
}) => {
  await page.route('**/api/config', async (route) => {
    const config = await (await route.fetch()).json();
    await route.fulfill({ json: { ...config, shop: { coinPacks: [] } } });
  });
  const poor = await newAccount(request, { coins: 349, xp: 80, days });
  await page.clock.install();
  await signIn(page, poor.phone);
  await expect(page.getByRole('button', { name: 'серия дней: 0' })).toBeVisible();
  await page.clock.runFor(3000);
  const offer = page.getByRole('dialog', { name: 'Вернём серию?' });
  await expect(offer).toBeHidden();
});

test('on a slow line or without one, nobody is offered days that were learnt on another device', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request, {
    coins: 400,
    xp: 80,
    days: { ...days, [daysAgo(2)]: 20 },
  });
  await page.clock.install();
  await signIn(page, phone);
  const offer = page.getByRole('dialog', { name: 'Вернём серию?' });
  await expect(offer).toBeVisible();
  await learnElsewhere(request, phone, daysAgo(1));

  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route('**/api/me', async (route) => {
    await released;
    await route.continue();
  });
  await page.reload();
  await expect(page.getByRole('button', { name: 'серия дней: 0' })).toBeVisible();
  await page.clock.runFor(5000);
  await expect(offer).toBeHidden();
  release();
  await expect(page.getByRole('button', { name: 'серия дней: 6' })).toBeVisible();
  await expect(offer).toBeHidden();
});

test('a page left open overnight doesn’t offer days that were learnt on another device', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request, {
    ...{ coins: 400, xp: 80 },
    days: { [daysAgo(3)]: 20, [daysAgo(2)]: 20 },
  });
  await page.clock.install({ time: Date.now() - dayMs });
  await signIn(page, phone);
  await expect(page.getByRole('button', { name: 'серия дней: 2' })).toBeVisible();
  const show = (visibilityState: string) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibilityState);
  await show('hidden');

  await learnElsewhere(request, phone, daysAgo(1));
  await page.clock.fastForward(dayMs);
  await page.clock.runFor(2000);
  const offer = page.getByRole('dialog', { name: 'Вернём серию?' });
  await expect(offer).toBeHidden();
  await show('visible');
  await expect(page.getByRole('button', { name: 'серия дней: 3' })).toBeVisible();
  await expect(offer).toBeHidden();
});
