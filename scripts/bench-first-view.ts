// How long a learner on a cheap phone waits: npm run build, then npx tsx scripts/bench-first-view.ts
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { findChromium, root } from './setup.mjs';

const port = 20_000 + Math.floor(Math.random() * 20_000);
const address = `http://localhost:${port}/`;
const data = mkdtempSync(join(tmpdir(), 'orvix-bench-'));

const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
  cwd: root,
  env: { ...process.env, PORT: String(port), ORVIX_DATA: data },
  stdio: ['ignore', 'pipe', 'inherit'],
});
await new Promise((resolve) => server.stdout.once('data', resolve));

/** 4 times slower processor, 1.6 Mbit/s, 150 ms for each round trip. */
async function slowDown(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 94_000,
  });
}

/** When the text and the button of the welcome screen are drawn, as the page itself sees it. */
async function firstView(page: Page) {
  await page.addInitScript(() => {
    new MutationObserver((_, observer) => {
      if (!document.querySelector('h1')) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => performance.mark('first view')));
    }).observe(document, { childList: true, subtree: true });
  });
  await slowDown(page);
  await page.goto(address, { waitUntil: 'commit' });
  await page.waitForTimeout(2500);
  return page.evaluate(() => performance.getEntriesByName('first view')[0]!.startTime);
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]!;
const browser = await chromium.launch({ executablePath: findChromium() });
const first: number[] = [];
const second: number[] = [];
for (let i = 0; i < 7; i++) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  first.push(await firstView(page));
  await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
  await page.close();
  second.push(await firstView(await context.newPage()));
  await context.close();
}
console.log(
  `First view: ${Math.round(median(first))} ms, second visit: ${Math.round(median(second))} ms`,
);

await browser.close();
server.kill();
rmSync(data, { recursive: true, force: true });
