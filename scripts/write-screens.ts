// Takes the pictures that browsers show when they offer to install the app: run it again when the
// screens in them change.
import { spawn } from 'node:child_process';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { claimResult, showResult } from '../server/game/league';
import { seedSchool } from './seed/school';
import { openSeed } from './seed/seed';
import { seedStudy } from './seed/study';
import { ensureBuild, findChromium, root } from './setup.mjs';

const port = 4399;
const folder = join(root, 'app/public/img/screens');
const phone = '+998901112233';

async function openApp(browser: Browser, width: number, height: number, password: string) {
  const context = await browser.newContext({
    baseURL: `http://localhost:${port}`,
    viewport: { width, height },
    deviceScaleFactor: 2,
    locale: 'ru-RU',
    timezoneId: 'Asia/Tashkent',
    colorScheme: 'dark',
    reducedMotion: 'reduce',
    serviceWorkers: 'block',
  });
  // Hides the app's own offer to install it: people see these pictures when they install the app.
  await context.addInitScript(() => localStorage.setItem('ovx.installNudge', '9e15'));
  const page = await context.newPage();
  await page.goto('/#/auth/login');
  await page.getByLabel('Телефон или логин').fill(phone);
  await page.getByLabel('Пароль', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Войти' }).click();
  await page.getByRole('heading', { name: 'Python' }).waitFor();
  return page;
}

/** Playwright can't write WebP, so the browser converts the picture. */
async function take(page: Page, name: string) {
  await page.waitForTimeout(2000); // until everything has come to rest
  const picture = `data:image/png;base64,${(await page.screenshot()).toString('base64')}`;
  const blank = await page.context().newPage();
  const webp = await blank.evaluate(async (address) => {
    const image = new Image();
    image.src = address;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = image.width;
    canvas.height = image.height;
    canvas.getContext('2d')!.drawImage(image, 0, 0);
    return canvas.toDataURL('image/webp', 0.85);
  }, picture);
  writeFileSync(join(folder, `${name}.webp`), Buffer.from(webp.split(',')[1]!, 'base64'));
}

ensureBuild();
mkdirSync(folder, { recursive: true });
const data = mkdtempSync(join(tmpdir(), 'orvix-screens-'));
const seed = await openSeed(data);
const learner = seed.addPerson(4, {
  ...{ what: 'learner of some days', name: 'Малика Юсупова', phone, locale: 'ru' },
  ...{ birthDate: '2000-03-14', course: 'python', courses: '["python"]', goal: 30 },
});
seed.learners.push({ user: learner, courses: ['python'], diligence: 1, skill: 0.9 });
seedSchool(seed);
seedStudy(seed);
seed.clock.now = Date.now();
// Takes last week's reward, so that the league's picture shows this week.
if (showResult(seed.server, { user: learner }).result) claimResult(seed.server, { user: learner });
await seed.server.db.close();
const { password } = seed;

const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
  cwd: root,
  env: { ...process.env, ORVIX_DATA: data, PORT: String(port) },
});
await new Promise((resolve) => server.stdout.once('data', resolve));
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  const narrow = await openApp(browser, 390, 844, password);
  await take(narrow, 'learn');
  await narrow.goto('/#/lesson/python/0');
  await narrow.getByRole('button', { name: 'Понятно' }).click();
  await narrow.getByRole('textbox').fill('print');
  await narrow.getByRole('button', { name: 'Проверить' }).click();
  await narrow.getByRole('button', { name: 'Дальше' }).click();
  await take(narrow, 'lesson');
  await narrow.goto('/#/league');
  await narrow.getByRole('tab', { name: 'Лига' }).waitFor();
  await take(narrow, 'league');
  await take(await openApp(browser, 1280, 800, password), 'wide');
} finally {
  await browser.close();
  server.kill();
  rmSync(data, { recursive: true });
}
