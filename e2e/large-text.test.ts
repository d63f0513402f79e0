import { expect, type Page, test } from '@playwright/test';
import { newAdmin } from './admins';
import { newAuthor } from './authors';
import { password, signIn, tryToSignIn } from './people';
import { newClass, newSchool } from './schools';

test.use({ serviceWorkers: 'block', contextOptions: { reducedMotion: 'reduce' } });

const longName = 'Abdurahmonova Muhabbatxon Sherzod qizi';

async function enlarge(page: Page, width: number) {
  await page.setViewportSize({ width, height: 800 });
  await page.evaluate(() => document.documentElement.style.setProperty('--text-scale', '1.25'));
}

/** How far something reaches beyond the window. */
const beyond = (page: Page) =>
  page.evaluate(() => document.documentElement.scrollWidth - window.innerWidth);

test('large text leaves administrators the names of their tabs and the whole table of users', async ({
  page,
  request,
}) => {
  const school = await newSchool('Школа №5');
  await newClass(request, school.teacher, [longName]);
  await tryToSignIn(page, await newAdmin(), password);
  await expect(page.getByRole('heading', { name: 'Админ-панель' })).toBeVisible();

  await enlarge(page, 320);
  const tabs = page.getByRole('navigation', { name: 'Navigation' }).getByRole('link');
  const cut = (links: (HTMLElement | SVGElement)[]) =>
    links.filter((link) => {
      const words = document.createRange();
      words.selectNodeContents(link);
      const { left, right } = words.getBoundingClientRect();
      const place = link.getBoundingClientRect();
      return left < place.left || right > Math.min(place.right, window.innerWidth);
    }).length;
  await expect(tabs).toHaveCount(4);
  expect(await tabs.evaluateAll(cut)).toBe(0);

  await page.goto('/#/admin/users');
  await page.getByLabel('Имя, телефон или логин').fill(longName);
  await expect(page.getByRole('button', { name: longName }).first()).toBeVisible();
  for (const width of [720, 768, 1024, 1240]) {
    await enlarge(page, width);
    expect(await beyond(page), `${width} px`).toBeLessThanOrEqual(0);
  }
});

test('a pupil’s long name keeps its words whole beside the way out', async ({ page, request }) => {
  const school = await newSchool('Школа №5');
  const [pupil] = await newClass(request, school.teacher, [longName]);
  await tryToSignIn(page, pupil!.login, pupil!.password);
  await expect(page).not.toHaveURL(/auth/);
  await page.goto('/#/settings');
  const name = page.getByText(longName, { exact: true });
  await expect(name).toBeVisible();
  await enlarge(page, 320);
  const lines = await name.evaluate(
    (element) => element.clientHeight / Number.parseFloat(getComputedStyle(element).lineHeight),
  );
  expect(Math.round(lines)).toBe(3);
});

test('on a tablet an author reads the whole title of a course', async ({ page, request }) => {
  const author = await newAuthor(request);
  const title = 'Свет и кадр: фотография на телефон для начинающих';
  const id = await author.newCourse(title);
  await signIn(page, author.phone);
  await page.goto(`/#/studio/${id}`);
  const heading = page.getByRole('heading', { name: title });
  await expect(heading).toBeVisible();
  for (const width of [720, 900, 1100]) {
    await page.setViewportSize({ width, height: 800 });
    const hidden = await heading.evaluate((h) => h.scrollHeight - h.clientHeight);
    // Some pixels are allowed, because letters reach a little below their line.
    expect(hidden, `${width} px`).toBeLessThan(10);
    expect(await beyond(page), `${width} px`).toBeLessThanOrEqual(0);
  }
});
