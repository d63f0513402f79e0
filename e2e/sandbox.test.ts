import { join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { ownServer } from './own-server';
import { newAccount, signIn } from './people';

// No traces: they ask every frame for a snapshot, and a frame in an endless loop never answers.
test.use({ trace: 'off' });

const choose = (page: Page, language: string) =>
  page.getByRole('main').getByRole('button', { name: language, exact: true }).click();

async function run(page: Page, code: string) {
  await page.getByRole('textbox', { name: 'Code' }).fill(code);
  await page.getByRole('button', { name: 'Запустить' }).click();
}

test('a program runs after an endless one, sees nothing of the app, and needs no server', async ({
  browser,
  playwright,
}) => {
  test.slow();
  const server = await ownServer({ ORVIX_SMS: join(process.env.TEST_DATA!, 'sms.log') });
  const { phone } = await newAccount(
    await playwright.request.newContext({ baseURL: server.address }),
  );
  const page = await browser.newPage({ baseURL: server.address });
  await signIn(page, phone);
  await page.getByRole('link', { name: 'Практика' }).click();
  await page.getByRole('link', { name: 'Песочница' }).click();
  // The sandbox starts with the language of the learner's course.
  await expect(page.getByRole('textbox', { name: 'Code' })).toHaveValue(/print\("Привет, Python!"/);
  await choose(page, 'JavaScript');
  const console = page.getByRole('log');

  await run(page, 'const ;');
  await expect(console).toHaveText(/^⚠ SyntaxError: Unexpected token/);
  await run(page, 'while (true) console.log("ещё");');
  await expect(console).toContainText('ещё');
  await run(page, 'while (true);');
  await expect(console).toHaveText('Программа ещё работает…');
  await run(page, 'let a = 1;');
  await expect(console).toHaveText('Готово');
  await run(page, 'console.log("конец </SCRIPT>", { a: [1] }); localStorage.length;');
  await expect(console).toHaveText(/^конец <\/SCRIPT> \{"a":\[1\]\}\n⚠ .*localStorage/);
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);

  await server.stop();
  await page.reload();
  await choose(page, 'HTML/CSS');
  await page.getByRole('button', { name: 'Запустить' }).click();
  const card = page.frameLocator('iframe').getByRole('button', { name: 'Нажми меня' });
  await card.click();
  await run(page, '<script>const ;</script>');
  await expect(console).toHaveText(/^⚠ SyntaxError: Unexpected token/);
  await choose(page, 'JavaScript');
  await expect(page.getByRole('textbox', { name: 'Code' })).toHaveValue(/конец/);
  await run(page, 'console.log(6 * 7)');
  await expect(console).toHaveText('42');
  await choose(page, 'Python');
  await page.getByRole('button', { name: 'Запустить' }).click();
  await expect(console).toContainText('Подключись к интернету');

  // After a link in the learner's page, the first step back may lead back in there.
  await choose(page, 'HTML/CSS');
  await run(page, '<a href="#end">Вниз</a>');
  await page.frameLocator('iframe').getByRole('link').click();
  await expect(async () => {
    await page.getByRole('button', { name: 'Назад' }).click();
    await expect(page).toHaveURL(/#\/practice$/, { timeout: 1500 });
  }).toPass();

  // The glossary works offline, because its terms are stored with the app.
  await page.getByRole('link', { name: 'Словарь терминов' }).click();
  await expect(page.getByRole('listitem').filter({ hasText: 'Индекс' })).toBeVisible();
});

test('Python prints lines without an end, errors, and a dash for nothing', async ({
  page,
  request,
}) => {
  test.slow();
  await page.route('https://cdn.jsdelivr.net/pyodide/v0.26.4/full/*', (route) =>
    route.fulfill({ path: join('node_modules/pyodide', route.request().url().split('/').pop()!) }),
  );
  const { phone } = await newAccount(request);
  await signIn(page, phone);
  await page.goto('/#/sandbox');
  const other = await page.context().newPage();
  await other.goto('/#/sandbox');
  await choose(other, 'JavaScript');
  await choose(page, 'Python');
  const console = page.getByRole('log');
  const ends = { timeout: 60_000 };
  await run(page, 'print("a")\nprint("b", end="")\n1 / 0');
  await expect(console).toHaveText(/^a\nb\n⚠ .*line 3.*\nZeroDivisionError: .*$/, ends);
  await run(page, 'pass');
  await expect(console).toHaveText('—', ends);

  // What this window has written is in the other one, too, and stays when that writes.
  await choose(other, 'Python');
  await expect(other.getByRole('textbox', { name: 'Code' })).toHaveValue('pass');
  await choose(other, 'JavaScript');
  await run(other, '6 * 7');
  await page.reload();
  await choose(page, 'Python');
  await expect(page.getByRole('textbox', { name: 'Code' })).toHaveValue('pass');
});
