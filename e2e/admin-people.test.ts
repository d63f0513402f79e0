import { readFileSync } from 'node:fs';
import { type APIRequestContext, expect, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { newAdmin } from './admins';
import { loseAnswer } from './next-request';
import { newAccount, password, tryToSignIn } from './people';

test.use({ serviceWorkers: 'block' });

const signIn = (request: APIRequestContext, login: string, secret: string) =>
  request.post('/api/auth/login', { data: { login, password: secret, kind: 'school' } });

test('an administrator opens a school, and shuts its owner out', async ({ page, request }) => {
  test.slow();
  await tryToSignIn(page, await newAdmin(), password);
  await expect(page.getByRole('heading', { name: 'Админ-панель' })).toBeVisible();
  await page.getByRole('link', { name: 'Люди' }).click();
  await page.getByRole('link', { name: 'Школы и учителя' }).click();

  const name = `Школа ${Date.now()}`;
  await page.getByLabel('Название школы').fill(`  ${name} `);
  await page.getByRole('button', { name: 'Новая школа' }).click();
  const login = `owner-${Date.now()}`;
  await page.getByRole('button', { name: `Новый учитель: ${name}` }).click();
  await page.getByRole('button', { name: 'Владелец школы' }).click();
  await page.getByLabel('Имя учителя').fill('Гульнара Саидова');
  await page.getByLabel('Логин').fill(login.toUpperCase());
  await page.getByLabel('Пароль (необязательно)').fill('12345');
  await page.getByRole('button', { name: 'Создать', exact: true }).click();
  await expect(page.getByText('Пароль должен быть не короче 6 символов')).toBeVisible();
  await page.getByRole('button', { name: 'Случайный' }).click();
  await page.getByRole('button', { name: 'Создать', exact: true }).click();

  const issued = page.getByRole('dialog', { name: 'Логины и пароли' });
  const secret = issued.getByRole('code').nth(1);
  await expect(secret).toHaveText(/^[1-9]\d{7}$/);
  const answer = await signIn(request, login, (await secret.textContent())!);
  const { token } = (await answer.json()) as { token: string };
  const headers = { Authorization: `Bearer ${token}` };
  const seen = await request.get('/api/teacher/school', { headers });
  expect(await seen.json()).toMatchObject({ school: { name } });
  const shown = (await secret.textContent())!;
  await issued.getByRole('button', { name: 'Закрыть' }).click();

  await page.getByRole('link', { name: 'Пользователи' }).click();
  await page.getByLabel('Имя, телефон или логин').fill(login);
  await expect(page.getByText('Найдено: 1', { exact: true })).toBeVisible();
  const asFile = page.getByRole('button', { name: 'Скачать CSV' });
  await loseAnswer(page, '**/api/admin/users?*all=true*');
  await asFile.click();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  const download = page.waitForEvent('download');
  await asFile.click();
  expect(readFileSync(await (await download).path(), 'utf8').split('\r\n')).toEqual([
    expect.stringContaining('Логин'),
    expect.stringContaining(login),
  ]);
  await page.getByRole('button', { name: 'Гульнара Саидова' }).press('Enter');
  const card = page.getByRole('dialog', { name: 'Карточка пользователя' });
  await card.getByRole('button', { name: 'Заблокировать' }).click();
  await expect(card.getByRole('button', { name: 'Разблокировать' })).toBeVisible();
  await expect(card.getByText('owner.create')).toBeVisible();
  await expect(card.getByText('user.update')).toBeVisible();
  await expectAccessible(page);
  expect((await request.get('/api/teacher/school', { headers })).status()).toBe(401);
  expect(await (await signIn(request, login, shown)).json()).toMatchObject({ error: 'blocked' });
});

test('coins whose answer was lost are given once', async ({ page, request }) => {
  const { phone, onServer } = await newAccount(request);
  const coins = async () => ((await onServer()) as { state: { coins: number } }).state.coins;
  const before = await coins();
  await tryToSignIn(page, await newAdmin(), password);
  await expect(page).toHaveURL(/admin/);

  const { profile } = (await onServer()) as { profile: { id: string } };
  await page.goto(`/#/admin/users?open=${profile.id}`);
  const card = page.getByRole('dialog', { name: 'Карточка пользователя' });
  await expect(card).toContainText(phone.slice(-2));
  // `open` is gone from the address, so that going back doesn't open the card again.
  await expect(page).toHaveURL(/#\/admin\/users$/);

  await loseAnswer(page, '**/api/admin/users/*');
  const give = card.getByRole('button', { name: 'Начислить монеты' });
  await give.click();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await give.click();
  await expect(page.getByText('Сохранено')).toBeVisible();
  expect(await coins()).toBe(before + 500);

  // On a slow line, coins are given also while something else is being saved.
  const changes: string[] = [];
  await page.route('**/api/admin/users/*', (route) => {
    if (route.request().method() !== 'PATCH') return route.continue();
    changes.push(Object.keys(route.request().postDataJSON())[0]!);
    return undefined;
  });
  await card.getByRole('button', { name: 'Заблокировать' }).click();
  await give.click();
  await expect.poll(() => changes).toEqual(['blocked', 'grantCoins']);
});
