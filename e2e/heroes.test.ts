import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('a hero bought before its level is chosen at once, and wears what the learner has', async ({
  page,
  request,
}) => {
  const { phone, onServer } = await newAccount(request, { xp: 300, coins: 650 });
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Профиль' }).click();
  await page.getByRole('link', { name: 'Герои' }).click();
  const main = page.getByRole('main');
  await expect(main.getByRole('button', { name: 'Ирбис: 600 монет' })).toBeEnabled();
  await expectAccessible(page);

  await main.getByRole('button', { name: 'Пиксель: 450 монет' }).click();
  await expect(main.getByRole('img', { name: 'Пиксель' })).toBeVisible();
  await expect(main.getByRole('button', { name: 'Ирбис: 600 монет' })).toBeDisabled();
  await main.getByRole('button', { name: 'Тюбетейка: 200 монет' }).click();
  await main.getByRole('button', { name: 'Снять: Тюбетейка' }).click();
  await main.getByRole('button', { name: 'Надеть: Тюбетейка' }).click();
  await main.getByRole('button', { name: 'Выбрать: Хумо' }).click();

  await expect.poll(onServer).toMatchObject({
    state: { coins: 0, hero: 'humo', heroes: ['humo', 'pixel'], outfit: 'doppi' },
  });
  await page.getByRole('button', { name: 'Назад' }).click();
  await expect(page).toHaveURL(/#\/profile$/);
});
