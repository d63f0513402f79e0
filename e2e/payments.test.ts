import { expect, type Page } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { test } from './desktop-window';
import { handleNext } from './next-request';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });
// Each test uses several programs or windows.
test.slow();

const pack = { name: '300 монет 9 900 сум' };

test('a pack is paid for in a new tab, and the coins are there in both, once', async ({
  page,
  context,
  request,
}) => {
  const { phone, onServer } = await newAccount(request, { coins: 30 });
  await signIn(page, phone);
  await page.goto('/#/shop');
  await page.getByRole('button', pack).click();
  const sheet = page.getByRole('dialog', { name: '300 монет' });
  await expect(sheet.getByText('9 900 сум')).toBeVisible();
  await expectAccessible(page);

  await handleNext(page, '**/api/billing/checkout', (route) => route.abort());
  await sheet.getByRole('button', { name: 'Оплатить через Payme' }).click();
  await expect(page.getByText(/Не удалось связаться с сервером/)).toBeVisible();
  const opened = context.waitForEvent('page');
  await sheet.getByRole('button', { name: 'Оплатить через Click' }).click();
  const tab = await opened;
  await expect(sheet).toBeHidden();

  await expectAccessible(tab);
  await tab.getByRole('button', { name: 'Оплатить' }).click();
  await expect(tab.getByRole('heading', { name: 'Оплата прошла' })).toBeVisible();
  await expectAccessible(tab);
  await tab.reload();
  await expect(tab.getByRole('heading', { name: 'Оплата прошла' })).toBeVisible();
  await expect.poll(onServer).toMatchObject({ state: { coins: 330 } });
  await tab.getByRole('button', { name: 'Продолжить' }).click();
  await expect(tab.getByRole('link', { name: 'Твои монеты: 330' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Твои монеты: 330' })).toBeVisible();
});

test('a second card pays for what the first has not, also where nobody is signed in', async ({
  page,
  context,
  browser,
  request,
}) => {
  const { phone } = await newAccount(request, { coins: 30 });
  await signIn(page, phone);
  await page.goto('/#/shop');
  await page.getByRole('button', pack).click();
  const opened = context.waitForEvent('page');
  await page.getByRole('button', { name: 'Оплатить через Payme' }).click();
  const tab = await opened;
  const address = tab.url();
  await tab.getByRole('button', { name: 'Отменить' }).click();
  await expect(tab.getByRole('heading', { name: 'Оплата отменена' })).toBeVisible();

  const stranger = await browser.newContext({ serviceWorkers: 'block' });
  const elsewhere = await stranger.newPage();
  await elsewhere.goto(address);
  await elsewhere.getByRole('button', { name: 'Оплатить' }).click();
  await expect(elsewhere.getByRole('heading', { name: 'Возвращайся к покупке' })).toBeVisible();
  await expectAccessible(elsewhere);
  await elsewhere.getByRole('button', { name: 'Войти' }).click();
  await expect(elsewhere.getByRole('heading', { name: 'С возвращением!' })).toBeVisible();
  await stranger.close();

  await tab.evaluate(() => dispatchEvent(new Event('focus')));
  await expect(tab.getByRole('heading', { name: 'Оплата прошла' })).toBeVisible();
  await expect(tab.getByText('Монеты зачислены: +300')).toBeVisible();
});

test('coins come to the shop by themselves, though the question about them got lost', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request, { coins: 30 });
  await signIn(page, phone);
  // Some browsers open no second tab.
  await page.addInitScript('window.open = () => null');
  await page.goto('/#/shop');
  await page.reload();
  await page.getByRole('button', pack).click();
  await page.getByRole('button', { name: 'Оплатить через Click' }).click();
  await page.waitForURL('**/pay/trial/*');
  await request.post(page.url(), { form: { press: 'pay' } });
  await handleNext(page, '**/api/billing/order?*', (route) => route.abort());
  await page.goBack();
  await expect(page.getByText('Монеты зачислены')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Твои монеты: 330' })).toBeVisible();
});

/** Answers every request for the status of an order and counts them. */
async function answerOrders(page: Page, status: string) {
  const asked = { times: 0 };
  await page.route('**/api/billing/order?*', (route) => {
    asked.times += 1;
    return route.fulfill({ json: { status, kind: 'coins' } });
  });
  return asked;
}

test('a payment that nobody confirms is asked about 40 times', async ({ page, request }) => {
  const { phone } = await newAccount(request);
  await signIn(page, phone);
  const asked = await answerOrders(page, 'created');
  await page.clock.install();
  await page.goto('/#/paid?order=o1');
  const ring = page.getByRole('status', { name: '…' });
  await expect(ring).toBeVisible();
  await expect(async () => {
    await page.clock.runFor(3000);
    expect(asked.times).toBe(40);
  }).toPass({ intervals: [10] });
  await expect(ring).toBeHidden();
  await page.clock.runFor(60_000);
  expect(asked.times).toBe(40);
  await page.getByRole('button', { name: 'Учёба' }).click();
  await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible();
});

test('the desktop program pays in the browser and is called back', async ({ desktop, request }) => {
  const { phone, onServer } = await newAccount(request, { coins: 30 });
  const page = await desktop.open();
  await desktop.signIn(page, phone);
  await desktop.follow('orvix://shop');
  await page.getByRole('button', pack).click();
  await page.getByRole('button', { name: 'Оплатить через Payme' }).click();
  await expect.poll(() => desktop.openedOutside()).toHaveLength(1);

  const [address = ''] = desktop.openedOutside();
  // The first card is refused. The buyer looks into the program before trying another one.
  await request.post(address, { form: { press: 'cancel' } });
  const asked = page.waitForResponse('**/api/billing/order?*');
  await page.evaluate(() => dispatchEvent(new Event('focus')));
  expect(await (await asked).json()).toMatchObject({ status: 'cancelled' });
  const back = await request.post(address, { form: { press: 'pay' } });
  expect(back.headers().refresh).toBe('0;url=orvix://paid');
  await desktop.follow('orvix://paid');
  await expect(page.getByRole('heading', { name: 'Оплата прошла' })).toBeVisible();
  await expect(page.getByText('Монеты зачислены: +300')).toBeVisible();
  expect(await onServer()).toMatchObject({ state: { coins: 330 } });
});
