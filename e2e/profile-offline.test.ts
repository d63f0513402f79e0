import { expect, test } from '@playwright/test';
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
