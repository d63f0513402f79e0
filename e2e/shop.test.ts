import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('the last coins buy the missing heart, and the first purchase earns its medal', async ({
  page,
  request,
}) => {
  const { phone, onServer } = await newAccount(request, {
    coins: 30,
    hearts: 4,
    heartsAt: Date.now(),
  });
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Твои монеты: 30' }).click();
  const main = page.getByRole('main');
  const heart = main.getByRole('button', { name: 'Одно сердце: 30 монет' });
  await expect(heart).toBeEnabled();
  await expect(main.getByRole('button', { name: /: \d+ монет$/, disabled: false })).toHaveCount(1);
  await expectAccessible(page);

  await heart.click();
  await expect(main.getByText('Сердца полные')).toHaveCount(2);
  await expect.poll(onServer).toMatchObject({ state: { coins: 0, hearts: 5 } });

  await page.getByRole('link', { name: 'Профиль' }).click();
  await page.getByRole('link', { name: 'Открыто 1 из 41' }).click();
  const medal = main.getByRole('listitem').filter({ hasText: 'Первая покупка' });
  await expect(medal.getByRole('time')).toBeVisible();
  await expectAccessible(page);
});

test('a double click in the shop buys one freeze', async ({ page, request }) => {
  const { phone, onServer } = await newAccount(request, { coins: 500 });
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Твои монеты: 500' }).click();
  await page.getByRole('button', { name: 'Заморозка серии: 120 монет' }).dblclick();
  await expect(page.getByText('Есть: 1')).toBeVisible();
  await expect.poll(onServer).toMatchObject({ state: { coins: 380, inventory: { freeze: 1 } } });
});
