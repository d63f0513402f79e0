import { expect, test } from '@playwright/test';
import { newAccount, signIn } from './people';

test.use({ serviceWorkers: 'block' });

test('mistakes are reviewed twice a day, and a review that can’t be fetched is none', async ({
  page,
  request,
}) => {
  const mistakes = [{ ref: 'english-a2/0/3', at: 1, box: 0, due: 1 }];
  const { phone } = await newAccount(request, { mistakes });
  await page.clock.install();
  // Before signing in, because the app then loads the person’s courses in advance.
  let isDown = true;
  await page.route('**/*english-a2*', (route) => (isDown ? route.abort() : route.continue()));
  await signIn(page, phone);

  await page.goto('/#/practice/review');
  const retry = page.getByRole('button', { name: 'Попробовать снова' });
  await expect(retry).toBeVisible();
  isDown = false;
  await retry.click();

  // A page that is left open overnight begins no review by itself: the new day has two again.
  for (const _ of ['today', 'tomorrow']) {
    for (const _ of [1, 2]) {
      await expect(page.getByText('Собери ответ').first()).toBeVisible();
      await page.getByRole('button', { name: 'Выйти' }).click();
      await page.getByRole('dialog').getByRole('button', { name: 'Выйти' }).click();
      await expect(page).toHaveURL(/#\/practice$/);
      await page.getByRole('link', { name: 'Работа над ошибками' }).click();
    }
    await expect(page.getByRole('heading', { name: 'На сегодня достаточно' })).toBeVisible();
    await page.clock.fastForward('24:00:00');
    await page.getByRole('link', { name: 'Работа над ошибками' }).click();
  }
});
