import { expect, test } from '@playwright/test';
import { loseAnswer } from './lose-answer';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('the link for parents works, also when the answer to its replacement got lost', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request, { courses: { python: { done: [1] } } });
  await signIn(page, phone);
  await page.goto('/#/settings');
  await page.getByRole('button', { name: 'Создать ссылку' }).click();
  const link = page.getByLabel('Ссылка для родителей');
  const first = await link.inputValue();
  expect((await request.get(first)).status()).toBe(200);

  await loseAnswer(page, '**/api/me/parent-link');
  await page.getByRole('button', { name: 'Заменить ссылку' }).click();
  await expect(link).not.toHaveValue(first);
  expect((await request.get(await link.inputValue())).status()).toBe(200);
  expect((await request.get(first)).status()).toBe(404);
});
