import { readFileSync } from 'node:fs';
import { contrast } from '../contrast';
import { filling, type Proof, type Proofs } from '../proof';
import { page } from '../run-code';

/** The app's own theme, which the course quotes. */
const theme = readFileSync(new URL('../../../app/ui/tokens.css', import.meta.url), 'utf8');

function themeValue(name: string): string {
  const value = new RegExp(`--${name}: ([^;]+);`).exec(theme)?.[1];
  if (!value) throw new Error(`the theme has no --${name}`);
  return value;
}

/** The font size and the line height of a type style, in pixels. */
function typeSizes(name: string): number[] {
  return [...themeValue(`type-${name}`).matchAll(/([\d.]+)rem/g)].map(
    ([, rem]) => 16 * Number(rem),
  );
}

function same(shown: unknown, real: unknown): string {
  if (String(shown) !== String(real)) throw new Error(`it says ${shown}, but has ${real}`);
  return '';
}

const colours = (text: string) => text.match(/#[\da-f]{6}/gi) ?? [];

/** The colours in the example are those of the theme, in this order. */
const quotes =
  (...names: string[]): Proof =>
  ({ snippet }) =>
    same(colours(snippet).join().toLowerCase(), names.map(themeValue).join());

const numbers = (text: string) =>
  (text.match(/\d+(?:[.,]\d+)?/g) ?? []).map((number) => Number(number.replace(',', '.')));

/** Evaluates JavaScript on a page with this CSS and HTML, once for each width. */
async function atWidths(css: string, html: string, code: string, widths: number[]) {
  const body = `<style>${css}</style>${html}`;
  return Promise.all(widths.map((width) => page(body, `console.log(${code})`, { width })));
}

export const proofs: Proofs = {
  '1': ({ snippet }) =>
    same(
      numbers(snippet),
      ['task', 'answer', 'label'].map((name) => typeSizes(name)[0]),
    ),
  '2': ({ snippet }) => {
    const [letters = 0, line = 0] = typeSizes('text');
    same(numbers(snippet).slice(0, 2), [letters, line / letters]);
    return `${line} px`;
  },
  '2/4': ({ figures: [letters = 0] }) => `${letters * 1.5} px`,
  '6/0': ({ figures: [step = 0, gap = 0] }) => `${gap + step} px`,
  '6/2': ({ figures: [own = 0], parts }) =>
    parts.filter((part) => (numbers(part)[0] ?? 0) > own).join('\n'),
  '6/4': ({ figures: [screen = 0, side = 0, cards = 0, gap = 0] }) =>
    String((screen - 2 * side - (cards - 1) * gap) / cards),
  '7': quotes('gold'),
  '10': quotes('bg', 'text-1', 'gold', 'turq', 'anor'),
  '10/0': () => String(contrast('#FFFFFF', '#FFFFFF')),
  '10/1': ({ prompt }) => {
    const [text = '', background = ''] = colours(prompt);
    same(text.toLowerCase(), themeValue('gold'));
    return contrast(text, background) >= 4.5;
  },
  '10/3': ({ parts }) => {
    const onWhite = parts.map((part) => {
      const [colour = ''] = colours(part);
      const ratio = contrast(colour, '#FFFFFF');
      same(numbers(part.replace(colour, ''))[0], ratio.toFixed(1));
      return { part, ratio };
    });
    const fitting = onWhite.filter(({ ratio }) => ratio >= 3).sort((a, b) => a.ratio - b.ratio);
    return fitting[0]?.part ?? '';
  },
  '11': ({ snippet }) => {
    for (const [, name = '', value = ''] of snippet.matchAll(/--([\w-]+): ([^;]+);/g)) {
      same(value, themeValue(name).split(', ')[0]);
    }
    return '';
  },
  '11/3': async ({ parts }) => {
    const pairs = parts.flatMap((name) => parts.map((value) => [name, value]));
    const read = `getComputedStyle(document.documentElement).getPropertyValue('--gold')`;
    const shown = await Promise.all(
      pairs.map(([name, value]) =>
        page(`<style>:root { ${name} ${value} }</style>`, `console.log(${read})`),
      ),
    );
    return pairs
      .filter((_, i) => shown[i]?.trim() === themeValue('gold'))
      .flat()
      .join('\n');
  },
  '12/0': ({ prompt, parts }) => {
    const digits = prompt.replace(/^.*\+998|\D/g, '').length;
    return parts.filter((part) => numbers(part).includes(digits)).join('\n');
  },
  '13': async ({ snippet }) => {
    const toast = '<p class="toast">Hi</p>';
    const read = `getComputedStyle(document.querySelector('p')).transitionProperty`;
    const reduced = snippet.replace(/\(\s+prefers-reduced-motion: reduce\s+\)/, 'all');
    const [usual] = await atWidths(snippet, toast, read, [390]);
    const [less] = await atWidths(reduced, toast, read, [390]);
    return same([usual, less], ['transform, opacity', 'none']);
  },
  '13/5': filling(
    (easing) =>
      page(
        '<p>Hi</p>',
        `const moving = document.querySelector('p').animate([], { duration: 100, easing: '${easing}' });
const at = (time) => { moving.currentTime = time; return moving.effect.getComputedTiming().progress; };
console.log(at(10) < 0.05 && at(50) > 0);`,
      ),
    'true',
  ),
  '13/6': filling((line) => {
    const query = line.replace(/@media | \{/g, '').replace(/\s+/g, ' ');
    // The browser here has no preference for less motion, so the right query is false and its
    // opposite true. With a value that browsers don't know, both are false.
    return page(
      '',
      `console.log(['', 'not all and '].map((no) => matchMedia(no + '${query}').matches).join())`,
    );
  }, 'false,true'),
  '14': async ({ snippet }) => {
    const cards = '<div class="cards"><p>1</p><p>2</p><p>3</p></div>';
    const read = `getComputedStyle(document.querySelector('.cards')).gridTemplateColumns.split(' ').length`;
    return same(await atWidths(snippet, cards, read, [390, 600, 768, 900]), [1, 2, 2, 3]);
  },
  '14/2': ({ figures: [few, two = 0, more, three = 0, most, width = 0] }) =>
    String(width >= three ? most : width >= two ? more : few),
  '14/6': filling(async (line) => {
    const css = `${line} p { color: red } }`;
    const read = `getComputedStyle(document.querySelector('p')).color === 'rgb(255, 0, 0)'`;
    return (await atWidths(css, '<p>Hi</p>', read, [899, 900, 1280])).join();
  }, 'false,true,true'),
  '15/1': ({ figures }) => String((100 * (figures.at(-1) ?? 0)) / (figures[0] ?? 0)),
  '15/3': ({ figures: [all = 0, group = 1] }) => String(all / group - 1),
};
