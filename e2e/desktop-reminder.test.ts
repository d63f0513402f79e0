import { expect } from '@playwright/test';
import { desktopName, test } from './desktop-window';
import { newAccount } from './people';

test.skip(desktopName === 'Electron', 'its clock can’t be set from outside');

test('the reminder comes at its time after a restart, and leads to the course', async ({
  desktop,
  request,
}) => {
  const { phone } = await newAccount(request);
  let page = await desktop.open();
  await desktop.signIn(page, phone);
  await page.getByRole('link', { name: 'Настройки' }).first().click();
  await page.getByRole('switch', { name: 'Напоминание' }).click();
  await page.getByLabel('Напоминание').and(page.locator('input')).fill('20:30');
  await desktop.close();

  // 20 s to start, enough on a busy machine: if 20:30 is over by then, the reminder comes tomorrow.
  desktop.setClock(20, 29, 40);
  page = await desktop.open('orvix://settings');
  await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible({
    timeout: 60_000,
  });
  expect(desktop.notifications()).toEqual([
    '--action=open=Open Orvix Learning Пять минут для нового навыка — серия ждёт тебя!',
  ]);
});
