import { expect, type Page } from '@playwright/test';
import { test } from './desktop-window';
import { newAccount } from './people';

const route = (page: Page) => page.evaluate(() => location.hash);

test('a signed-in learner comes in by links, at the start and while the program runs', async ({
  desktop,
  request,
}) => {
  const { phone } = await newAccount(request);
  await desktop.signIn(await desktop.open(), phone);
  await desktop.close();

  const page = await desktop.open('orvix://go/profile');
  await expect(page.getByRole('heading', { name: 'Малика Юсупова' })).toBeVisible();
  expect(await route(page)).toBe('#/profile');

  await desktop.follow('orvix://Go/learn');
  await desktop.follow(`orvix://go/${'a'.repeat(41)}`);
  expect(await route(page)).toBe('#/profile');
  await desktop.follow('orvix:///learn');
  await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible();
});
