import { expect, test } from 'vitest';
import {
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeMulti,
  makeUnit,
} from '../../app/content/dsl';
import { editionOf, editionWith } from './fixture';
import { filling, type Proof } from './proof';
import { checkProofs, numbersIn } from './proven';
import { formula, js, page, shell, sql } from './run-code';

test('a prompt gives the same figures in every language', () => {
  expect(numbersIn('Из 1 250 000 сум — 2,5 % за 12 месяцев', 'ru')).toEqual([1250000, 2.5, 12]);
  expect(numbersIn('2.5% of 1,250,000 UZS in 12 months', 'en')).toEqual([2.5, 1250000, 12]);
});

const tables = "CREATE TABLE sales (name, sum); INSERT INTO sales VALUES ('Lola', 2), ('Lola', 3)";
const fill = (text: string, options: string[]) => (answer: number) =>
  makeGap('', text, options, answer, '', true);

/** The option at index 0 is right. */
const kinds: [
  string,
  (answer: number) => ReturnType<typeof makeGap> | ReturnType<typeof makeChoice>,
  Proof,
][] = [
  [
    'JavaScript',
    (answer) =>
      makeChoice(
        '',
        ['2, 1', '1, 2'],
        answer,
        '',
        'setTimeout(() => console.log(1), 5);\nawait null;\nconsole.log(2);',
        'js',
      ),
    ({ snippet }) => js(snippet).replace('\n', ', '),
  ],
  [
    'a page',
    fill('main { display: ___; }', ['flex', 'block']),
    filling(
      (css) =>
        page(
          `<style>${css}</style><main><i>1</i><i>2</i></main>`,
          'console.log(getComputedStyle(document.querySelector("i")).display)',
        ),
      'block',
    ),
  ],
  [
    'SQL',
    fill('SELECT name, ___(sum) FROM sales GROUP BY name', ['SUM', 'COUNT', 'TOTAL_OF']),
    filling((query) => sql(tables, query), 'Lola|5'),
  ],
  [
    'Git',
    fill('git switch ___ menu', ['-c', '--detach']),
    filling(
      (command) => shell(`${command}\ngit push --quiet origin menu\ngit branch --show-current`),
      'menu',
    ),
  ],
  ['a formula', fill('=A1___2', ['^', '*']), filling((text) => formula('5 | 7', text), '25')],
];

test.each(kinds)('a swapped key of %s', async (_, exercise, proof) => {
  const findings = (answer: number) =>
    checkProofs([editionWith('en', [exercise(answer)])], { '0/0': proof });
  const { options } = exercise(0);
  expect(await findings(0)).toEqual([]);
  expect((await findings(1))[0]?.text).toBe(`the answer is «${options[0]}», not «${options[1]}»`);
});

test('a question with several right options', async () => {
  const exercise = makeMulti('', ['=1+1', '=2', '=1'], [1, 0], '');
  const proofs = { '0/0': filling((text) => formula('', text), '2') };
  expect(await checkProofs([editionWith('en', [exercise])], proofs)).toEqual([]);
});

test('code that fails', async () => {
  const exercise = makeInput('', ['3'], '', undefined, 'console.log(total)');
  const proofs: Record<string, Proof> = { '0/0': ({ snippet }) => js(snippet) };
  const [finding] = await checkProofs([editionWith('en', [exercise])], proofs);
  expect(finding?.text).toBe('the proof fails: ReferenceError: total is not defined');
});

test('the results that an example promises', async () => {
  const example = 'const a = 1; // a number\nconsole.log(a + 1); // 2\nconsole.log(a * 3); // 4';
  const course = { id: 'small', units: [makeUnit('', [makeLesson('', [], example, [], 'js')])] };
  const findings = await checkProofs([editionOf('en', course)], {
    0: ({ snippet }) => js(snippet),
  });
  expect(findings.map(({ text }) => text)).toEqual(['the example promises «4», but shows «3»']);
});
