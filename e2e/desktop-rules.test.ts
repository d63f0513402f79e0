import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect } from '@playwright/test';
import { test } from './desktop-window';

test('requests outside the page’s folder get the start page, and every page its policy', async ({
  desktop,
  program,
}) => {
  writeFileSync(join(program, 'app', 'HELP.HTML'), 'Help');
  writeFileSync(join(program, 'app', 'sandbox.html'), 'Sandbox');
  const page = await desktop.open();
  const answers = await page.evaluate(async () => {
    const paths = ['HELP.HTML', 'sandbox.html?lang=js', 'mark.svg', '..%2fpackage.json'];
    paths.push('..%5cpackage.json', '%252e%252e%252fpackage.json', 'mark.svg%00', '%zz', 'assets');
    const ask = async (path: string) => {
      const answer = await fetch(`/${path}`);
      const text = await answer.text();
      const isStartPage = text.includes('<div id="root">');
      const hasPolicy =
        answer.headers.get('Content-Security-Policy')?.includes("'sha256-") ?? false;
      return [path, isStartPage ? 'start page' : text.slice(0, 7), hasPolicy];
    };
    return Promise.all(paths.map(ask));
  });
  expect(answers).toEqual([
    ['HELP.HTML', 'Help', true],
    ['sandbox.html?lang=js', 'Sandbox', false],
    ['mark.svg', '<svg xm', false],
    ['..%2fpackage.json', 'start page', true],
    ['..%5cpackage.json', 'start page', true],
    ['%252e%252e%252fpackage.json', 'start page', true],
    ['mark.svg%00', 'start page', true],
    ['%zz', 'start page', true],
    ['assets', 'start page', true],
  ]);
});

test('the page may notify but not film, and reaches its server but no other unencrypted one', async ({
  desktop,
  baseURL,
}) => {
  const page = await desktop.open('--use-fake-device-for-media-stream');
  const film = () =>
    navigator.mediaDevices.getUserMedia({ video: true }).then(String, (e) => e.name);
  expect(await page.evaluate(film)).toBe('NotAllowedError');
  expect(await page.evaluate(() => Notification.requestPermission())).toBe('granted');
  const ask = (url: string) =>
    fetch(url).then(
      (answer) => answer.ok,
      () => 'refused',
    );
  expect(await page.evaluate(ask, `${baseURL}/api/config`)).toBe(true);
  expect(await page.evaluate(ask, 'http://orvix.example/api/config')).toBe('refused');
});

test('links lead out of the window, and only its own page can open them', async ({ desktop }) => {
  const page = await desktop.open();
  // Without the hash, as the page may still be on its way to its first screen.
  const file = () => page.url().split('#')[0];
  const start = file();
  await page.evaluate(() => {
    window.open('https://orvix.example/opened');
    const frame = document.createElement('iframe');
    frame.srcdoc = 'A page in the page';
    document.body.append(frame);
  });
  await expect.poll(desktop.openedOutside).toEqual(['https://orvix.example/opened']);

  // What a page in a frame could send if it got hold of the bridge.
  await page.frames()[1]!.evaluate(() => {
    const { standInSend } = window as { standInSend?: (channel: string, value: string) => void };
    standInSend?.('orvix:open', 'https://orvix.example/frame');
  });
  for (const address of [
    'file:///etc/passwd',
    'https://orvix.example/gone',
    'MAILTO:a@b.example',
  ]) {
    await page.evaluate((to) => {
      location.href = to;
    }, address);
  }
  await expect
    .poll(desktop.openedOutside)
    .toEqual(['https://orvix.example/opened', 'https://orvix.example/gone', 'mailto:a@b.example']);
  expect(file()).toBe(start);
});
