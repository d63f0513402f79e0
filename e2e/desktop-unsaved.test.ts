import { expect } from '@playwright/test';
import { desktopName, test } from './desktop-window';

test('a window with unsaved work asks before it closes', async ({ desktop }) => {
  test.skip(desktopName === 'Electron', 'Its question is a window that no test can reach.');
  const page = await desktop.open();
  await page.getByRole('button', { name: 'RU' }).click();
  await page.evaluate(() => addEventListener('beforeunload', (event) => event.preventDefault()));
  // Leaves the answer to the program. Without a listener, Playwright closes the dialog itself.
  page.on('dialog', () => {});
  const closed = page.waitForEvent('close');
  await page.close({ runBeforeUnload: true });
  await closed;
  expect(desktop.questions()).toEqual([
    expect.stringMatching(/Закрыть окно\?|Oyna yopilsinmi\?|Close the window\?/),
  ]);
});
