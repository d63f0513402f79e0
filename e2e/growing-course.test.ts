import { type Browser, expect, type Page, test } from '@playwright/test';
import type { StudioExercise, StudioLesson } from '../app/core/engine/studio/course-doc';
import { newOffer, openEditor } from './authors';
import { newAccount, reopen, signIn } from './people';
import { playToEnd, wayOn } from './play';

test.use({ serviceWorkers: 'block' });

const question = (prompt: string): StudioExercise => ({ type: 'tf', prompt, truth: true });
const lesson = (title: string): StudioLesson => ({
  title,
  theory: [`${title}: теория`],
  exercises: [question(`${title}: первый вопрос`), question(`${title}: второй вопрос`)],
});
const titles = ['Свет', 'Кадр', 'Фон', 'Цвет', 'Рамка', 'Альбом'];
const exercises = titles.flatMap((title) => lesson(title).exercises);
const units = ['Съёмка', 'Обработка', 'Показ'].map((title, u) => ({
  title,
  lessons: titles.slice(2 * u, 2 * u + 2).map(lesson),
}));

const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).first().click();

/** Adds a lesson to the first unit. */
async function writeLesson(page: Page, title: string) {
  await press(page, 'Добавить урок');
  await page.getByLabel('Название урока').fill(title);
  await page.getByLabel('Абзац 1').fill(`${title}: теория`);
  for (const text of ['первый вопрос', 'второй вопрос']) {
    await press(page, 'Добавить');
    await press(page, 'Верно или неверно');
    await page.getByRole('textbox', { name: 'Вопрос' }).last().fill(`${title}: ${text}`);
  }
}

async function publish(page: Page) {
  await page.getByRole('tab', { name: 'Публикация' }).click();
  const answered = page.waitForResponse('**/submit');
  await press(page, 'Опубликовать изменения');
  expect(await (await answered).json()).toEqual({ state: 'approved' });
  await page.getByRole('tab', { name: 'Уроки' }).click();
}

async function learnerOf(browser: Browser, phone: string) {
  const page = await (await browser.newContext()).newPage();
  await signIn(page, phone);
  return page;
}

const start = (page: Page) => page.getByRole('button', { name: /^(Начать курс|Продолжить)$/ });

/** Expects the course's page to list these lessons, ticked or not, and to go on with `next`. */
async function expectCourse(page: Page, id: string, ticks: string[], next: string) {
  await reopen(page, `/#/x/${id}`);
  const links = page.getByRole('list').getByRole('link');
  await expect(links).toHaveText(ticks.map((tick) => tick.replace('✓ ', '')));
  const done = ticks.flatMap((tick, at) => (tick.startsWith('✓') ? [at] : []));
  for (const at of ticks.keys()) {
    await expect(links.nth(at)).toHaveAccessibleDescription(done.includes(at) ? 'Пройден' : '');
  }
  await start(page).click();
  await expect(page.getByText(`${next}: теория`)).toBeVisible();
}

async function expectReview(page: Page, prompt: string) {
  await page.goto('/#/practice/review');
  await expect(page.getByText(prompt)).toBeVisible();
}

test('while a course grows, its learners keep what they have learnt where they have learnt it', async ({
  page,
  browser,
  request,
}) => {
  test.slow();
  const { id, phone } = await newOffer(request, 'Фото телефоном', units);
  const learnt = (count: number, missed: string) => {
    const done = titles.slice(0, count).map((_, n) => [`${id}/${n}`, { best: 1, times: 1, at: 1 }]);
    return {
      courses: { [id]: { done: Object.fromEntries(done), skipped: [] } },
      mistakes: [{ ref: `${id}/${missed}`, at: 1, box: 0, due: 1 }],
    };
  };
  const half = await newAccount(request, learnt(3, '2/0'));
  const whole = await newAccount(request, learnt(6, '5/1'));
  const newcomer = await learnerOf(browser, (await newAccount(request)).phone);
  const finisher = await learnerOf(browser, whole.phone);
  const traveller = await learnerOf(browser, half.phone);

  await expectCourse(traveller, id, ['✓ Свет', '✓ Кадр', '✓ Фон', ...titles.slice(3)], 'Цвет');
  await traveller.context().setOffline(true);

  await openEditor(page, phone, id);
  await writeLesson(page, 'Резкость');
  // The row of a lesson, with the buttons that change it.
  const tools = (name: string) => page.locator('[data-item]', { hasText: name }).last();
  await tools('Резкость').getByRole('button', { name: 'Выше' }).click();
  await page.getByRole('button', { name: '2.2' }).click();
  await tools('Цвет').getByRole('button', { name: 'Удалить' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Удалить' }).click();
  await page.getByRole('button', { name: 'Ниже' }).first().click();
  await publish(page);
  await expectCourse(
    finisher,
    id,
    ['✓ Фон', '✓ Свет', 'Резкость', '✓ Кадр', '✓ Рамка', '✓ Альбом'],
    'Резкость',
  );
  await writeLesson(page, 'Тени');
  await publish(page);
  await expectCourse(
    finisher,
    id,
    ['✓ Фон', 'Тени', '✓ Свет', 'Резкость', '✓ Кадр', '✓ Рамка', '✓ Альбом'],
    'Тени',
  );
  await expectReview(finisher, 'Альбом: второй вопрос');
  const all = ['Фон', 'Тени', 'Свет', 'Резкость', 'Кадр', 'Рамка', 'Альбом'];
  await expectCourse(newcomer, id, all, 'Фон');

  // A lesson that the author has deleted meanwhile can still be finished, and counts.
  const progressOnServer = () => half.onServer().then(({ state }) => state);
  const before = await progressOnServer();
  await wayOn(traveller).click();
  await playToEnd(traveller, exercises, { isRight: (count) => count !== 0 });
  await traveller.context().setOffline(false);
  await expect
    .poll(async () => (await progressOnServer()).stats.lessons)
    .toBe(before.stats.lessons + 1);
  expect((await progressOnServer()).xp).toBeGreaterThan(before.xp);
  await expectCourse(
    traveller,
    id,
    ['✓ Фон', 'Тени', '✓ Свет', 'Резкость', '✓ Кадр', 'Рамка', 'Альбом'],
    'Тени',
  );
  await expectReview(traveller, 'Фон: первый вопрос');
});
