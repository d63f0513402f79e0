import { expect, test } from '@playwright/test';
import { lessonOn } from '../app/core/engine/events/sample-events';
import { platformDay } from '../server/data/clock';
import { openServer } from '../server/data/server';
import { findUser } from '../server/data/users';
import { changeProgress } from '../server/progress/change-progress';
import { expectAccessible } from './accessibility';
import { loseAnswer } from './next-request';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('the first of a week moves up and gets the coins once, though the answer was lost', async ({
  page,
  request,
}) => {
  test.slow();
  const { phone, onServer } = await newAccount(request);
  const weekAgo = Date.now() - 7 * 86_400_000;
  const server = openServer({ data: process.env.TEST_DATA! }, { now: () => weekAgo });
  const { id } = findUser(server, 'phone', phone)!;
  const lesson = { ...lessonOn(platformDay(weekAgo), { xp: 300 }), at: weekAgo };
  server.db.change(() => {
    server.db.run('UPDATE users SET createdAt = ? WHERE id = ?', weekAgo, id);
    changeProgress(server, id, (take) => take(lesson));
    // In a group of their own, whoever plays here in the same week.
    const group = Math.ceil(Math.random() * 1e9);
    server.db.run('UPDATE leagueWeeks SET groupNo = ? WHERE userId = ?', group, id);
  });
  await server.db.close();
  const coins = async () => ((await onServer()) as { state: { coins: number } }).state.coins;
  const before = await coins();

  await signIn(page, phone);
  await page.getByRole('link', { name: 'Практика' }).click();
  await page.getByRole('link', { name: 'Лига' }).click();
  await expect(page.getByRole('heading', { name: 'Серебряная лига' })).toBeVisible();
  await expect(page.getByText('1 место из 20 · 300 XP')).toBeVisible();
  await expect(page.getByRole('listitem').last()).toContainText('Малика (Вы)');
  await expectAccessible(page);

  await loseAnswer(page, '**/api/league/claim');
  const claim = page.getByRole('button', { name: 'Забрать 60 монет' });
  await claim.click();
  await expect(page.getByText('Что-то пошло не так')).toBeVisible();
  // The answer comes while another tab is open.
  let answer = () => {};
  const isElsewhere = new Promise<void>((resolve) => {
    answer = resolve;
  });
  await page.route('**/api/league/claim', async (route) => {
    await isElsewhere;
    await route.continue();
  });
  await claim.click();
  await page.getByRole('tab', { name: 'Друзья' }).click();
  answer();
  await expect(page.getByLabel(`Твои монеты: ${before + 60}`)).toBeVisible();
  await page.getByRole('tab', { name: 'Лига' }).click();
  await expect(page.getByRole('heading', { name: 'Серебряная лига' })).toBeVisible();
  await expect(claim).toBeHidden();
  expect(await coins()).toBe(before + 60);

  await page.getByRole('tab', { name: 'Лига' }).press('ArrowRight');
  // The browser's own key for "back" changes no tab.
  await page.getByRole('tab', { name: 'Мой класс' }).press('Alt+ArrowLeft');
  await expect(page.getByRole('tabpanel', { name: 'Мой класс' })).toContainText('школ-партнёров');
  await page.clock.install();
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Серебряная лига' })).toBeVisible();
  await expect(page.getByText('Итоги прошлой недели')).toBeHidden();
  // Where the screen stays open over Sunday night, last week is another one then.
  const asked = page.waitForRequest('**/api/league/result');
  await page.clock.fastForward(7 * 86_400_000);
  await asked;

  await page.route('**/api/leaderboard?*', (route) => route.abort());
  await page.reload();
  await expect(page.getByText(/^Демо-лига/)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Серебряная лига' })).toBeVisible();
});
