import { expect, type Page, test } from '@playwright/test';
import type { Exercise } from '../app/content/dsl';
import { expectAccessible } from './accessibility';
import { newAccount, signIn, withoutServer } from './people';
import { answer, byClick, exercisesOf, shownExercise } from './play';

test.use({ serviceWorkers: 'block', viewport: { width: 390, height: 844 } });

const questionNo = (page: Page, n: number) => page.getByText(`Вопрос ${n} из`);

/** Stops the page's clock, so that each verdict stays until `goOn` lets time pass. */
async function stopTime(page: Page) {
  await expect(questionNo(page, 1)).toBeVisible();
  await page.clock.pauseAt(Date.now() + 1000);
}

async function expectRight(page: Page) {
  await expect(page.getByRole('status').getByText('Верно!')).toBeVisible();
}

/** Lets time pass until the next question. */
const goOn = (page: Page) => page.clock.runFor(1500);

/** Answers the question on screen by its digit key. */
async function answerByKey(page: Page, exercises: readonly Exercise[]) {
  const ex = (await shownExercise(page, exercises))!;
  const name = ex.type === 'tf' ? (ex.truth ? 'Верно' : 'Неверно') : rightOption(ex);
  const options = await page.getByRole('radio').allInnerTexts();
  const place = options.findIndex((text) => text.replace(/^\d\s*/, '').trim() === name);
  await page.keyboard.press(String(place + 1));
}

function rightOption(ex: Exercise): string {
  if (ex.type !== 'choice' && ex.type !== 'gap') throw new Error(ex.type);
  return ex.options[ex.answer]!;
}

test.beforeEach(() => test.slow());

test('a duel against the server by keyboard alone, with the line cut once', async ({
  page,
  context,
  request,
}) => {
  const { phone, onServer } = await newAccount(request);
  const exercises = await exercisesOf('python');
  await page.clock.install();
  await signIn(page, phone);
  await page.goto('/#/arena');
  await expect(page.getByRole('tab', { name: 'Python' })).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Сразиться!' }).focus();
  await page.keyboard.press('Enter');
  await stopTime(page);

  for (let n = 1; n <= 8; n++) {
    await expect(questionNo(page, n)).toBeVisible();
    if (n === 3) await context.setOffline(true);
    await answerByKey(page, exercises);
    if (n === 3) {
      const retry = page.getByRole('button', { name: 'Повторить' });
      await expect(retry).toBeVisible();
      await page.clock.runFor(30_000);
      await expect(retry).toBeFocused();
      await context.setOffline(false);
      await page.keyboard.press('Enter');
    }
    await expectRight(page);
    await goOn(page);
  }
  await page.clock.resume();
  await expect(page.getByRole('heading', { name: 'Победа!' })).toBeVisible();
  await expect(page.getByText('8/8')).toBeVisible();
  await expectAccessible(page);
  await expect.poll(onServer).toMatchObject({ state: { xp: 20, coins: 58 } });
});

test('on the device a finished duel counts at once, and one that is given up is lost', async ({
  page,
}) => {
  await withoutServer(page);
  await page.clock.install();
  const id = 'L0000000000000000';
  const stored = {
    'ovx.session': { token: null, mode: 'local', userId: id },
    [`ovx.u.${id}.profile`]: { id, name: 'Малика', course: 'python', courses: ['python'] },
  };
  await page.goto('/');
  await page.evaluate((entries) => {
    for (const [key, value] of entries) localStorage.setItem(key, JSON.stringify(value));
  }, Object.entries(stored));
  await page.reload();
  await page.goto('/#/arena/play/duel/python');

  const exercises = await exercisesOf('python');
  await stopTime(page);
  for (let n = 1; n <= 8; n++) {
    await expect(questionNo(page, n)).toBeVisible();
    await answer(page, (await shownExercise(page, exercises))!);
    await expectRight(page);
    if (n < 8) await goOn(page);
  }
  // Leaves the page before it shows the result.
  await page.goto('about:blank');
  await page.clock.resume();
  await page.goto('/#/arena');
  await expect(page.getByRole('link', { name: 'Твои монеты: 58' })).toBeVisible();
  await expect(page.getByText('Победы: 1 из 1')).toBeVisible();

  await page.getByRole('button', { name: 'Сразиться!' }).click();
  await questionNo(page, 1).waitFor();
  await page.goBack();
  await page
    .getByRole('dialog', { name: 'Сдаться?' })
    .getByRole('button', { name: 'Выйти' })
    .click();
  await expect(page.getByText('Победы: 1 из 2')).toBeVisible();
  await expect(page.getByRole('listitem').filter({ hasText: 'Поражение' })).toContainText('−');
  await expect(page.getByRole('link', { name: 'Твои монеты: 58' })).toBeVisible();
});

test('the rest of a tournament that was left in between isn’t called flawless', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request);
  const exercises = await exercisesOf('python');
  await signIn(page, phone);
  await page.goto('/#/arena/play/tourney/python');
  const answerNo = async (n: number, right = true) => {
    await expect(questionNo(page, n)).toBeVisible();
    await answer(page, (await shownExercise(page, exercises))!, byClick, right);
  };
  await answerNo(1, false);
  await expect(questionNo(page, 2)).toBeVisible();
  await page.reload();

  for (let n = 3; n <= 10; n++) await answerNo(n);
  await expect(page.getByText('8/10')).toBeVisible();
  await expect(page.getByText('Разбор ошибок')).toBeHidden();
});

test('an arena left open overnight shows the new day’s tournament', async ({ page, request }) => {
  const { phone } = await newAccount(request);
  await page.clock.install();
  await signIn(page, phone);
  await page.goto('/#/arena');
  await expect(page.getByText('Сыграли сегодня: ')).toBeVisible();
  await page.route('**/api/arena/status?*', async (route) => {
    const response = await route.fetch();
    const status = await response.json();
    status.tourney.unitTitle = 'Тема нового дня';
    await route.fulfill({ response, json: status });
  });
  await page.clock.fastForward('24:00:00');
  await expect(page.getByText('Тема нового дня')).toBeVisible();
});
