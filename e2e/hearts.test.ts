import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { newAccount, signIn } from './people';
import { answer, exercisesOf, leaveResults, playToEnd, shownExercise, wayOn } from './play';

test.use({ serviceWorkers: 'block' });

/** Loses the last heart in the first exercise of the first lesson. */
async function runOut(page: Page, request: APIRequestContext, coins: number) {
  const hearts = { hearts: 1, heartsAt: Date.now(), coins };
  const { phone, onServer } = await newAccount(request, hearts);
  await signIn(page, phone);
  await page.goto('/#/lesson/python/0');
  await wayOn(page).click();
  const exercises = await exercisesOf('python');
  const first = page.getByRole('heading', { name: exercises[0]!.prompt });
  await expect(first).toBeVisible();
  await answer(page, (await shownExercise(page, exercises))!, undefined, false);
  await wayOn(page).click();
  await expect(page.getByRole('img', { name: 'Сердца: 0' })).toBeVisible();
  await wayOn(page).click();
  const sheet = page.getByRole('dialog', { name: 'Сердца закончились' });
  await expect(sheet.getByRole('heading')).toBeFocused();
  return { exercises, onServer, sheet };
}

test('a newcomer without hearts reads when the next one comes, and can leave', async ({
  page,
  request,
}) => {
  const { sheet } = await runOut(page, request, 29);
  await expect(sheet).toContainText(/Следующее сердце через (2 ч|1 ч 59 мин)Они вернутся сами/);
  await expect(sheet.getByRole('button')).toHaveText([/Смотреть видео 15 с: \+2/, 'Выйти']);
  await sheet.getByRole('button', { name: 'Выйти' }).click();
  await expect(page).toHaveURL(/#\/learn$/);
  await page.getByRole('button', { name: 'Сердца: 0' }).click();
  const hearts = page.getByRole('dialog', { name: 'Сердца' });
  await expect(hearts).toContainText('Следующее сердце');
  await expect(
    hearts.getByRole('button', { name: /Пополнить|Одно сердце|Потренироваться/ }),
  ).toHaveCount(0);
});

test('without hearts a lesson waits until they are refilled', async ({ page, request }) => {
  const { exercises, onServer, sheet } = await runOut(page, request, 110);
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await page.keyboard.press('Enter');
  await page.evaluate(() => (window as unknown as { ovxBack: () => void }).ovxBack());
  await expect(sheet).toBeVisible();
  await sheet.getByRole('button', { name: 'Пополнить за 110' }).click();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('heading', { name: exercises[1]!.prompt })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Сердца: 5' })).toBeVisible();
  await expect.poll(onServer).toMatchObject({ state: { coins: 0, hearts: 5 } });
});

test('after five mistakes in the very first lesson, a guest’s coins buy one heart and it goes on', async ({
  page,
}) => {
  await page.clock.install();
  await page.goto('/#/try/python');
  await wayOn(page).click();
  const exercises = await exercisesOf('python');
  const miss = async (prompt: string) => {
    await expect(page.getByRole('heading', { name: prompt })).toBeVisible();
    await answer(page, (await shownExercise(page, exercises))!, undefined, false);
    await wayOn(page).click();
  };
  for (const [i, { prompt }] of exercises.slice(0, 5).entries()) {
    await miss(prompt);
    await expect(page.getByRole('main').getByRole('status')).toContainText(`Сердца: ${4 - i}`);
    await wayOn(page).click();
  }
  const sheet = page.getByRole('dialog', { name: 'Сердца закончились' });
  const buy = sheet.getByRole('button', { name: 'Одно сердце: 30 монет' });
  // The button stays on screen while the new heart is animated, so it can be pressed twice.
  await buy.evaluate((button: HTMLElement) => {
    button.click();
    button.click();
  });
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('img', { name: 'Сердца: 1' })).toBeVisible();

  await miss(exercises[0]!.prompt);
  await wayOn(page).click();
  await expect(sheet.getByRole('button')).toHaveText(['Выйти']);
  await sheet.getByRole('button').click();
  await expect(page.getByRole('heading', { name: 'Сердца закончились' })).toBeVisible();
  await expect(page.getByText('за видео дают 2 сердца')).toBeVisible();
  await expect(page.getByText(/Следующее сердце через (2 ч|1 ч 59 мин)/)).toBeVisible();
  await expect(page.getByRole('button')).toHaveText(['Создать аккаунт', 'Вернуться к урокам']);
  await expectAccessible(page);
  await page.clock.runFor(3_600_000);
  await expect(page.getByText(/Следующее сердце через (1 ч$|59 мин)/)).toBeVisible();
  await page.clock.runFor(3_600_000 + 60_000);
  await expect(page.getByRole('button')).toHaveText(['Начать', 'Создать аккаунт']);
  await page.getByRole('button', { name: 'Начать' }).click();
  await expect(page.getByText('Теория')).toBeVisible();
});

