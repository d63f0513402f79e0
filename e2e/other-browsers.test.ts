import { expect, test } from '@playwright/test';
import { findFirefox, findWebKit } from '../scripts/setup.mjs';
import { startLossyProxy } from './lossy-proxy';
import { inBrowser, type Tab } from './other-browsers';

async function firstLesson(tab: Tab) {
  await tab.press('Python');
  await tab.press('Понятно', 2);
  await tab.type('print');
  // Pressed twice: the second tap must not skip the explanation.
  await tab.press('Проверить', 2);
  await tab.see('Дальше');
  await tab.press('Дальше');
  for (const answer of ['Чтобы оставить заметку для людей', 'print("Привет")', 'Утро', 'Верно']) {
    await tab.press(answer);
    await tab.press('Проверить');
    await tab.press('Дальше');
  }
  await tab.see('Точность');
}

for (const [name, program] of [
  ['Firefox', findFirefox()],
  ['WebKit', findWebKit()],
] as const) {
  test(`${name} goes on after a cut line, and through the first lesson`, async ({ baseURL }) => {
    test.skip(!program, `${name} is not installed`);
    test.slow();
    const proxy = await startLossyProxy(baseURL!);
    await inBrowser(name, program!, async (tab) => {
      proxy.loses = (path) => /assets\/try-/.test(path);
      await tab.open(proxy.address);
      await tab.press('Начать');
      await tab.see('Не удалось связаться с сервером');
      proxy.loses = () => false;
      await tab.press('Попробовать снова');
      await tab.see('Что хочешь изучать?');
      await firstLesson(tab);
    }).finally(proxy.close);
  });

  test(`${name} gets what names the window, and got lost, by a new page`, async ({ baseURL }) => {
    test.skip(!program, `${name} is not installed`);
    test.slow();
    const proxy = await startLossyProxy(baseURL!);
    await inBrowser(name, program!, async (tab) => {
      let isLost = false;
      proxy.loses = (path) => {
        const loses = /page-services-.*js/.test(path);
        isLost ||= loses;
        return loses;
      };
      await tab.open(proxy.address);
      await expect.poll(() => isLost).toBe(true);
      // Browsers request a file several times before they give up, so it stays lost for a while.
      await tab.see('Начать');
      await new Promise((go) => setTimeout(go, 2000));
      proxy.loses = () => false;
      const title = () => tab.run(() => document.title);
      await expect.poll(title, { timeout: 45_000 }).toMatch(/ · Orvix Learning$/);
    }).finally(proxy.close);
  });
}
