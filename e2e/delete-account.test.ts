import { expect, test } from '@playwright/test';
import { newAccount, password, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('a deleted account is gone from the server and from the device', async ({ page, request }) => {
  const { phone, onServer } = await newAccount(request, { coins: 200 });
  await signIn(page, phone);

  // Leaves an event unsent. It must not be sent once the account is deleted.
  await page.route('**/api/sync', (route) => route.abort());
  await page.getByRole('button', { name: 'серия дней' }).click();
  await page.getByRole('dialog').getByRole('button', { name: '120' }).click();
  await expect(page.getByText('Готово!')).toBeVisible();
  await expect(page.getByText('Готово!')).toBeHidden();

  await page.goto('/#/settings');
  await page.getByRole('button', { name: 'Удалить аккаунт' }).click();
  await page.getByLabel('Твой пароль').fill('not-the-password');
  await page.getByRole('button', { name: 'Удалить навсегда' }).click();
  await expect(page.getByRole('alert')).toHaveText('Неверный логин или пароль');

  const sent: string[] = [];
  page.on('request', (call) => sent.push(new URL(call.url()).pathname));
  await page.getByLabel('Твой пароль').fill(password);
  await page.getByLabel('Твой пароль').press('Enter');
  await expect(page.getByRole('link', { name: 'Начать' })).toBeVisible();
  await expect(page.getByRole('status')).toHaveText('Аккаунт удалён');

  expect(await onServer()).toBe(401);
  expect(sent.filter((path) => path.startsWith('/api/'))).toEqual(['/api/me']);
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toContain('ovx.u.');
  expect(stored).not.toContain('Малика');
  expect(stored).not.toContain(phone);
});
