// Draws the app's icons from the product mark: run it again when the mark changes.
import { readFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
// @ts-expect-error plain JavaScript, so that it runs before anything is installed
import { findChromium } from './setup.mjs';

const rounded = readFileSync('app/public/mark.svg', 'utf8');
// Fills the whole square: phones cut their own shape out of it.
const square = readFileSync('app/ui/mark-maskable.svg', 'utf8');

const icons = [
  { name: 'icon-192', size: 192, mark: rounded },
  { name: 'icon-512', size: 512, mark: rounded },
  { name: 'icon-maskable-512', size: 512, mark: square },
  { name: 'touch-180', size: 180, mark: square },
];

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();
for (const { name, size, mark } of icons) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<style>body{margin:0}svg{display:block;width:100vw;height:100vh}</style>${mark}`,
  );
  await page.screenshot({ path: `app/public/img/${name}.png`, omitBackground: true });
}
await browser.close();
