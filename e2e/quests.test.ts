import { expect, test } from '@playwright/test';
import { expectAccessible } from './accessibility';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

const today = new Intl.DateTimeFormat('en-CA', { timeZone: 'Asia/Tashkent' }).format(new Date());

test('the day’s quests and their chest pay once, on the page and on the server', async ({
  page,
  request,
}) => {
  const { phone, onServer } = await newAccount(request, {
    days: { [today]: 90 },
    today: {
      ...{ day: today, xp: 90, lessons: 3, perfect: 1, combo: 12 },
      ...{ practice: 1, sec: 700, correct: 25, fresh: 3 },
    },
  });
  const coins = async () => ((await onServer()) as { state: { coins: number } }).state.coins;
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Практика' }).click();
  await page.getByRole('link', { name: 'Задания' }).click();
  const chest = page.getByRole('button', { name: 'Открыть' });
  await expect(chest).toBeDisabled();
  await expectAccessible(page);

  let sum = await coins();
  for (let left = 3; left > 0; left--) {
    const collect = page.getByRole('button', { name: 'Забрать' });
    await expect(collect).toHaveCount(left);
    sum += Number(await collect.first().textContent());
    await collect.first().click();
  }
  await chest.click();
  await expect(chest).toBeHidden();
  const opened = page.getByText(/^\+(3\d|4\d|50) монет[аы]?$/);
  sum += Number.parseInt((await opened.last().textContent())!, 10);
  await expect.poll(coins).toBe(sum);

  await page.reload();
  await expect(page.getByText('Получено')).toHaveCount(4);
  await expect(page.getByLabel(`Твои монеты: ${sum}`)).toBeVisible();
});
