import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type APIRequestContext, expect, type Page } from '@playwright/test';

export const password = 'humo-va-bitbek';

export function newPhone(): string {
  return `+99890${String(Math.floor(Math.random() * 1e7)).padStart(7, '0')}`;
}

/** The last code that the server has sent to the number. */
export async function smsCode(phone: string): Promise<string> {
  let code: string | undefined;
  await expect(() => {
    const log = readFileSync(join(process.env.TEST_DATA!, 'sms.log'), 'utf8').trim().split('\n');
    const messages = log.map((line) => JSON.parse(line) as { phone: string; text: string });
    code = /\d{6}/.exec(messages.findLast((sms) => sms.phone === phone)?.text ?? '')?.[0];
    expect(code).toBeDefined();
  }).toPass();
  return code!;
}

export async function fillRegistration(page: Page, phone: string) {
  await page.getByLabel('Имя и фамилия').fill('Малика Юсупова');
  await page.getByLabel('Телефон').fill(phone);
  await page.getByLabel('Пароль', { exact: true }).fill(password);
  await fillBirthDate(page);
}

export async function fillBirthDate(page: Page, day = '14', month = 'Март') {
  await page.getByLabel('День').selectOption(day);
  await page.getByLabel('Месяц').selectOption(month);
  await page.getByLabel('Год').selectOption('2000');
}

/** Plays the first lesson as a guest and goes on to the form for a new account. */
export async function finishLessonAsGuest(page: Page, address = '/') {
  await page.goto(address);
  await page.getByRole('link', { name: 'Начать' }).click();
  await page.getByRole('button', { name: 'Python' }).click();

  const check = page.getByRole('button', { name: 'Проверить' });
  const goOn = page.getByRole('button', { name: 'Дальше' });
  await page.getByRole('button', { name: 'Понятно' }).click();
  await page.getByRole('textbox').fill('print');
  await check.click();
  await goOn.click();
  for (const answer of ['Чтобы оставить заметку для людей', 'print("Привет")', 'Утро', 'Верно']) {
    await page.getByRole('radio', { name: answer, exact: true }).click();
    await check.click();
    await goOn.click();
  }
  // The streak and achievements follow the result; how many there are depends on the hour.
  const create = page.getByRole('button', { name: 'Создать аккаунт' });
  await expect(async () => {
    if (await goOn.isVisible()) await goOn.click({ timeout: 1000 });
    await expect(create).toBeVisible({ timeout: 500 });
  }).toPass();
  await create.click();
}

export async function tryToSignIn(page: Page, login: string, secret: string) {
  await page.goto('/#/auth/login');
  await page.getByLabel('Телефон или логин').fill(login);
  await page.getByLabel('Пароль', { exact: true }).fill(secret);
  await page.getByRole('button', { name: 'Войти' }).click();
}

/** Signs in somebody who has a course, so that the learn path opens. */
export async function signIn(page: Page, phone: string) {
  await tryToSignIn(page, phone, password);
  // Without waiting for this, a test that then opens another address would not be signed in.
  await expect(page).toHaveURL(/#\/learn$/);
}

/** Opens a screen that may be open already, so that it asks the server again. */
export async function reopen(page: Page, address: string) {
  await page.goto('/#/settings');
  await expect(page.getByRole('heading', { name: 'Настройки', exact: true })).toBeVisible();
  await page.goto(address);
}

/** The page as it is when no server is set up for it. */
export async function withoutServer(page: Page) {
  await page.route('**/config.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'window.OVX_CONFIG = {}' }),
  );
}

/** The server only takes over lessons if `days` names a day on which they were learnt. */
const learntLongAgo = { [new Date(Date.now() - 40 * 86_400_000).toISOString().slice(0, 10)]: 10 };

/** Makes an account with this progress through the server's API, without a page. */
export async function newAccount(request: APIRequestContext, progress: object = {}) {
  const state = 'courses' in progress ? { days: learntLongAgo, ...progress } : progress;
  const phone = newPhone();
  // A device may only make a few accounts, so each account gets its own.
  const headers = { 'X-Device': `device-of-${phone.slice(1)}` };
  await request.post('/api/auth/register/code', { headers, data: { phone } });
  const answer = await request.post('/api/auth/register', {
    headers,
    data: {
      phone,
      password,
      name: 'Малика Юсупова',
      birthDate: '2000-03-14',
      consent: true,
      locale: 'ru',
      code: await smsCode(phone),
      import: { state, profile: { course: 'python', courses: ['python', 'english-a2'] } },
    },
  });
  const { token } = (await answer.json()) as { token: string };
  /** Returns what the server has stored about the person, or the status if it refuses. */
  const onServer = async () => {
    const me = await request.get('/api/me', { headers: { Authorization: `Bearer ${token}` } });
    return me.ok() ? me.json() : me.status();
  };
  return { phone, onServer };
}
