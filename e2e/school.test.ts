import { readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { loseAnswer } from './next-request';
import { password, tryToSignIn } from './people';
import { pullDown } from './pull-down';
import { newSchool } from './schools';

test.use({ serviceWorkers: 'block' });

async function signInAsOwner(page: Page) {
  const { owner } = await newSchool('Школа №5');
  await tryToSignIn(page, owner, password);
  await expect(page).toHaveURL(/#\/teacher/);
}

async function createClass(page: Page, name: string) {
  await page.evaluate(() => {
    location.hash = '#/teacher?new=1';
  });
  await page.getByLabel('Название класса').fill(name);
  await page.keyboard.press('Enter');
  await page.getByRole('link', { name }).click();
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('pasted names become login cards, and their pupils sign in with them', async ({
  page,
  browser,
}) => {
  test.slow();
  await signInAsOwner(page);
  await createClass(page, '7-А');
  await button(page, 'Курсы класса').click();
  await button(page, 'Python').click();
  await button(page, 'Сохранить').click();

  // More pupils than one printed page has room for.
  const given = 'Азиза Анна Вера Дина Ева Зоя Ирина Карина Лола Мадина Нина Ольга'.split(' ');
  const names = given.map((name) => `Каримова ${name}`);
  await button(page, 'Добавить списком').click();
  const list = page.getByRole('textbox', { name: 'Ученики' });
  // A table shows at once which names the accounts will get.
  const table = names.map((name, i) => `${i + 1}\t${name}\tг. Ташкент`);
  await list.fill([...table, '', '2026'].join('\n'));
  for (const key of 'axv') await page.keyboard.press(`ControlOrMeta+${key}`);
  await expect(list).toHaveValue([...names, '', '2026'].join('\n'));

  // The accounts are made, but the answer gets lost. Pressed again, the button makes no others.
  await loseAnswer(page, '**/students');
  await button(page, 'Создать логины').click();
  // Hashing a dozen passwords takes its time on a busy machine.
  const slow = { timeout: 60_000 };
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible(slow);
  await button(page, 'Создать логины').click();
  const sheet = page.getByRole('dialog', { name: 'Логины и пароли' });
  const codes = sheet.getByRole('code');
  await expect(codes).toHaveCount(24, slow);
  await expectAccessible(page);
  const [login, secret] = await codes.allTextContents();

  // The passwords can't be closed by accident until they are printed.
  await page.keyboard.press('Escape');
  const question = page.getByRole('dialog').last();
  await expect(question).toContainText('Пароли видны только сейчас');
  await question.getByRole('button', { name: 'Отмена' }).click();
  await page.setViewportSize({ width: 390, height: 844 });
  await pullDown(page, sheet);
  await question.getByRole('button', { name: 'Отмена' }).click();
  await expect(codes.first()).toBeInViewport();
  await page.setViewportSize({ width: 1280, height: 720 });
  const [unload] = await Promise.all([
    page.waitForEvent('dialog'),
    page.evaluate(() => setTimeout(() => location.reload())),
  ]);
  expect(unload.type()).toBe('beforeunload');
  await unload.dismiss();

  // Prints a card for each pupil on several pages, and nothing else.
  const pdf = await page.pdf({ format: 'A4' });
  expect(pdf.toString('latin1').match(/\/Type\s*\/Page\b/g)!.length).toBeGreaterThan(1);
  await page.emulateMedia({ media: 'print' });
  await page.evaluate(() => dispatchEvent(new Event('beforeprint')));
  await expect(page.getByText('вход для ученика')).toHaveCount(12);
  await expect(page.getByRole('heading', { name: 'Логины и пароли' })).toBeHidden();
  await page.evaluate(() => dispatchEvent(new Event('afterprint')));
  await page.emulateMedia({ media: 'screen' });

  // The line that is no name is still in the list.
  await page.keyboard.press('Escape');
  await expect(list).toHaveValue('2026');
  // If the same list is pasted again, for example after a crash, nobody is added twice.
  await list.fill(names.join('\n'));
  await button(page, 'Создать логины').click();
  await expect(list).toHaveAccessibleDescription(/Уже есть в классе: 12/);
  await page.keyboard.press('Escape');
  await expect(page.getByRole('row')).toHaveCount(13);
  const kept = await page.evaluate(() => document.body.innerHTML + JSON.stringify(localStorage));
  expect(kept).not.toContain(secret);

  const pupil = await (await browser.newContext()).newPage();
  // With blanks after the dots, as a phone's keyboard may add them.
  await tryToSignIn(pupil, login!.replaceAll('.', '. '), secret!);
  await expect(pupil.getByRole('button', { name: /Python/ }).first()).toBeVisible();
  await expect(pupil).toHaveURL(/#\/onboarding/);

  // The class shares one computer: the pupil signs out for the next one.
  await pupil.goto('/#/settings');
  await button(pupil, 'Выйти').click();
  await expectAccessible(pupil);
  await pupil.getByRole('dialog').getByRole('button', { name: 'Выйти' }).click();
  await expect(pupil.getByRole('link', { name: 'Начать' })).toBeVisible();
});

test('a class is kept as a table and printed as a report', async ({ page }) => {
  await signInAsOwner(page);
  await createClass(page, '8/Б');
  for (const name of ['=1+1 А', 'Алёна Ким']) {
    await button(page, 'Добавить ученика').click();
    await page.getByLabel('Имя и фамилия').fill(name);
    await button(page, 'Создать логины').click();
    await page.getByRole('dialog', { name: 'Логины и пароли' }).waitFor();
    await page.keyboard.press('Escape');
  }
  await expectAccessible(page);

  await button(page, 'Ещё').click();
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Скачать CSV').click(),
  ]);
  expect(download.suggestedFilename()).toBe('Orvix-8-Б.csv');
  const rows = readFileSync(await download.path(), 'utf8').split('\r\n');
  expect(rows[0]).toMatch(/^\uFEFF"Ученик";"Логин"/);
  expect(rows.slice(1).join()).toContain(`"'=1+1 А"`);

  await page.getByRole('tab', { name: 'Прогресс' }).click();
  await page.emulateMedia({ media: 'print' });
  await page.evaluate(() => dispatchEvent(new Event('beforeprint')));
  await expect(page.getByText(/^Школа №5 · .* · Подростки$/)).toBeVisible();
  await expect(page.getByRole('navigation').first()).toBeHidden();
  await expect(page.getByRole('table').filter({ visible: true })).toHaveCount(1);
});

test('a class is there though its creation got no answer, and can be deleted again', async ({
  page,
}) => {
  await signInAsOwner(page);
  await page.goto('/#/teacher');
  await page.getByText('Здесь появятся классы').waitFor();
  await loseAnswer(page, '**/api/teacher/classes');
  await button(page, 'Новый класс').click();
  await page.getByLabel('Название класса').fill('9-В');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await page.keyboard.press('Escape');
  await page.getByRole('link', { name: '9-В' }).click();
  // Waits until the class is loaded. Otherwise `refreshed` would catch that answer instead of the
  // sheet's, and the sheet's own request would find out that the class is already deleted.
  await button(page, 'Изменить').waitFor();
  const refreshed = page.waitForResponse('**/api/teacher/classes/*');
  await button(page, 'Изменить').click();
  await refreshed;
  await loseAnswer(page, '**/api/teacher/classes/*');
  await button(page, 'Удалить').click();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  // The page finds out that the class is gone all the same.
  await button(page, 'Классы').click();
  await expect(page).toHaveURL(/#\/teacher$/);
});
