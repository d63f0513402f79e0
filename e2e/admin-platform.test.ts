import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { adminSections } from '../app/core/admin-sections';
import { seedInvitations } from '../scripts/seed/invitations';
import { seedPartners } from '../scripts/seed/partners';
import { seedPeople } from '../scripts/seed/people';
import { openSeed } from '../scripts/seed/seed';
import { seedStudy } from '../scripts/seed/study';
import { expectAccessible } from './accessibility';
import { ownServer } from './own-server';

test.use({ serviceWorkers: 'block' });

// Settings hold for everybody on a server, so these tests have a server of their own.
let data: string;
let secret: string;
let server: Awaited<ReturnType<typeof ownServer>>;

test.beforeAll(async () => {
  data = mkdtempSync(join(tmpdir(), 'orvix-admin-'));
  const seed = await openSeed(data);
  for (const part of [seedPeople, seedInvitations, seedStudy, seedPartners]) await part(seed);
  await seed.server.db.close();
  secret = seed.password;
  server = await ownServer({ ORVIX_DATA: data, ORVIX_TRIAL_PAYMENTS: 'true' });
});

test.afterAll(async () => {
  await server.stop();
  rmSync(data, { recursive: true, force: true });
});

async function signInAsAdmin(page: Page) {
  await page.goto(`${server.address}#/auth/login`);
  await page.getByLabel('Телефон или логин').fill('admin');
  await page.getByLabel('Пароль', { exact: true }).fill(secret);
  await page.getByRole('button', { name: 'Войти' }).click();
  await expect(page.getByRole('heading', { name: 'Админ-панель' })).toBeVisible();
}

const openSection = (page: Page, section: string) =>
  page.goto(`${server.address}#/admin/${section}`);

test('invitations in doubt are decided one by one', async ({ page }) => {
  test.slow();
  await signInAsAdmin(page);
  await openSection(page, 'fraud');
  const friend = page.getByRole('article').filter({ hasText: 'Islom Xasanov' });
  await expect(friend).toContainText('та же сеть');
  await friend.getByRole('button', { name: 'Засчитать' }).click();
  await expect(page.getByText('Награда начислена')).toBeVisible();
  await expect(friend).toHaveCount(0);
  const second = page.getByRole('article').filter({ hasText: 'Малика 2' });
  await second.getByRole('button', { name: 'Отклонить' }).click();
  await expect(page.getByText('Здесь пусто: всё чисто')).toBeVisible();

  await page.getByRole('button', { name: 'Отклонено · 1' }).click();
  await expect(second).toContainText('Решение: Дильшод Рахимов');
  await second.getByRole('link', { name: 'Малика 2' }).click();
  const card = page.getByRole('dialog', { name: 'Карточка пользователя' });
  await expect(card.getByRole('heading', { name: 'Малика 2' })).toBeVisible();
  // The card then shows the person who uses the same device.
  await card.getByRole('link', { name: 'Малика Юсупова' }).click();
  await expect(card.getByRole('heading', { name: 'Малика Юсупова' })).toBeVisible();
});

test('settings hold at once, and an older form overwrites nothing', async ({ page, context }) => {
  test.slow();
  await signInAsAdmin(page);
  const older = await context.newPage();
  for (const each of [page, older]) await openSection(each, 'settings');
  const hearts = (where: Page) => where.getByLabel('Сердце восстанавливается за, мин');
  const save = (where: Page) => where.getByRole('button', { name: 'Сохранить' }).click();
  const config = async () => (await page.request.get(`${server.address}api/config`)).json();
  await expect(hearts(older)).toBeVisible();

  await hearts(page).fill('30');
  await page.getByRole('button', { name: 'Добавить набор' }).click();
  await save(page);
  await expect(page.getByText('Настройки сохранены')).toBeVisible();
  const { heartRegenMin, shop } = await config();
  expect([heartRegenMin, shop.coinPacks.length]).toEqual([30, 4]);

  await older.getByLabel('Telegram поддержки').fill('orvix');
  await older.getByLabel('Цена, сум').first().fill('12000');
  await hearts(older).fill('45');
  await save(older);
  await expect(older.getByText('уже изменил кто-то ещё')).toBeVisible();
  await expect(hearts(older)).toHaveValue('30');
  // Fields that nobody else has changed keep what was typed into them.
  await save(older);
  await expect(older.getByText('Настройки сохранены')).toBeVisible();
  const both = await config();
  expect(both).toMatchObject({ heartRegenMin: 30, support: { telegram: 'orvix' } });
  expect([both.shop.coinPacks.length, both.shop.coinPacks[0].price]).toEqual([4, 12_000]);

  await page.reload();
  await hearts(page).fill('');
  await save(page);
  await expect(hearts(page)).toHaveAccessibleDescription(/Целое число от 1 до 1\s440/);
  await expect(hearts(page)).toBeFocused();
  expect(await config()).toMatchObject({ heartRegenMin: 30 });
});

test('every section fits a small phone and can be used by everybody', async ({ page }) => {
  test.slow();
  await signInAsAdmin(page);
  await page.setViewportSize({ width: 360, height: 640 });
  for (const section of adminSections) {
    await openSection(page, section);
    await expect(page.getByRole('status', { name: '…' })).toHaveCount(0);
    await expectAccessible(page);
    const sideways = await page.evaluate(() => document.documentElement.scrollWidth - innerWidth);
    expect(sideways, section).toBe(0);
  }
});
