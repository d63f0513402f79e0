import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, type Page } from '@playwright/test';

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
  await page.getByLabel('День').selectOption('14');
  await page.getByLabel('Месяц').selectOption('Март');
  await page.getByLabel('Год').selectOption('2000');
}

export async function signIn(page: Page, login: string, secret = password) {
  await page.goto('/#/auth/login');
  await page.getByLabel('Телефон или логин').fill(login);
  await page.getByLabel('Пароль', { exact: true }).fill(secret);
  await page.getByRole('button', { name: 'Войти' }).click();
}

/** The page as it is when no server is set up for it. */
export async function withoutServer(page: Page) {
  await page.route('**/config.js', (route) =>
    route.fulfill({ contentType: 'text/javascript', body: 'window.OVX_CONFIG = {}' }),
  );
}
