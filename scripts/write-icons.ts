// Draws the app's icons from the product mark: run it again when the mark changes.
import { readFileSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { findChromium } from './setup.mjs';

const rounded = readFileSync('app/public/mark.svg', 'utf8');
// Fills the whole square: phones cut their own shape out of it.
const square = readFileSync('app/ui/art/mark-maskable.svg', 'utf8');
// For a phone's status bar, which only shows the shape.
const shape = readFileSync('app/ui/art/mark-mono.svg', 'utf8');

const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage();

async function draw(mark: string, size: number, margin = 0): Promise<Buffer> {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(
    `<style>body{margin:0;padding:${margin}px}svg{display:block;width:100%;height:100%}</style>${mark}`,
  );
  return page.screenshot({ omitBackground: true });
}

/** Windows' icon file: a table of the pictures, then the pictures. */
function ico(pictures: { size: number; png: Buffer }[]): Buffer {
  const table = Buffer.alloc(6 + 16 * pictures.length);
  table.writeUInt16LE(1, 2);
  table.writeUInt16LE(pictures.length, 4);
  let offset = table.length;
  for (const [i, { size, png }] of pictures.entries()) {
    const at = 6 + 16 * i;
    table.writeUInt8(size % 256, at); // 0 stands for 256
    table.writeUInt8(size % 256, at + 1);
    table.writeUInt16LE(1, at + 4);
    table.writeUInt16LE(32, at + 6);
    table.writeUInt32LE(png.length, at + 8);
    table.writeUInt32LE(offset, at + 12);
    offset += png.length;
  }
  return Buffer.concat([table, ...pictures.map(({ png }) => png)]);
}

/** macOS' icon file: each picture and the file as a whole begin with their kind and length. */
function icns(pictures: { kind: string; png: Buffer }[]): Buffer {
  const block = (kind: string, content: Buffer) => {
    const head = Buffer.from(`${kind}....`);
    head.writeUInt32BE(8 + content.length, 4);
    return Buffer.concat([head, content]);
  };
  return block('icns', Buffer.concat(pictures.map(({ kind, png }) => block(kind, png))));
}

const pageIcons = [
  { name: 'icon-192', size: 192, mark: rounded },
  { name: 'icon-512', size: 512, mark: rounded },
  { name: 'icon-maskable-512', size: 512, mark: square },
  { name: 'touch-180', size: 180, mark: square },
  { name: 'badge-96', size: 96, mark: shape },
];
for (const { name, size, mark } of pageIcons) {
  writeFileSync(`app/public/img/${name}.png`, await draw(mark, size));
}

// For certificates, which are drawn at twice the size of a screen.
const mark = await page.evaluate(async (svg) => {
  const image = new Image(340, 340);
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 340;
  canvas.getContext('2d')!.drawImage(image, 0, 0, 340, 340);
  return canvas.toDataURL('image/webp', 0.95);
}, rounded);
writeFileSync('app/public/img/mark.webp', Buffer.from(mark.split(',')[1]!, 'base64'));

writeFileSync('desktop/installer/icon.png', await draw(rounded, 512));

const windowsIcons = [];
for (const size of [16, 24, 32, 48, 64, 128, 256]) {
  windowsIcons.push({ size, png: await draw(rounded, size) });
}
writeFileSync('desktop/installer/icon.ico', ico(windowsIcons));

const macIcons = [];
for (const [kind, size] of [
  ['icp4', 16],
  ['icp5', 32],
  ['ic07', 128],
  ['ic08', 256],
  ['ic09', 512],
  ['ic10', 1024],
] as const) {
  // Icons on macOS have a margin of a tenth.
  macIcons.push({ kind, png: await draw(rounded, size, Math.round(size / 10)) });
}
writeFileSync('desktop/installer/icon.icns', icns(macIcons));

await browser.close();
