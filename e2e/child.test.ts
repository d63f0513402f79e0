import { expect, test } from '@playwright/test';
import { answer, byTouch, exercisesOf, wayOn } from './play';

test.use({
  serviceWorkers: 'block',
  locale: 'uz-UZ',
  hasTouch: true,
  isMobile: true,
  viewport: { width: 360, height: 640 },
});

test('a child who presses twice still reads why, hears only what is shown, and finds a path that fits', async ({
  page,
}) => {
  // Tests can't hear speech, so the text that is being read aloud becomes an attribute of the page.
  await page.addInitScript(() => {
    const turkish = { name: 'Yelda', lang: 'tr-TR', voiceURI: 'yelda', localService: true };
    speechSynthesis.getVoices = () => [turkish as SpeechSynthesisVoice];
    // The browser's own class only accepts voices that really exist.
    const Utterance = class {
      constructor(readonly text: string) {}
    };
    Object.assign(window, { SpeechSynthesisUtterance: Utterance });
    speechSynthesis.speak = ({ text }) => document.documentElement.setAttribute('data-said', text);
    speechSynthesis.cancel = () => document.documentElement.removeAttribute('data-said');
  });
  const said = page.locator('html[data-said]');
  await page.goto('/');
  await page.getByRole('link', { name: 'Boshlash' }).tap();
  await page.getByRole('radio', { name: 'Bolalar' }).tap();
  await page.getByRole('button', { name: 'Python' }).tap();
  await wayOn(page).tap();

  const [first] = await exercisesOf('python', 'uz');
  await page.getByRole('button', { name: /^Eshitish/ }).tap();
  await expect(said).toHaveCount(1);
  await answer(page, first!, byTouch, false);
  const check = (await wayOn(page).boundingBox())!;
  const press = () => page.touchscreen.tap(check.x + 9, check.y + 9);
  // Both at once: on a busy machine the second tap would come too late for a double tap.
  await Promise.all([press(), press()]);
  const feedback = page.getByRole('status').getByRole('heading', { name: 'Sal qoldi' });
  await expect(feedback).toBeVisible();
  await wayOn(page).tap();
  await expect(feedback).toBeHidden();
  await expect(said).toHaveCount(0);

  // The mascot has little room beside the second star and could make the page too wide.
  await page.evaluate(() => {
    const courses = { python: { done: { 'python/0': { best: 1, times: 1, at: 1 } } } };
    localStorage.setItem('ovx.u.guest.base', JSON.stringify({ courses }));
  });
  await page.goto('/#/learn');
  await page.reload();
  await expect(page.getByText('20 ta darsdan 1 tasi')).toBeVisible();
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360);
});
