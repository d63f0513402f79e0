import { type APIRequestContext, expect, type Page, test } from '@playwright/test';
import { newAccount, signIn } from './people';
import { exercisesOf, leaveResults, playToEnd } from './play';

test.use({ serviceWorkers: 'block', viewport: { width: 390, height: 844 } });

test('the path shows what a unit’s last lesson has brought, and nobody has to wait for it', async ({
  page,
  request,
}) => {
  test.slow();
  const lesson = { best: 1, times: 1, at: 1 };
  const done = { 'python/0': lesson, 'python/1': lesson, 'python/2': lesson };
  const courses = { python: { done, skipped: [] } };
  const { phone, onServer } = await newAccount(request, { coins: 100, courses });
  await signIn(page, phone);
  // The label above the star can be pressed like the star itself.
  await page.getByRole('listitem').getByText('Продолжить').click();
  await page.getByRole('button', { name: 'Понятно' }).click();
  await playToEnd(page, await exercisesOf('python'));
  await leaveResults(page);

  // The chest can already be opened while the path still shows how it unlocks.
  const star = page.getByRole('button', { name: /^Урок 4:/ });
  await expect(star).toBeInViewport();
  const chest = page.getByRole('button', { name: 'Сундук' }).first();
  await expect(chest).toHaveAccessibleDescription('');
  // While time stands still, only the wheel can end what the path shows.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByText('Открыть сундук').click();
  await expect(chest).toHaveAccessibleDescription('Этот сундук уже открыт');
  await expect(page.getByText('+25 монет')).toBeHidden();
  await page.mouse.wheel(0, 300);
  await expect(page.getByText('+25 монет')).toBeVisible();
  await page.clock.resume();
  await expect.poll(onServer).toMatchObject({ state: { chests: ['unit:python:0'] } });
  const { state } = (await onServer()) as { state: { coins: number } };
  await expect(page.getByLabel(`Твои монеты: ${state.coins}`)).toBeVisible();
});

/** Somebody whose next lesson stands far down the path. */
async function enterHalfway(page: Page, request: APIRequestContext) {
  const lesson = { best: 1, times: 1, at: 1 };
  const done = Object.fromEntries(Array.from({ length: 9 }, (_, n) => [`python/${n}`, lesson]));
  const { phone } = await newAccount(request, { courses: { python: { done, skipped: [] } } });
  await signIn(page, phone);
}

test.describe('on a phone', () => {
  // Only on phones does a scroll that is under way carry on in the next screen.
  test.use({ isMobile: true, hasTouch: true });

  test('a tab pressed while the path still scrolls opens its screen at the top', async ({
    page,
    request,
  }) => {
    await enterHalfway(page, request);
    const practice = page.getByRole('link', { name: 'Практика' });
    const title = page.getByRole('heading', { name: 'Практика' });
    // Loads the screen before the test: loading it later would stop the scroll.
    await practice.click();
    await expect(title).toBeVisible();
    await page.getByRole('link', { name: 'Учёба' }).click();
    const top = await practice.evaluate(async (link: HTMLElement) => {
      const nextFrame = () => new Promise(requestAnimationFrame);
      while (scrollY < 100) await nextFrame();
      link.click();
      for (let i = 0; i < 20; i++) await nextFrame();
      return scrollY;
    });
    await expect(title).toBeVisible();
    expect(top).toBe(0);
  });

  test('whoever turns the wheel while the path is still being drawn stays there', async ({
    page,
    request,
  }) => {
    await enterHalfway(page, request);
    await page.getByRole('link', { name: 'Практика' }).click();
    await expect(page.getByRole('heading', { name: 'Практика' })).toBeVisible();
    const top = await page.getByRole('link', { name: 'Учёба' }).evaluate(async (link) => {
      (link as HTMLElement).click();
      while (!document.querySelector('[href^="#/guide/"]')) {
        await new Promise(requestAnimationFrame);
      }
      document.body.dispatchEvent(new WheelEvent('wheel', { bubbles: true }));
      scrollBy({ top: 60, behavior: 'instant' });
      await new Promise((resolve) => setTimeout(resolve, 1500));
      return scrollY;
    });
    expect(top).toBe(60);
  });
});
