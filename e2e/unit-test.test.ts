import { expect, test } from '@playwright/test';
import { newAccount, signIn } from './people';
import { exercisesOf, leaveResults, playToEnd } from './play';

test.use({ serviceWorkers: 'block' });

test('a unit is skipped by its test, at the second try, and its chest opens once', async ({
  page,
  context,
  request,
}) => {
  test.slow();
  const { phone, onServer } = await newAccount(request);
  await signIn(page, phone);
  const exercises = await exercisesOf('python');
  await page.goto('/#/test/python/1');
  const start = page.getByRole('button', { name: 'Продолжить' });
  await start.click();
  await playToEnd(page, exercises, { isRight: (count) => count > 2 });
  await expect(page.getByText('Верно 70%, для зачёта нужно 80%')).toBeVisible();

  await context.setOffline(true);
  await page.getByRole('button', { name: 'Попробовать снова' }).click();
  await start.click();
  await context.setOffline(false);
  const asked = await playToEnd(page, exercises, { isRight: (count) => count > 1 });
  expect(asked).toHaveLength(10);
  await expect(page.getByRole('heading', { name: 'Тест сдан!' })).toBeVisible();
  await leaveResults(page);

  const chest = page.getByRole('button', { name: 'Сундук' }).nth(1);
  await chest.click();
  const coins = page.getByLabel('Твои монеты: 90');
  await expect(coins).toBeVisible();
  await page.reload();
  await chest.click();
  await expect(page.getByText('Этот сундук уже открыт')).toBeVisible();
  await expect(coins).toBeVisible();
  await expect.poll(onServer).toMatchObject({ state: { coins: 90, chests: ['unit:python:1'] } });

  await page.getByRole('main').getByRole('button', { name: 'Начать' }).first().click();
  await expect(page).toHaveURL(/#\/lesson\/python\/0$/);
});
