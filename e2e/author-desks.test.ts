import { type Browser, expect, type Page, test } from '@playwright/test';
import type { StudioCourseDoc } from '../app/core/engine/studio/course-doc';
import { openPool } from '../server/studio/pools';
import { expectAccessible } from './accessibility';
import { newAdmin } from './admins';
import { newAuthor } from './authors';
import { handleNext, loseAnswer } from './next-request';
import { newAccount, password, reopen, signIn, tryToSignIn } from './people';

test.use({ serviceWorkers: 'block' });

/** A course as an administrator has to check it, with a film, explanations and code. */
const doc = (...added: string[]): StudioCourseDoc => ({
  units: [
    {
      title: 'Съёмка',
      lessons: ['Свет', 'Кадр', 'Фон', ...added].map((title) => ({
        title,
        theory: [`${title}: теория`],
        video: { kind: 'url', ref: 'https://films.example/light.mp4' },
        exercises: [
          {
            type: 'choice',
            prompt: `${title}: когда снимать?`,
            options: ['Утром', 'В полдень'],
            answer: 0,
            explanation: 'Утром тени мягкие',
          },
          { type: 'input', prompt: 'Во сколько?', answers: ['в шесть'], code: 'print(6)' },
        ],
      })),
    },
  ],
});

async function openDesk(page: Page, admin: string, section: string) {
  await tryToSignIn(page, admin, password);
  await expect(page.getByRole('heading', { name: 'Админ-панель' })).toBeVisible();
  await page.goto(`/#/admin/${section}`);
}

const elsewhere = async (browser: Browser) => (await browser.newContext()).newPage();

test('learners get what an administrator has read, and nothing else', async ({
  page,
  browser,
  request,
}) => {
  test.slow();
  const author = await newAuthor(request);
  const title = `Фото ${Date.now()}`;
  const id = await author.newCourse(title);
  const { meta } = await author.courseOnServer(id);
  await author.saveCourse(id, {
    meta: { ...meta, description: 'Свет, кадр и фон: хорошие снимки телефоном.' },
    doc: doc(),
  });
  await author.sendCourse(id);
  await author.saveCourse(id, { doc: doc('Непрочитанный') });

  const asked: string[] = [];
  page.on('request', (sent) => asked.push(sent.url()));
  await openDesk(page, await newAdmin(), 'studio');
  await page.getByRole('searchbox').fill(title.toUpperCase());
  const row = page.getByRole('button', { name: title });
  await expect(page.getByRole('row')).toHaveCount(2);
  await expectAccessible(page);
  await row.press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('listitem')).toHaveCount(0);
  await dialog.getByRole('heading', { name: '1. Свет' }).click();
  const option = (text: RegExp) => dialog.getByRole('listitem').filter({ hasText: text });
  await expect(option(/^Утром$/).getByRole('img', { name: 'Верный' })).toBeVisible();
  await expect(option(/^В полдень$/).getByRole('img')).toHaveCount(0);
  await expect(dialog).toContainText('Утром тени мягкие');
  await expect(dialog).toContainText('в шесть');
  await expect(dialog).toContainText('print(6)');
  await expect(dialog).not.toContainText('Непрочитанный');
  await expectAccessible(page);
  expect(asked.filter((address) => address.includes('films.example'))).toEqual([]);

  await dialog.getByRole('button', { name: 'Открыть как ученик' }).click();
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Фон' })).toBeVisible();
  await expect(page.getByText('Непрочитанный')).toHaveCount(0);

  // The course is rejected, corrected and sent again while another window shows the first version.
  const late = await page.context().newPage();
  for (const window of [late, page]) {
    await window.goto('/#/admin/studio');
    await window.getByRole('button', { name: title }).click();
  }
  const reject = dialog.getByRole('button', { name: 'Отклонить' });
  await dialog.getByRole('textbox').fill(' ? ');
  await expect(reject).toBeDisabled();
  await dialog.getByRole('textbox').fill('Нужны примеры');
  await reject.click();
  await expect(dialog).toHaveCount(0);
  await expect(row).toHaveCount(0);
  expect((await author.courseOnServer(id)).course.reviewNote).toBe('Нужны примеры');
  await page.getByRole('button', { name: 'Отклонены' }).click();
  await row.click();
  await expect(dialog).toContainText('Комментарий модератора: Нужны примеры');
  await page.keyboard.press('Escape');
  await author.saveCourse(id, { doc: doc('Примеры') });
  await author.sendCourse(id);
  await handleNext(late, '**/approve', (route) => route.abort());
  await late.getByRole('button', { name: 'Одобрить' }).click();
  await expect(late.getByText('Не удалось связаться с сервером')).toBeVisible();
  // The second try is still about the version that was read.
  await late.getByRole('button', { name: 'Одобрить' }).click();
  await expect(late.getByText('автор прислал другую версию')).toBeVisible();
  await expect(late.getByRole('dialog')).toContainText('Примеры');
  expect((await author.courseOnServer(id)).course).toMatchObject({ state: 'review', live: false });

  await page.getByRole('button', { name: /^На проверке/ }).click();
  await row.click();
  await author.saveCourse(id, { doc: doc('Примеры', 'Непрочитанный') });
  await dialog.getByRole('button', { name: 'Одобрить' }).click();
  await expect(page.getByText('Курс одобрен')).toBeVisible();

  const learner = await elsewhere(browser);
  await signIn(learner, (await newAccount(request)).phone);
  await learner.goto('/#/market');
  await learner.getByRole('link', { name: title }).click();
  await expect(learner.getByText('Примеры')).toBeVisible();
  await expect(learner.getByText('Непрочитанный')).toHaveCount(0);
  const home = await elsewhere(browser);
  await signIn(home, author.phone);
  await home.goto('/#/studio');
  const own = home.getByRole('listitem').filter({ hasText: title });
  await expect(own).toContainText('Есть правки');
});

