import { join } from 'node:path';
import { type Browser, expect, type Page, test } from '@playwright/test';
import { dayMs } from '../app/core/engine/days';
import { lessonOn } from '../app/core/engine/events/sample-events';
import { platformDay } from '../server/data/clock';
import { openServer } from '../server/data/server';
import { expectAccessible } from './accessibility';
import { loseAnswer } from './next-request';
import { ownServer } from './own-server';
import { fillRegistration, newAccount, newPhone, signIn, smsCode } from './people';

/** A browser elsewhere: with a device and a network of its own. */
async function browserFrom(browser: Browser, network: string, baseURL: string) {
  const context = await browser.newContext({
    baseURL,
    serviceWorkers: 'block',
    extraHTTPHeaders: { 'X-Forwarded-For': network },
  });
  return { page: await context.newPage(), request: context.request };
}

/** Moves the invitation to yesterday and reports two lessons for each of the two days. */
async function learnOnTwoDays(
  { page, request }: Awaited<ReturnType<typeof browserFrom>>,
  data: string,
) {
  const server = openServer({ data });
  server.db.change(() => server.db.run('UPDATE invitations SET at = at - ?', dayMs));
  await server.db.close();
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem('ovx.session')!).token);
  const events = [0, 1, 2, 3].map((n) => {
    const at = Date.now() - (n < 2 ? dayMs : 0);
    const lesson = lessonOn(platformDay(at), { lesson: `python/${n}` });
    return { ...lesson, at, id: `e${String(n).repeat(16)}` };
  });
  const headers = { Authorization: `Bearer ${token}` };
  await expect(await request.post('/api/sync', { headers, data: { events } })).toBeOK();
}

async function confirmNumber(page: Page, phone: string) {
  await page.goto('/#/invite');
  const ask = page.getByRole('button', { name: 'Получить код' });
  await loseAnswer(page, '**/api/me/phone/code');
  await ask.click();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await ask.click();
  await expect(page.getByText('Код отправлен')).toBeVisible();
  await page.getByLabel('Код из SMS').fill(await smsCode(phone));
  await page.getByRole('button', { name: 'Подтвердить' }).click();
  await expect(page.getByText('Номер подтверждён')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Подтверди номер телефона' })).toBeHidden();
}

test('a friend comes by the link and learns on two days: a hundred coins, once both numbers are confirmed', async ({
  browser,
}) => {
  test.slow();
  const server = await ownServer({
    ORVIX_PROXIES: '1',
    ORVIX_PHONE_VERIFY: 'false',
    ORVIX_SMS: join(process.env.TEST_DATA!, 'sms.log'),
  });
  const inviter = await browserFrom(browser, '203.0.113.1', server.address);
  const { page } = inviter;
  const { phone } = await newAccount(inviter.request);
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Профиль' }).click();
  await page.getByRole('link', { name: 'Пригласить друзей' }).click();
  await expect(page.getByText('Пока никого')).toBeVisible();
  await expectAccessible(page);
  const link = await page.getByText(/\/r\/\w{6}$/).innerText();

  const friend = await browserFrom(browser, '203.0.113.2', server.address);
  const friendsPhone = newPhone();
  await friend.page.goto(`http://${link}`);
  await friend.page.goto('/#/auth/register');
  await fillRegistration(friend.page, friendsPhone);
  await friend.page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await friend.page.getByRole('button', { name: 'Python' }).click();
  await learnOnTwoDays(friend, server.data);

  const list = page.getByRole('main').getByRole('listitem');
  const row = list.filter({ hasText: 'Малика Юсупова' });
  await page.reload();
  await expect(row).toContainText('4 из 4 уроков');
  await expect(row).toContainText('Ждём — подтверди свой номер — и награда придёт');
  await confirmNumber(page, phone);
  await expect(row).toContainText('Ждём — друг ещё не подтвердил номер');
  await expect(page.getByRole('link', { name: 'Твои монеты: 50' })).toBeVisible();
  await confirmNumber(friend.page, friendsPhone);
  await page.reload();
  await expect(row).toContainText('Засчитан');
  await expect(page.getByText('Наград за последние 30 дней: 1 из 10')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Твои монеты: 150' })).toBeVisible();
  await expectAccessible(page);
  await server.stop();
});

test('a code that a phone’s keyboard composes stands there once', async ({ page }) => {
  await page.goto('/#/auth/register');
  await page.getByRole('button', { name: 'У меня есть код' }).click();
  const field = page.getByLabel('Код приглашения');
  const phone = await page.context().newCDPSession(page);
  for (const text of ['a', 'ab', 'ab1']) {
    await phone.send('Input.imeSetComposition', {
      text,
      selectionStart: text.length,
      selectionEnd: text.length,
    });
  }
  await phone.send('Input.insertText', { text: 'ab1' });
  await expect(field).toHaveValue('AB1');
});
