import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('a name and a course chosen offline reach the server later', async ({
  page,
  context,
  request,
}) => {
  const { phone, onServer } = await newAccount(request);
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Профиль' }).click();
  await page.getByRole('link', { name: 'Настройки' }).last().click();
  const name = page.getByLabel('Имя и фамилия');
  await expect(name).toHaveValue('Малика Юсупова');

  await context.setOffline(true);
  await name.fill('  Малика Каримова ');
  await name.press('Enter');
  await expect(page.getByText('Сохранено')).toBeVisible();
  await page.getByRole('button', { name: 'Сменить курс' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'English A2' }).click();
  await expect(page.getByRole('heading', { name: 'English A2' })).toBeVisible();
  expect(await onServer()).toMatchObject({ profile: { name: 'Малика Юсупова', course: 'python' } });

  await context.setOffline(false);
  await expect
    .poll(onServer)
    .toMatchObject({ profile: { name: 'Малика Каримова', course: 'english-a2' } });
});

/** The learner is in a lesson when the server's next answer brings these changes of the profile. */
async function changeInLesson(page: Page, request: APIRequestContext, changes: object) {
  const { phone } = await newAccount(request);
  await signIn(page, phone);
  await page.goto('/#/lesson/python/0');
  await page.getByRole('button', { name: 'Понятно' }).click();
  await page.route('**/api/sync', async (route) => {
    const response = await route.fetch();
    const { profile, ...answer } = await response.json();
    await route.fulfill({ response, json: { ...answer, profile: { ...profile, ...changes } } });
  });
  const syncAnswer = page.waitForResponse('**/api/sync');
  await page.evaluate(() => dispatchEvent(new Event('online')));
  await syncAnswer;
}

test('new documents wait for the end of a lesson, and for a network', async ({
  page,
  context,
  request,
}) => {
  await changeInLesson(page, request, { consents: ['terms'] });
  const sheet = page.getByRole('dialog', { name: 'Мы обновили документы' });
  await expect(page.getByRole('textbox')).toBeVisible();
  await expect(sheet).toBeHidden();

  await page.goto('/#/learn');
  await expect(sheet).toBeVisible();
  await context.setOffline(true);
  await expect(sheet).toBeHidden();
  await context.setOffline(false);
  await expect(sheet.getByRole('button', { name: 'Принять' })).toBeVisible();
});

test('whoever is taken out of a class in a lesson is asked for the birth date after it', async ({
  page,
  request,
}) => {
  await changeInLesson(page, request, { needsBirthDate: true });
  await page.getByRole('textbox').fill('print');
  await page.getByRole('button', { name: 'Проверить' }).click();
  await page.getByRole('button', { name: 'Дальше' }).click();
  await page.goto('/#/learn');
  await expect(page).toHaveURL(/#\/birthday$/);
});