test('an author is let in, sent away and let in again', async ({ page, browser, request }) => {
  test.slow();
  const { phone, onServer } = await newAccount(request);
  const { profile } = await onServer();
  const admin = await newAdmin((server) =>
    server.db.run(
      `INSERT INTO authors (userId, status, spec, bio, experience, sample, city, tax, appliedAt)
       VALUES (?, 'pending', ?, '', '', 'films.example/light', '', 'self', ?)`,
      profile.id,
      `Фотография ${phone}`,
      Date.now(),
    ),
  );
  const applicant = await elsewhere(browser);
  await signIn(applicant, phone);
  await applicant.goto('/#/studio');
  await expect(applicant.getByRole('heading', { name: 'Заявка на проверке' })).toBeVisible();

  await openDesk(page, admin, 'authors');
  const card = page.getByRole('article').filter({ hasText: `Фотография ${phone}` });
  await expectAccessible(page);
  await page.context().route('https://films.example/**', (route) => route.fulfill({ body: '' }));
  const opened = page.waitForEvent('popup');
  await card.getByRole('button', { name: 'Пример работы' }).click();
  expect((await opened).url()).toBe('https://films.example/light');
  await card.getByRole('button', { name: 'Одобрить' }).click();
  await expect(card).toHaveCount(0);

  await reopen(applicant, '/#/studio');
  await expect(applicant.getByRole('button', { name: 'Новый курс' }).first()).toBeVisible();

  await page.getByRole('tab', { name: 'Одобрена' }).click();
  await card.getByRole('button', { name: 'Лишить статуса автора' }).click();
  const dialog = page.getByRole('dialog');
  await dialog.getByRole('textbox').fill('Чужие тексты');
  await expectAccessible(page);
  await dialog.getByRole('button', { name: 'Лишить статуса автора' }).click();
  await expect(card).toHaveCount(0);
  await page.getByRole('tab', { name: 'Отклонена' }).click();
  await expect(card).toContainText('Чужие тексты');
  await reopen(applicant, '/#/studio');
  await expect(applicant.getByText('Чужие тексты')).toBeVisible();
  await card.getByRole('button', { name: 'Одобрить' }).click();
  await expect(card).toHaveCount(0);
  expect((await onServer()).profile.author).toBe('approved');
});

