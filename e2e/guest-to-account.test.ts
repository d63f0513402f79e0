import { expect, type Page, test } from '@playwright/test';
import { fillRegistration, newPhone, signIn, smsCode, withoutServer } from './people';

test.use({ serviceWorkers: 'block' });

async function finishLessonAsGuest(page: Page) {
  await page.goto('/');
  await page.getByRole('link', { name: 'Начать' }).click();
  await page.getByRole('button', { name: 'Python' }).click();

  const check = page.getByRole('button', { name: 'Проверить' });
  const goOn = page.getByRole('button', { name: 'Дальше' });
  await page.getByRole('button', { name: 'Понятно' }).click();
  await page.getByRole('textbox').fill('print');
  await check.click();
  await goOn.click();
  for (const answer of ['Чтобы оставить заметку для людей', 'print("Привет")', 'Утро', 'Верно']) {
    await page.getByRole('radio', { name: answer, exact: true }).click();
    await check.click();
    await goOn.click();
  }
  // The streak and achievements follow the result; how many there are depends on the hour.
  const create = page.getByRole('button', { name: 'Создать аккаунт' });
  await expect(async () => {
    if (await goOn.isVisible()) await goOn.click({ timeout: 1000 });
    await expect(create).toBeVisible({ timeout: 500 });
  }).toPass();
  await create.click();
}

const guestData = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.startsWith('ovx.u.guest.')));

async function expectProgress(page: Page) {
  await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible();
  await expect(page.getByText('1 из 20 уроков')).toBeVisible();
  await expect(page.getByRole('button', { name: 'серия дней: 1' })).toBeVisible();
}

test('a guest’s lesson goes into one new account, though the first answer gets lost', async ({
  page,
  browser,
}) => {
  const phone = newPhone();
  await finishLessonAsGuest(page);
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
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await page.getByRole('button', { name: 'Попробовать снова' }).click();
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
  // The birth date was in the form.
  await expectProgress(page);
  expect(await guestData(page)).toEqual(['ovx.u.guest.settings']);
});
