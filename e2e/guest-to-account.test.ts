import { expect, type Page, test } from '@playwright/test';
import { fillRegistration, newPhone, signIn, smsCode, withoutServer } from './people';

test.use({ serviceWorkers: 'block' });

async function startAsGuest(page: Page) {
  await page.goto('/');
  await page.getByRole('button', { name: 'Начать' }).click();
  await page.getByRole('button', { name: 'Python' }).click();
  await expect(page).toHaveURL(/#\/lesson\/python\/0$/);
}

const guestData = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('ovx.u.guest.')));

async function expectPython(page: Page) {
  await expect(page).toHaveURL(/#\/learn$/);
  await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible();
}

test('a guest’s course goes into one new account, though the first answer gets lost', async ({
  page,
  browser,
}) => {
  const phone = newPhone();
  await startAsGuest(page);
  await page.goto('/#/auth/register');
  await fillRegistration(page, phone);
  await page.getByRole('button', { name: 'Получить код' }).click();
  await page.getByLabel('Код из SMS').fill(await smsCode(phone));

  await page.route(
    '**/api/auth/register',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  const create = page.getByRole('button', { name: 'Создать аккаунт' });
  await create.click();
  await page.getByRole('button', { name: 'Попробовать снова' }).click();
  await create.click();
  await expect(page.getByText('Аккаунт создан, прогресс на месте')).toBeVisible();
  await expectPython(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);

  const elsewhere = await (await browser.newContext()).newPage();
  await signIn(elsewhere, phone);
  await expectPython(elsewhere);
});

test('without a server, a guest’s course goes into the account of this device', async ({
  page,
}) => {
  await withoutServer(page);
  await startAsGuest(page);
  await page.goto('/#/auth/register');
  await fillRegistration(page, '+998901234567');
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await expectPython(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);
});

test('while the server is out of reach, a guest goes on in an offline profile', async ({
  page,
}) => {
  await startAsGuest(page);
  await page.goto('/#/auth/register');
  await fillRegistration(page, newPhone());
  await page.route('**/api/**', (route) => route.abort());
  await page.getByRole('button', { name: 'Получить код' }).click();
  await page.getByRole('button', { name: 'Учиться без интернета' }).click();

  await expect(page.getByRole('heading', { name: 'Когда твой день рождения?' })).toBeVisible();
  await page.getByLabel('День').selectOption('14');
  await page.getByLabel('Месяц').selectOption('Март');
  await page.getByLabel('Год').selectOption('2000');
  await page.getByRole('button', { name: 'Сохранить' }).click();
  await expectPython(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);
});