test('months are settled once, and a payout with a lost answer is recorded once', async ({
  page,
  browser,
  request,
}) => {
  test.slow();
  const author = await newAuthor(request);
  const admin = await newAdmin((server) => {
    const { id } = server.db.get<{ id: string }>(
      'SELECT id FROM users WHERE phone = ?',
      author.phone,
    )!;
    server.db.run(
      'INSERT INTO payoutInfos (userId, info) VALUES (?, ?)',
      id,
      `Uzcard ${author.phone}`,
    );
    for (const lessons of [20, 70]) {
      openPool(server, { learnerId: id, paid: 79_000, endsAt: server.now() });
      server.db.run(
        `INSERT INTO authorPoolLessons (poolId, courseId, authorId, title, lessons)
         VALUES (last_insert_rowid(), 'x-walks', ?, 'Прогулки', ?)`,
        id,
        lessons,
      );
    }
  });
  await openDesk(page, admin, 'payouts');
  const settle = page.getByRole('button', { name: 'Рассчитать подписки' });
  await settle.dblclick();
  await expect(page.getByText('Рассчитано периодов: 2')).toBeVisible();
  await settle.click();
  await expect(page.getByText('Рассчитано периодов: 0')).toBeVisible();

  const row = page.getByRole('row').filter({ hasText: `Uzcard ${author.phone}` });
  await expect(row).toContainText('36 000 сум');
  await expectAccessible(page);
  const late = await page.context().newPage();
  await late.goto('/#/admin/payouts');
  const lateRow = late.getByRole('row').filter({ hasText: `Uzcard ${author.phone}` });
  await expect(lateRow).toBeVisible();
  await row.getByRole('button').click();
  const dialog = page.getByRole('dialog');
  const amount = dialog.getByRole('spinbutton');
  const pay = dialog.getByRole('button', { name: /^Выплатить/ });
  await amount.fill('90000');
  await expect(amount).toHaveValue('36000');
  await amount.press('ArrowDown');
  await expect(amount).toHaveValue('35000');
  // If the first digit is deleted, the zeros after it stay until another one is typed.
  await amount.fill('10.000');
  await amount.press('Home');
  await amount.press('Delete');
  await amount.press('2');
  await expect(pay).toHaveText('Выплатить · 20 000');
  await amount.fill('');
  await expect(pay).toBeDisabled();
  await amount.fill('36000');
  await expect(pay).toHaveText('Выплатить · 36 000');
  await expectAccessible(page);

  // The whole balance is paid out, but the answer gets lost. Nothing is left to pay then.
  await loseAnswer(page, '**/api/admin/studio-payouts');
  await pay.click();
  await expect(dialog).toContainText('Баланс: 0 сум');
  await expect(amount).not.toBeEditable();
  await pay.click();
  await expect(page.getByText('Выплата записана')).toBeVisible();
  await expect(row).toContainText('36 000 сум36 000 сум0 сум');
  await expect(row.getByRole('button')).toBeDisabled();
  // Another window shows the balance from before: nobody may send the money a second time.
  await lateRow.getByRole('button').click();
  await expect(late.getByRole('dialog')).toContainText('Баланс: 0 сум');
  await expect(late.getByRole('button', { name: /^Выплатить ·/ })).toBeDisabled();

  const home = await elsewhere(browser);
  await signIn(home, author.phone);
  await home.goto('/#/studio/earnings');
  const figures = home.getByRole('definition');
  await expect(figures.first()).toHaveText('0 сум');
  await expect(figures.nth(2)).toHaveText('36 000 сум');
});
