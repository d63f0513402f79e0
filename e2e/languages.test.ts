import { expect, type Page, test } from '@playwright/test';
import { newAdmin } from './admins';
import { password } from './people';
import { callsOf, newClass } from './schools';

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

async function expectNoRussian(page: Page, paths: string[]) {
  for (const path of paths) {
    await page.goto(`/#${path}`);
    await expect(page.getByRole('heading').or(page.getByRole('progressbar')).first()).toBeVisible();
    // Only the name of the language itself may stay in Russian.
    const text = (await page.locator('body').innerText()).replaceAll('Русский', '');
    expect([path, cyrillic.exec(text)?.[0]]).toEqual([path, undefined]);
  }
}

for (const { chip, name } of [
  { chip: 'EN', name: 'English' },
  { chip: 'UZ', name: 'Uzbek' },
]) {
  test(`no Russian is left after switching to ${name}`, async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: chip }).click();
    await expect(page.locator('html')).toHaveAttribute('lang', chip.toLowerCase());
    await expectNoRussian(page, visitorScreens);

    await page.goto('/#/try/python');
    await expect(page).toHaveURL(/#\/lesson\/python\/0/);
    await expectNoRussian(page, guestScreens);

    // Turns the guest into somebody who has an account on this device.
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
    await expectNoRussian(page, learnerScreens);
  });
}

test('a school that a Russian administrator founds speaks Uzbek with whoever signs in on an Uzbek page', async ({
  browser,
  request,
}) => {
  test.slow();
  const enter = async (login: string, secret: string, paths: string[]) => {
    const context = await browser.newContext({ locale: 'uz-UZ', serviceWorkers: 'block' });
    const page = await context.newPage();
    await page.goto('/#/auth/login');
    await page.locator('#login').fill(login);
    await page.locator('#password').fill(secret);
    await page.getByRole('button', { name: 'Kirish', exact: true }).click();
    await expect(page).not.toHaveURL(/auth/);
    await expectNoRussian(page, paths);
    await page.reload();
    await expect(page.locator('html')).toHaveAttribute('lang', 'uz');
    await context.close();
  };

  const admin = await callsOf(request, await newAdmin());
  const name = `Maktab ${Date.now()}`;
  await admin('POST', 'admin/schools', { name, request: name });
  const { items } = await admin('GET', 'admin/schools');
  const schoolId = items.find((school: { name: string }) => school.name === name).id;
  const login = `egasi-${Date.now()}`;
  const own = { request: login, schoolId, name: 'Gulnora Saidova', login, role: 'owner', password };
  await admin('POST', 'admin/teachers', own);
  await enter(login, password, ['/teacher', '/profile', '/settings']);

  const owner = await callsOf(request, login);
  const made = await owner('POST', 'teacher/teachers', { request: name, name: 'Rustam Xolmatov' });
  const { teacher, password: secret } = made;
  const [pupil] = await newClass(request, teacher.login, ['Aziza Karimova'], secret);
  await enter(teacher.login, secret, ['/teacher/studio', '/profile', '/settings']);
  await enter(pupil!.login, pupil!.password, ['/onboarding', '/lesson/python/0', '/settings']);
});
