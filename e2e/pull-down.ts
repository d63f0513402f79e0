import { expect, type Locator, type Page } from '@playwright/test';

/** Pulls a sheet down by its grip, which only narrow windows show. */
export async function pullDown(page: Page, sheet: Locator) {
  // Waits until the sheet has slid in, to take hold of it at its final place.
  await expect.poll(() => sheet.evaluate((element) => element.getAnimations().length)).toBe(0);
  const { y } = (await sheet.boundingBox())!;
  await page.mouse.move(195, y + 14);
  await page.mouse.down();
  await page.mouse.move(195, y + 214, { steps: 5 });
  await page.mouse.up();
}
