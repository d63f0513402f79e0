import { readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { issueCertificate } from '../server/data/certificates';
import { platformDay } from '../server/data/clock';
import { newId } from '../server/data/secrets';
import { addUser } from '../server/data/users';
import { expectAccessible } from './accessibility';
import { newAdmin } from './admins';
import { handleNext, loseAnswer } from './next-request';
import { password, tryToSignIn } from './people';

test.use({ serviceWorkers: 'block' });

const open = (page: Page, name: string) => page.getByRole('link', { name, exact: true }).click();

test('leads are called, noted and exported, and the log tells who has done it', async ({
  page,
}) => {
  test.slow();
  let lead = '';
  const name = `=1+1 ${Date.now()}`;
  const admin = await newAdmin((server) => {
    lead = newId(server, 'l');
    server.db.run(
      `INSERT INTO leads (id, createdAt, kind, name, phone, org) VALUES (?, ?, 'b2b', ?, ?, ?)`,
      ...[lead, server.now(), name, '+998901234567', '<b>Школа №5</b>'],
    );
  });
  await tryToSignIn(page, admin, password);
  await expect(page.getByRole('heading', { name: 'Воронка за 30 дней' })).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('link', { name: /^Заявки · \d+$/ }).click();
  const card = page.getByRole('listitem').filter({ hasText: name });
  await expect(card).toContainText('<b>Школа №5</b>');
  await expect(card.getByRole('link')).toHaveAttribute('href', 'tel:+998901234567');
  const status = card.getByRole('combobox');
  await status.selectOption('В работе');
  await expect(status).toBeEnabled();
  const note = card.getByRole('textbox');
  await loseAnswer(page, `**/api/admin/leads/${lead}`);
  await note.fill('Перезвонить');
  await note.blur();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await note.focus();
  await note.blur();
  await expect(note).toBeEditable();
  await expectAccessible(page);

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: 'CSV' }).click();
  const file = readFileSync(await (await download).path(), 'utf8');
  expect(file.split('\n').find((row) => row.includes(name))).toMatch(
    /"'=1\+1 .*"work","Перезвонить"$/,
  );
  await note.fill('');
  await note.blur();
  await expect(note).toBeEditable();
  await page.reload();
  await expect(note).toHaveValue('');
  await expect(status).toHaveValue('work');

  await open(page, 'Система');
  await page.getByRole('searchbox').fill(` ${lead}`);
  await expect(page.getByText('Найдено: 4')).toBeVisible();
  await expect(page.getByRole('row', { name: 'Заявка изменена' })).toHaveCount(4);
  await expectAccessible(page);
  await page.getByRole('combobox', { name: 'Действие' }).selectOption('Сертификаты');
  await expect(page.getByText('Записей нет.')).toBeVisible();
});

test('a course shows what it should explain better, and a certificate is revoked and restored', async ({
  page,
  request,
}) => {
  let number = '';
  const admin = await newAdmin((server) => {
    const person = addUser(server, { name: 'Malika Yusupova', locale: 'uz' });
    number = issueCertificate(server, person, 'python', 0.875);
    const today = platformDay(server.now());
    server.db.run("INSERT INTO studyDays VALUES (?, ?, 'python', 1, 10)", person.id, today);
    server.db.run("INSERT OR REPLACE INTO missedExercises VALUES (?, 'python/0/1', 1e6)", today);
  });
  const isRevoked = async () =>
    (await (await request.get(`/verify/${number}`)).text()).includes('отозван');
  await tryToSignIn(page, admin, password);
  await open(page, 'Контент');
  await page.getByRole('button', { name: 'Python' }).press('Enter');
  await expect(page.getByText('1. Первая программа\u00a0· python/0/1')).toBeVisible();
  await expectAccessible(page);
  await open(page, 'Сертификаты');
  await page.getByRole('searchbox').fill(number);
  const row = page.getByRole('row', { name: number });
  await expect(row).toContainText('88');
  await row.getByRole('button', { name: 'Отозвать' }).click();
  await expect(row).toContainText('Отозван');
  await expect.poll(isRevoked).toBe(true);
  await row.getByRole('button', { name: 'Действует' }).click();
  await expect(row.getByRole('button', { name: 'Отозвать' })).toBeVisible();
  expect(await isRevoked()).toBe(false);
});

test('what breaks at learners’ is listed, and a list that can’t be loaded doesn’t say that all is well', async ({
  page,
  request,
}) => {
  const msg = `TypeError <i>${Date.now()}</i>`;
  const data = { msg, stack: 'at LessonPlayer', url: '#/lesson/python/3', platform: 'web' };
  for (let time = 0; time < 3; time++) await request.post('/api/client-error', { data });
  await tryToSignIn(page, await newAdmin(), password);
  await open(page, 'Система');
  await handleNext(page, '**/api/admin/client-errors', (route) => route.abort());
  await open(page, 'Ошибки');
  const again = page.getByRole('button', { name: 'Попробовать снова' });
  await expect(again).toBeVisible();
  await expect(page.getByText('Ошибок нет')).toBeHidden();
  await again.click();
  const report = page.getByRole('group').filter({ hasText: msg });
  await expect(report).toContainText('×3');
  await report.getByRole('heading').click();
  await expect(report).toContainText('web · — · #/lesson/python/3');
  await expectAccessible(page);
});
