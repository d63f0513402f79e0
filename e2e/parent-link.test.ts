import { expect, type Page, test } from '@playwright/test';
import { loseAnswer } from './next-request';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('the link for parents is the same on all devices, and works when the answer to its replacement got lost', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request, { courses: { python: { done: [1] } } });
  await signIn(page, phone);
  const other = await page.context().newPage();
  for (const window of [other, page]) await window.goto('/#/settings');
  const create = (window: Page) => window.getByRole('button', { name: 'Создать ссылку' });
  await expect(create(other)).toBeVisible();
  await create(page).click();
  const link = page.getByLabel('Ссылка для родителей');
  const first = await link.inputValue();
  await create(other).click();
  await expect(other.getByLabel('Ссылка для родителей')).toHaveValue(first);
  expect((await request.get(first)).status()).toBe(200);

  await loseAnswer(page, '**/api/me/parent-link');
  await page.getByRole('button', { name: 'Заменить ссылку' }).click();
  await expect(link).not.toHaveValue(first);
  expect((await request.get(await link.inputValue())).status()).toBe(200);
  expect((await request.get(first)).status()).toBe(404);
});
