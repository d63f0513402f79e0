import { readFileSync } from 'node:fs';
import { expect, type Page, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { loseAnswer } from './next-request';
import { fillRegistration, newAccount, newPhone, signIn, withoutServer } from './people';
import { answer, exercisesOf, shownExercise } from './play';

test.use({ serviceWorkers: 'block' });

const next = (page: Page) => page.getByRole('button', { name: 'Дальше' });
const finish = (page: Page) => page.getByRole('button', { name: 'Завершить' });

/** Skips the first questions and answers all others correctly. */
async function answerExam(page: Page, passedOver: number) {
  const exercises = await exercisesOf('python');
  for (let n = 1; n <= 20; n++) {
    await expect(page.getByRole('heading', { name: `Вопрос ${n} из 20` })).toBeVisible();
    if (n > passedOver) await answer(page, (await shownExercise(page, exercises))!);
    if (n < 20) await next(page).click();
  }
}

test('an exam is passed once, though its first result gets lost on the way', async ({
  page,
  request,
}) => {
  test.slow();
  const { phone, onServer } = await newAccount(request);
  let papers = 0;
  await page.route('**/api/exam/start', (route) => {
    papers += 1;
    return route.continue();
  });
  await signIn(page, phone);
  await page.getByRole('button', { name: 'Начать экзамен' }).click();
  await page.getByRole('button', { name: 'Продолжить' }).dblclick();
  await answerExam(page, 4);
  expect(papers).toBe(1);

  // Leaving the question and coming back changes neither the answers nor the order of the options.
  const question = page.getByRole('region');
  const asked = await question.innerText();
  await page.goBack();
  const dialog = page.getByRole('dialog', { name: 'Выйти сейчас?' });
  // The button before the title is the dialog's last one, not the one behind it.
  await expect(dialog.getByRole('heading')).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(dialog.getByRole('button', { name: 'Остаться' })).toBeFocused();
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Назад' }).click();
  await expect(page.getByText('Ответов: 16 из 20')).toBeVisible();
  await next(page).click();
  expect(await question.innerText()).toBe(asked);

  await loseAnswer(page, '**/api/exam/submit');
  await finish(page).click();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await expect(page.getByText('Ответов: 16 из 20')).toBeVisible();
  await finish(page).click();
  await expect(page.getByRole('heading', { name: 'Экзамен сдан!' })).toBeVisible();
  await expect(page.getByText('Результат: 80% · 16/20')).toBeVisible();
  const exam = { score: 0.8, certId: expect.stringMatching(/^(?!DEMO)/) };
  expect(await onServer()).toMatchObject({
    state: { xp: 50, stats: { exams: 1 }, courses: { python: { exam } } },
  });

  await page.getByRole('button', { name: 'Получить сертификат' }).click();
  await expect(page.getByRole('img', { name: 'Сертификат' })).toBeVisible();
  await expectAccessible(page);
  const saved = page.waitForEvent('download');
  await page.getByRole('button', { name: 'Скачать PNG' }).click();
  const file = await saved;
  expect(file.suggestedFilename()).toMatch(/^Orvix-Learning-python-[\w-]+\.png$/);
  const png = readFileSync(await file.path());
  expect([png.readUInt32BE(16), png.readUInt32BE(20)]).toEqual([1754, 1240]);
  await page.getByRole('button', { name: 'Назад' }).click();
  await expect(page.getByRole('heading', { name: 'Сертификат получен' })).toBeVisible();
  await page.goto('/#/certificates');
  await expect(page.getByRole('link', { name: 'Python' })).toContainText('80%');
  await expectAccessible(page);

  const [, number] = /python-(.*)\.png/.exec(file.suggestedFilename())!;
  await page.goto(`/verify/${number}`);
  await expect(page.getByRole('heading', { name: 'Сертификат действителен' })).toBeVisible();
  await expect(page.getByText('Малика Юсупова')).toBeVisible();
  await expectAccessible(page);
});

test('without a server the device asks and grades, and its certificate is a demo', async ({
  page,
}) => {
  test.slow();
  await withoutServer(page);
  await page.goto('/#/auth/register');
  await fillRegistration(page, newPhone());
  await page.getByRole('button', { name: 'Создать аккаунт' }).click();
  await expect(page).toHaveURL(/#\/onboarding$/);
  await page.goto('/#/exam/python');
  await expect(page.getByText('сертификат будет демонстрационным')).toBeVisible();
  await page.getByRole('button', { name: 'Продолжить' }).click();
  await answerExam(page, 20);
  await finish(page).click();
  await expect(page.getByText('Верно 0%, для зачёта нужно 80% · 0/20')).toBeVisible();
  await page.getByRole('button', { name: 'Попробовать снова' }).click();
  await page.getByRole('button', { name: 'Продолжить' }).click();
  await answerExam(page, 1);
  await finish(page).click();
  await expect(page.getByText('Результат: 95% · 19/20')).toBeVisible();
  const stored = () => page.evaluate(() => JSON.stringify(Object.values(localStorage)));
  await expect.poll(stored).toMatch(/DEMO-[A-Z0-9]{4}-[A-Z0-9]{4}/);
});
