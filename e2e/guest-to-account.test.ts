import { expect, type Page, test } from '@playwright/test';
import { loseAnswer } from './next-request';
import {
  fillRegistration,
  finishLessonAsGuest,
  newPhone,
  signIn,
  smsCode,
  withoutServer,
} from './people';

test.use({ serviceWorkers: 'block' });

const guestData = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('ovx.u.guest.')));

async function expectProgress(page: Page) {
  await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible();
  await expect(page.getByText('1 из 20 уроков')).toBeVisible();
  await expect(page.getByRole('button', { name: 'серия дней: 1' })).toBeVisible();
}

test('a guest’s lesson goes into one new account, though answers get lost', async ({
  page,
  browser,
}) => {
  const phone = newPhone();
  await finishLessonAsGuest(page);
  await fillRegistration(page, phone);
  const again = page.getByRole('button', { name: 'Попробовать снова' });
  await loseAnswer(page, '**/api/auth/register/code');
  await page.getByRole('button', { name: 'Получить код' }).click();
  await again.click();
  await page.getByLabel('Код из SMS').fill(await smsCode(phone));

  await loseAnswer(page, '**/api/auth/register');
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await again.click();
  await expect(page.getByText('Аккаунт создан, прогресс на месте')).toBeVisible();
  await expectProgress(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);

  const elsewhere = await (await browser.newContext()).newPage();
  await signIn(elsewhere, phone);
  await expectProgress(elsewhere);
});

test('without a server, a guest’s lesson goes into the account of this device', async ({
  page,
}) => {
  await withoutServer(page);
  await finishLessonAsGuest(page);
  await fillRegistration(page, '+998901234567');
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await expectProgress(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);
});

test('while the server is out of reach, a guest goes on in an offline profile', async ({
  page,
}) => {
  await finishLessonAsGuest(page);
  await fillRegistration(page, newPhone());
  await page.route('**/api/**', (route) => route.abort());
  await page.getByRole('button', { name: 'Получить код' }).click();
  await page.getByRole('button', { name: 'Учиться без интернета' }).click();
  // Nobody asks for the age again, as the birth date was in the form.
  await expectProgress(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);
});
