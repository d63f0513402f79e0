import { readFileSync } from 'node:fs';
import { expect, type Page, type Route, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { handleNext, loseAnswer } from './next-request';
import { password, tryToSignIn } from './people';
import { answer, exercisesOf, playToEnd, shownExercise } from './play';
import { callsOf, newClass, newSchool } from './schools';

test.use({ serviceWorkers: 'block' });

/** Holds back requests to this address until the returned function is called. */
async function holdBack(page: Page, address: string | RegExp) {
  let letGo = () => {};
  const gone = new Promise<void>((resolve) => {
    letGo = resolve;
  });
  await page.route(address, async (route) => {
    await gone;
    await route.continue();
  });
  return letGo;
}

const find = (page: Page) => page.getByRole('combobox', { name: 'Быстрый поиск' });

test('a teacher finds a pupil, steps on and hands out a password, on a slow line', async ({
  page,
  request,
}) => {
  const { teacher } = await newSchool('Школа №5');
  await newClass(request, teacher, ['Алёна Ким', 'Борис Цой', 'Вера Пак', 'Глеб Ли']);
  const letDialogCome = await holdBack(page, /quick-find-(?!pill).*js/);
  await tryToSignIn(page, teacher, password);
  // The button is pressed before the dialog's code has arrived. The dialog must still open.
  await page.getByRole('button', { name: 'Быстрый поиск' }).click();
  letDialogCome();
  await expect(find(page)).toBeVisible();
  await page.keyboard.press('Escape');

  // Ctrl+K on a Cyrillic keyboard, where this key writes another letter.
  await page.locator('body').dispatchEvent('keydown', { key: 'л', ctrlKey: true });
  const letFirstGo = await holdBack(page, /search\?q=(%D0%B1|бо)/i);
  await find(page).fill('борис');
  await page.waitForRequest(/api\/teacher\/search/);
  await find(page).fill('АЛЕНА');
  const found = page.getByRole('option', { name: 'Алёна Ким' });
  await expect(found).toBeVisible();
  letFirstGo();
  await expect(page.getByRole('option', { name: 'Борис Цой' })).toBeHidden();
  await expect(found).toHaveAttribute('aria-selected', 'true');
  await expectAccessible(page);
  await page.keyboard.press('Enter');

  await expect(page.getByRole('heading', { name: 'Алёна Ким' })).toBeVisible();
  await expect(page.getByText('1/4')).toBeVisible();
  await expectAccessible(page);
  const letCardsGo = await holdBack(page, /api\/teacher\/students\/[^/]+$/);
  await page.getByRole('button', { name: 'Следующий ученик Борис Цой' }).click();
  await page.getByRole('button', { name: 'Следующий ученик Вера Пак' }).click();
  const letPasswordCome = await holdBack(page, '**/password');
  await page.getByRole('button', { name: 'Новый пароль' }).click();
  // The old password no longer works, so nobody may leave before the new one is shown.
  await page.evaluate(() => history.back());
  const sheet = page.getByRole('dialog', { name: 'Логины и пароли' });
  await expect(sheet.getByRole('status')).toBeVisible();
  letPasswordCome();
  await expect(sheet.getByRole('rowheader')).toHaveText('Алёна Ким');
  const [login, secret] = await sheet.getByRole('code').allInnerTexts();
  const signedIn = await request.post('/api/auth/login', {
    data: { login, password: secret, kind: 'school' },
  });
  expect((await signedIn.json()).profile.name).toBe('Алёна Ким');
  await page.keyboard.press('Escape');
  letCardsGo();
  await expect(page.getByRole('heading', { name: 'Вера Пак' })).toBeVisible();
  await expect(page.getByText('3/4')).toBeVisible();
});

test('whoever signs in next finds no name of the other’s pupils', async ({ page, request }) => {
  const { teacher } = await newSchool('Школа №6');
  const { teacher: next } = await newSchool('Школа №7');
  await newClass(request, teacher, ['Дина Хан']);
  await tryToSignIn(page, teacher, password);
  await page.getByRole('button', { name: 'Быстрый поиск' }).click();
  await find(page).fill('дина');
  await page.getByRole('option', { name: 'Дина Хан' }).click();
  await expect(page.getByRole('heading', { name: 'Дина Хан' })).toBeVisible();

  await page.goto('/#/settings');
  await page.getByRole('button', { name: 'Выйти' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Выйти' }).click();
  await tryToSignIn(page, next, password);
  await page.getByRole('button', { name: 'Быстрый поиск' }).click();
  await expect(page.getByRole('option', { name: 'Новый класс' })).toBeVisible();
  await expect(page.getByRole('option', { name: /7-А|Дина/ })).toHaveCount(0);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Дина');
});

test('a pupil’s first lesson shows in the class, and whoever leaves the class is found again', async ({
  page,
  browser,
  request,
}) => {
  test.slow();
  const { owner, teacher } = await newSchool('Школа №8');
  const [pupil] = await newClass(request, teacher, ['Ева Цой', 'Женя Пак']);

  const phone = await (await browser.newContext()).newPage();
  // With a blank at its end, as people copy it from a list.
  await tryToSignIn(phone, pupil!.login, `${pupil!.password} `);
  const firstCourse = phone.getByRole('main').getByRole('button').first();
  await expect(firstCourse).toContainText('Python');
  await firstCourse.click();
  await phone.getByRole('button', { name: 'Понятно' }).click();
  await playToEnd(phone, await exercisesOf('python'));

  await tryToSignIn(page, teacher, password);
  await expect(page.getByRole('heading', { name: 'Кабинет учителя' })).toBeVisible();
  // It takes a moment until the server has the lesson.
  await expect(async () => {
    await page.reload();
    await expect(page.getByText('Занимались на этой неделе: 1 из 2')).toBeVisible({
      timeout: 3000,
    });
  }).toPass();
  await page.getByRole('link', { name: '7-А' }).click();
  await page.getByRole('button', { name: 'Ещё' }).click();
  const [file] = await Promise.all([
    page.waitForEvent('download'),
    page.getByRole('button', { name: 'Скачать CSV' }).click(),
  ]);
  const today = new Date().toISOString().slice(0, 10);
  expect(readFileSync(await file.path(), 'utf8').split('\r\n')[1]).toBe(
    `"Ева Цой";"${pupil!.login}";"1";"17";"17";"1";"1";"100";"${today}";"5"`,
  );

  await page.getByRole('tab', { name: 'Прогресс' }).click();
  await page.getByRole('link', { name: 'Ева Цой' }).click();
  await expect(page.getByRole('heading', { name: 'Ева Цой' })).toBeVisible();
  await page.getByRole('main').getByRole('button', { name: 'Назад' }).click();
  await expect(page.getByRole('tab', { name: 'Прогресс' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
  await page.getByRole('tab', { name: 'Ученики' }).click();
  await page.getByRole('link', { name: 'Ева Цой' }).click();
  const takeOut = async () => {
    // Exact, or it would also match the buttons in the list of the screen before.
    await page.getByRole('button', { name: 'Убрать из класса', exact: true }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Убрать из класса' }).click();
  };
  await loseAnswer(page, '**/api/teacher/classes/*/students/*');
  await takeOut();
  await expect(page.getByText('Не удалось связаться с сервером')).toBeVisible();
  await takeOut();
  await expect(page.getByRole('heading', { name: '7-А' })).toBeVisible();
  await expect(page.getByText('Женя Пак')).toBeVisible();
  await expect(page.getByText('Ева Цой')).toBeHidden();

  const office = await (await browser.newContext()).newPage();
  await tryToSignIn(office, owner, password);
  await expect(office.getByText('Без класса: 1')).toBeVisible();
  await office.getByRole('button', { name: 'Быстрый поиск' }).click();
  await find(office).fill(pupil!.login);
  await office.getByRole('option', { name: 'Ева Цой' }).click();
  await office.getByRole('button', { name: 'В другой класс' }).click();
  await office.getByRole('dialog').getByRole('button', { name: '7-А' }).click();
  await expect(office.getByText('Ученик переведён')).toBeVisible();
  await expect(office.getByRole('link', { name: 'Ева Цой' })).toBeVisible();

  // The teacher's page still lists somebody whom the office has taken out.
  await office.getByRole('button', { name: 'Убрать из класса: Женя Пак' }).click();
  await office.getByRole('dialog').getByRole('button', { name: 'Убрать из класса' }).click();
  // Looks for the link, as the dialog shows the same name until the server has answered.
  await expect(office.getByRole('link', { name: 'Женя Пак' })).toBeHidden();
  await page.getByRole('button', { name: 'Новый пароль: Женя Пак' }).click();
  await expect(page.getByText('Не найдено')).toBeVisible();
  await expect(page.getByText('Женя Пак')).toBeHidden();

  // What the office has written meanwhile isn't undone by an older page.
  await office.getByRole('button', { name: 'Изменить' }).click();
  await office.getByLabel('Заметка').fill('По вторникам');
  await office.getByRole('button', { name: 'Сохранить' }).click();
  await expect(office.getByText('По вторникам')).toBeVisible();
  await page.getByRole('button', { name: 'Изменить' }).click();
  const note = page.getByLabel('Заметка');
  await expect(note).toHaveValue('По вторникам');

  // What was typed but not saved doesn't come back.
  await note.fill('По средам');
  await page.keyboard.press('Escape');
  await page.getByRole('button', { name: 'Изменить' }).click();
  await expect(note).toHaveValue('По вторникам');

  // Saving the note doesn't undo the class's new name.
  await office.getByRole('button', { name: 'Изменить' }).click();
  await office.getByLabel('Название класса').fill('8-А');
  await office.getByRole('button', { name: 'Сохранить' }).click();
  await expect(office.getByRole('heading', { name: '8-А' })).toBeVisible();
  await note.fill('По средам');
  await page.getByRole('button', { name: 'Сохранить' }).click();
  await expect(page.getByText('По средам')).toBeVisible();
  await expect(page.getByRole('heading', { name: '8-А' })).toBeVisible();
});

test('a new password in the middle of an exam costs no answers', async ({ page, request }) => {
  const { teacher } = await newSchool('Школа №9');
  const [pupil] = await newClass(request, teacher, ['Зоя Ли']);
  await tryToSignIn(page, pupil!.login, pupil!.password);
  await expect(page).toHaveURL(/#\/onboarding/);
  await page.goto('/#/exam/python');
  await page.getByRole('button', { name: 'Продолжить' }).click();
  await expect(page.getByText('1/20')).toBeVisible();
  await answer(page, (await shownExercise(page, await exercisesOf('python')))!);
  await expect(page.getByText('Ответов: 1 из 20')).toBeVisible();

  // A new version of the page waits until the exam is over.
  let isFound = false;
  const findNewPage = (route: Route) => {
    isFound = true;
    return route.fulfill({ body: '' });
  };
  await handleNext(page, '/', findNewPage);
  await expect(async () => {
    await page.evaluate(() =>
      dispatchEvent(Object.assign(new Event('vite:preloadError'), { payload: new Error() })),
    );
    expect(isFound).toBe(true);
  }).toPass();

  const ask = await callsOf(request, teacher);
  const issued = await ask('POST', `teacher/students/${pupil!.id}/password`);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page).toHaveURL(/#\/welcome/);
  await tryToSignIn(page, pupil!.login, issued.password);
  await expect(page).not.toHaveURL(/auth/);
  await page.goto('/#/exam/python');
  await expect(page.getByText('Ответов: 1 из 20')).toBeVisible();
});