test('who can’t pay for all hearts buys one in the top bar, too', async ({ page, request }) => {
  const hearts = { hearts: 2, heartsAt: Date.now(), coins: 109 };
  const { phone, onServer } = await newAccount(request, hearts);
  await signIn(page, phone);
  await page.getByRole('button', { name: 'Сердца: 2' }).click();
  const sheet = page.getByRole('dialog', { name: 'Сердца' });
  await sheet.getByRole('button', { name: 'Одно сердце: 30 монет' }).dblclick();
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('button', { name: 'Сердца: 3' })).toBeVisible();
  await expect.poll(onServer).toMatchObject({ state: { coins: 79, hearts: 3 } });
});

test('a film brings hearts, and the lesson goes on', async ({ page, request }) => {
  const { exercises, onServer, sheet } = await runOut(page, request, 0);
  await sheet.getByRole('button', { name: 'Смотреть видео' }).click();
  const ad = page.getByRole('dialog', { name: 'Реклама' });
  await expect(ad).toContainText(/Сердца через 1\d с/);
  // Neither another Enter nor Tab reaches what is behind the ad.
  await page.keyboard.press('Enter');
  await page.keyboard.press('Tab');
  await expect(ad.locator(':focus')).toHaveCount(1);
  await expectAccessible(page);
  // Opens a screen as a link from outside does. The question whether to leave comes after the ad.
  await page.evaluate(() =>
    (window as unknown as { ovxOpen: (to: string) => void }).ovxOpen('league'),
  );
  const question = page.getByRole('dialog', { name: 'Выйти сейчас?' });
  await expect(question).toBeHidden();
  await ad.getByRole('button', { name: 'Забрать сердца: +2' }).click({ timeout: 20_000 });
  await expect(ad).toBeHidden();
  await question.getByRole('button', { name: 'Остаться' }).click();
  await expect(page.getByText('Получено: 2 сердца')).toBeVisible();
  await expect(page.getByRole('heading', { name: exercises[1]!.prompt })).toBeVisible();
  await expect(page.getByRole('img', { name: 'Сердца: 2' })).toBeVisible();
  expect(await onServer()).toMatchObject({ state: { hearts: 2 }, profile: { adViewsLeft: 1 } });
});

test('who can’t pay for hearts earns one by practising', async ({ page, request }) => {
  const done = { 'python/0': { best: 1, times: 1, at: 1 } };
  const { phone } = await newAccount(request, {
    ...{ hearts: 2, heartsAt: Date.now(), coins: 29 },
    courses: { python: { done, skipped: [] } },
  });
  await signIn(page, phone);
  await page.getByRole('button', { name: 'Сердца: 2' }).click();
  const sheet = page.getByRole('dialog', { name: 'Сердца' });
  await expect(sheet).toContainText(/Следующее сердце через (2 ч|1 ч 59 мин)/);
  await expect(sheet.getByRole('button', { name: /Пополнить|Одно сердце/ })).toBeHidden();
  await expectAccessible(page);
  await sheet.getByRole('button', { name: 'Потренироваться' }).click();

  await playToEnd(page, await exercisesOf('python'), { isRight: (count) => count > 0 });
  await expect(page.getByText('+1 сердце')).toBeVisible();
  await leaveResults(page);
  await expect(page.getByRole('button', { name: 'Сердца: 3' })).toBeVisible();
});
