import { expect, type Route, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { handleNext, loseAnswer } from './next-request';
import { password, tryToSignIn } from './people';
import { newSchool } from './schools';

test.use({ serviceWorkers: 'block' });

test('an owner adds a teacher, blocks and readmits them', async ({ page, request, browser }) => {
  test.slow();
  const { owner, teacher } = await newSchool('Школа №5');
  await tryToSignIn(page, owner, password);
  await expect(page.getByRole('heading', { name: 'Кабинет школы' })).toBeVisible();
  await expect(page.getByText('Школа №5')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('button', { name: 'Добавить учителя' }).click();
  await page.getByLabel('Учитель', { exact: true }).fill('Рустам Холматов');
  await page.getByLabel('Логин').fill(teacher);
  const create = page.getByRole('button', { name: 'Создать логины' });
  await create.click();
  await expect(page.getByLabel('Логин')).toHaveAccessibleDescription('Такой логин уже занят');
  await page.getByLabel('Логин').fill('');
  // The answer gets lost. Pressed again, the button must not add a second teacher.
  await loseAnswer(page, '**/api/teacher/teachers');
  await create.click();
  await expect(page.getByRole('dialog').getByRole('alert')).toBeVisible();
  await create.click();
  const issued = page.getByRole('dialog', { name: 'Логины и пароли' });
  await expect(issued.getByRole('code')).toHaveCount(2);
  const [login, secret] = await issued.getByRole('code').allTextContents();
  await issued.getByRole('button', { name: 'Закрыть' }).click();
  const row = page.getByRole('row', { name: 'Рустам Холматов' });
  await expect(row).toHaveCount(1);
  await expect(page.locator('body')).not.toContainText(secret!);

  const signIn = () =>
    request.post('/api/auth/login', { data: { login, password: secret, kind: 'school' } });
  const blocked = await (await browser.newContext()).newPage();
  await tryToSignIn(blocked, login!, secret!);
  await expect(blocked.getByRole('heading', { name: 'Кабинет учителя' })).toBeVisible();
  await loseAnswer(page, '**/api/teacher/teachers/*');
  await row.getByRole('button', { name: 'Заблокировать' }).click();
  await expect(row).toContainText('Заблокирован');
  await expectAccessible(page);
  expect((await signIn()).status()).toBe(403);
  // The blocked teacher's open page leads to the welcome screen, not to errors with a retry button.
  await blocked.getByRole('link', { name: 'Профиль' }).click();
  await blocked.getByRole('link', { name: 'Классы' }).click();
  await expect(blocked).toHaveURL(/#\/welcome/);

  await handleNext(page, '**/api/teacher/teachers/*', (route) => route.abort());
  const readmit = row.getByRole('button', { name: 'Разблокировать' });
  await readmit.click();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await readmit.click();
  await expect(row).not.toContainText('Заблокирован');
  expect((await signIn()).status()).toBe(200);

  // On a slow line, a second teacher can be blocked before the first one is.
  const held: Route[] = [];
  await page.route('**/api/teacher/teachers/*', (route) => void held.push(route));
  for (const button of await page.getByRole('button', { name: /^Заблокировать/ }).all()) {
    await button.click();
  }
  await expect.poll(() => held.length).toBe(2);
  for (const route of held) await route.continue();
  await expect(page.getByText('Заблокирован', { exact: true })).toHaveCount(2);
});
