import { expect, test } from '@playwright/test';
import { newAccount, signIn } from './people';
import { byTouch, exercisesOf, playToEnd, wayOn } from './play';

test.use({
  serviceWorkers: 'block',
  hasTouch: true,
  viewport: { width: 320, height: 568 },
  contextOptions: { reducedMotion: 'reduce' },
});

/** Words in the answers that are broken over two lines. */
function tornWords(buttons: (HTMLElement | SVGElement)[]) {
  const torn: string[] = [];
  const range = document.createRange();
  for (const button of buttons) {
    const texts = document.createTreeWalker(button, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const node = texts.currentNode as Text;
      for (const { 0: word, index } of node.data.matchAll(/\p{L}+/gu)) {
        range.setStart(node, index);
        range.setEnd(node, index + word.length);
        if (new Set([...range.getClientRects()].map(({ top }) => top)).size > 1) torn.push(word);
      }
    }
  }
  return torn;
}

/** Whether the verdict covers the chosen option, and also the gap that shows it, by half or more. */
function isCovered(main: HTMLElement | SVGElement) {
  const { top } = main.querySelector('footer')!.getBoundingClientRect();
  const picked = [
    ...main.querySelectorAll('[aria-checked="true"], button[aria-label][data-state]'),
  ];
  const centers = picked.map((element) => {
    const box = element.getBoundingClientRect();
    return box.top + box.height / 2;
  });
  return centers.length > 0 && centers.every((center) => center > top);
}

test('answers with long words stay whole and in sight, and large text leaves the score of a test in sight', async ({
  page,
  request,
}) => {
  test.slow();
  const { phone } = await newAccount(request);
  await signIn(page, phone);
  await page.goto('/#/lesson/uzbek-b1/4');
  await expect(page.getByText('Теория')).toBeVisible();
  await wayOn(page).tap();
  const answers = page.getByRole('main').locator('button');
  await playToEnd(page, await exercisesOf('uzbek-b1'), {
    press: byTouch,
    look: async () => {
      expect(await answers.evaluateAll(tornWords)).toEqual([]);
      await expect.poll(() => page.getByRole('main').evaluate(isCovered)).toBe(false);
    },
  });

  await page.goto('/#/test/python/1');
  await page.getByRole('button', { name: 'Продолжить' }).tap();
  await page.evaluate(() => document.documentElement.style.setProperty('--text-scale', '1.25'));
  await playToEnd(page, await exercisesOf('python'), {
    press: byTouch,
    look: () => expect(page.getByText(/^\d+\/10$/)).toBeInViewport({ ratio: 1 }),
  });
});
