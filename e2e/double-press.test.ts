import { expect, type Locator, type Page, test } from '@playwright/test';
import { fillBirthDate, newAccount, signIn } from './people';
import { answer, byTouch, exercisesOf, shownExercise, wayOn } from './play';

test.use({
  serviceWorkers: 'block',
  hasTouch: true,
  isMobile: true,
  viewport: { width: 390, height: 780 },
});

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const change = (
      { prototype }: { prototype: Event },
      name: string,
      to: (value: number) => number,
    ) => {
      const { get } = Object.getOwnPropertyDescriptor(prototype, name)!;
      Object.defineProperty(prototype, name, {
        get() {
          return to(get!.call(this));
        },
      });
    };
    // iPhones report both taps of a double tap as the first one.
    change(UIEvent, 'detail', (taps) => Math.min(taps, 1));
    // Makes time pass more slowly, because on a busy machine the second tap may come late.
    change(Event, 'timeStamp', (ms) => ms / 50);
  }),
);

async function tapTwice(page: Page, target: Locator) {
  // Waits until the target has stopped moving.
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const at = [x + width / 2, y + height / 2] as const;
  await page.touchscreen.tap(...at);
  await page.waitForTimeout(120);
  await page.touchscreen.tap(...at);
}

test('a double tap buys one freeze, none of what comes to lie below it, and turns sounds off', async ({
  page,
  request,
}) => {
  const { phone, onServer } = await newAccount(request, { coins: 500 });
  await signIn(page, phone);
  await tapTwice(page, page.getByRole('link', { name: 'Твои монеты: 500' }));
  await tapTwice(page, page.getByRole('button', { name: 'Заморозка серии: 120 монет' }));
  await expect(page.getByText('Есть: 1')).toBeVisible();
  await expect.poll(onServer).toMatchObject({ state: { coins: 380, inventory: { freeze: 1 } } });

  await page.goto('/#/settings');
  // In this test's slow time, the next tap would still belong to the last one.
  await page.reload();
  const sounds = page.getByRole('switch', { name: 'Звуки' });
  await expect(sounds).toBeChecked();
  await tapTwice(page, sounds);
  await expect(sounds).not.toBeChecked();
});

test('an answer that is tapped twice stays chosen where several can be', async ({
  page,
  request,
}) => {
  const { phone } = await newAccount(request);
  await signIn(page, phone);
  await page.goto('/#/lesson/security/2');
  await wayOn(page).tap();
  const exercises = await exercisesOf('security');
  await answer(page, (await shownExercise(page, exercises))!, byTouch);
  for (let i = 0; i < 2; i++) await byTouch(wayOn(page));
  const option = page.getByRole('checkbox').first();
  await tapTwice(page, option);
  await expect(option).toBeChecked();
});

test('letters count however fast they are tapped, and a label with its field', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('link', { name: 'Начать' }).tap();
  await page.getByRole('radio', { name: 'Дети' }).tap();
  await page.getByRole('button', { name: 'Python' }).tap();
  await page.getByRole('button', { name: 'Понятно' }).tap();
  const pool = page.getByRole('main').getByRole('group').last();
  await expect(pool).toBeVisible();
  const places = await Promise.all(
    [...'print'].map((letter) =>
      pool.getByRole('button', { name: letter, exact: true }).first().boundingBox(),
    ),
  );
  for (const place of places) {
    await page.touchscreen.tap(place!.x + 9, place!.y + 9);
    await page.waitForTimeout(100);
  }
  const placed = page.getByRole('main').getByRole('group').first();
  await expect(placed.getByRole('button')).toHaveText([...'print']);
  // Each letter that is taken back lets the next one move under the finger.
  const { x, y } = (await placed.getByRole('button').first().boundingBox())!;
  for (let i = 0; i < 5; i++) {
    await page.touchscreen.tap(x + 9, y + 9);
    await page.waitForTimeout(100);
  }
  await expect(placed.getByRole('button')).toHaveCount(0);

  await page.goto('/#/auth/register');
  await fillBirthDate(page);
  await page.getByLabel('Год').selectOption('2016');
  const consent = page.getByRole('checkbox');
  await tapTwice(page, page.getByText('Мне ещё нет 14 лет'));
  await expect(consent).toBeChecked();
  await tapTwice(page, consent);
  await expect(consent).not.toBeChecked();
});
