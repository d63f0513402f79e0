import { expect, type Page, test } from '@playwright/test';
import { signedByTelegram, telegramBot } from '../server/account/test-telegram';
import { ownServer } from './own-server';
import { fillBirthDate, finishLessonAsGuest } from './people';

test.use({ serviceWorkers: 'block' });

const answerOf = (auth_date: number) =>
  Buffer.from(JSON.stringify(signedByTelegram({ auth_date }))).toString('base64url');
const now = () => Math.floor(Date.now() / 1000);

/** Replaces Telegram's sign-in page with somebody who agrees to everything. */
async function playTelegram(page: Page) {
  await page.route('https://oauth.telegram.org/auth?*', (route) => {
    const back = new URL(route.request().url()).searchParams.get('return_to')!;
    const headers = { Location: `${back}#tgAuthResult=${answerOf(now())}` };
    return route.fulfill({ status: 302, headers });
  });
}

/** Opens a sign-in link that an attacker has made for their own Telegram account: it is refused. */
async function openMadeUpAddress(page: Page, site: string, link = '') {
  const sent: string[] = [];
  const note = (request: { url: () => string }) => sent.push(request.url());
  page.on('request', note);
  await page.goto(`${site}#/auth/telegram?r=${answerOf(now())}${link}`);
  await expect(page.getByRole('alert')).toHaveText(/Telegram не подтвердил вход/);
  page.off('request', note);
  expect(sent.filter((url) => url.includes('telegram?') || url.endsWith('/telegram'))).toEqual([]);
}

test('a guest’s lesson goes into an account without a password, which can be deleted', async ({
  page,
}) => {
  test.slow();
  const server = await ownServer({ ORVIX_TELEGRAM_BOT: telegramBot });
  const site = server.address;
  await playTelegram(page);
  await finishLessonAsGuest(page, `${site}?ref=ABC234`);
  await openMadeUpAddress(page, site);
  await openMadeUpAddress(page, site, '&link=1');

  await page.getByRole('button', { name: 'Войти' }).click();
  await page.getByRole('button', { name: 'Войти через Telegram' }).click();
  await expect(page.getByLabel('Имя и фамилия')).toHaveValue('Дильноза Рахимова');
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await expect(page.getByRole('alert')).toHaveText(/дату рождения/);
  await fillBirthDate(page);
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await expect(page.getByText('1 из 20 уроков')).toBeVisible();
  // Whoever registers next on this device has an invitation of their own, or none.
  expect(await page.evaluate(() => localStorage.getItem('ovx.ref'))).toBeNull();

  await openMadeUpAddress(page, site, '&link=1');
  await page.goto(`${site}#/settings`);
  await expect(page.getByText('Telegram: @dilnoza')).toBeVisible();
  await expect(page.getByText('Сменить пароль')).toBeHidden();
  await page.getByRole('button', { name: 'Удалить аккаунт' }).click();
  await page.getByRole('button', { name: 'Удалить навсегда' }).click();
  await expect(page.getByText('Аккаунт удалён')).toBeVisible();
  await server.stop();
});
