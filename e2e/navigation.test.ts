import { expect, test } from '@playwright/test';

test('a guard replaces the address and adds nothing to the history', async ({ page }) => {
  await page.goto('/#/course/python');
  const before = await page.evaluate(() => history.length);
  await expect(page).toHaveURL(/#\/welcome$/);
  await expect(page.getByRole('button', { name: 'Начать' })).toBeVisible();
  expect(await page.evaluate(() => history.length)).toBe(before);
});

test('the back button of the app never leaves it, also after the browser’s own', async ({
  page,
}) => {
  await page.goto('about:blank');
  await page.goto('/#/auth/login');
  const back = page.getByRole('button', { name: 'Назад' });

  await page.getByRole('link', { name: 'Создать' }).click();
  await expect(page).toHaveURL(/#\/auth\/register$/);
  await page.goBack();
  await expect(page).toHaveURL(/#\/auth\/login$/);
  // The entry before this one is another site.
  await back.click();
  await expect(page).toHaveURL(/#\/welcome$/);

  await page.getByRole('link', { name: 'У меня есть аккаунт' }).click();
  await back.click();
  await expect(page).toHaveURL(/#\/welcome$/);
});
