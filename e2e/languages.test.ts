import { expect, test } from '@playwright/test';

const cyrillic = /[\u0400-\u04FF][\s\S]{0,40}/u;

const visitorScreens = ['/welcome', '/auth/login', '/auth/register', '/auth/forgot', '/try'];
const guestScreens = [
  '/learn',
  '/lesson/python/0',
  '/guest/save',
  '/guest/save?r=locked',
  '/auth/register',
];
const learnerScreens = [
  '/learn',
  '/lesson/python/1',
  '/test/python/0',
  '/practice',
  '/practice/blitz',
  '/profile',
  '/settings',
];

for (const { chip, name } of [
  { chip: 'EN', name: 'English' },
  { chip: 'UZ', name: 'Uzbek' },
]) {
  test(`no Russian is left after switching to ${name}`, async ({ page }) => {
    const expectNoRussian = async (paths: string[]) => {
      for (const path of paths) {
        await page.goto(`/#${path}`);
        await expect(
          page.getByRole('heading').or(page.getByRole('progressbar')).first(),
        ).toBeVisible();
        // The name of the language itself stays.
        const text = (await page.locator('body').innerText()).replaceAll('Русский', '');
        expect([path, cyrillic.exec(text)?.[0]]).toEqual([path, undefined]);
      }
    };

    await page.goto('/');
    await page.getByRole('button', { name: chip }).click();
    await expect(page.locator('html')).toHaveAttribute('lang', chip.toLowerCase());
    await expectNoRussian(visitorScreens);

    await page.goto('/#/try/python');
    await expect(page).toHaveURL(/#\/lesson\/python\/0/);
    await expectNoRussian(guestScreens);

    // The same device, as somebody who has an account on it.
    await page.evaluate(() => {
      const profile = JSON.parse(localStorage.getItem('ovx.u.guest.profile')!);
      const id = 'L0123456789abcdef';
      const own = { ...profile, id, guest: false, name: 'Malika', ageGroup: 'adults' };
      localStorage.setItem(`ovx.u.${id}.profile`, JSON.stringify(own));
      localStorage.setItem(
        'ovx.session',
        JSON.stringify({ token: null, mode: 'local', userId: id }),
      );
    });
    await page.reload();
    await expectNoRussian(learnerScreens);
  });
}
