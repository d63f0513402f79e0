import { expect, test } from 'vitest';
import {
  type Exercise,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeLesson,
  makeMatch,
  makeUnit,
} from '../../app/content/dsl';
import { checkPython } from './code-python';
import { editionOf, editionWith } from './fixture';

const python = (prompt: string, options: string[], code: string) =>
  makeChoice(prompt, options, 0, '', code, 'python');

const rightExercises: [string, Exercise][] = [
  ['several lines in one option', python('', ['First 1, then 2', '2'], 'print(1)\nprint(2)')],
  ['an error', python('', ['TypeError', 'ValueError'], 'print("1" + 1)')],
  ['the value of a name', python('What is in `x` now?', ['4', '7'], 'x, y = 4, 7')],
  ['a line in the prompt', makeChoice('And in `x` after `x, y = (4, 7)`?', ['4', '7'], 0, '')],
  ['a call in the prompt', makeInput('What does print(len("Orvix")) show?', ['5'], '')],
  ['a line of a block', makeGap('', '___ ValueError:', ['except', 'catch'], 0, '', true)],
  ['a line above a function', makeGap('', '___loud', ['@', '#'], 0, '', true)],
  ['tiles', makeBuild('', ['from', 'math', 'import', 'sqrt'], ['use'], '', { code: true })],
  [
    'types',
    makeMatch(
      '',
      [
        ['7', 'int — a whole number'],
        ['"7"', 'str — a text'],
      ],
      '',
    ),
  ],
];

const wrongExercises: [Exercise, string][] = [
  [python('', ['3', '2'], 'print(1 + 1)'), 'the snippet prints «2», but the right option is «3»'],
  [python('', ['1, 2', '1 2'], 'print(1, 2)'), 'the snippet prints «1 2», which «1 2» says too'],
  [
    python('', ['Nothing', '1'], 'while True:\n    pass'),
    'the snippet ends with OutOfTime: still running after 1 s, but the right option is «Nothing»',
  ],
  [makeChoice('What is `2 ** 3`?', ['6', '8'], 0, ''), '2 ** 3 is «8», not «6»'],
  [
    makeInput('', ['6'], '', undefined, 'print(2 * 4)'),
    'the snippet gives «8», which is not accepted',
  ],
  [
    makeGap('', 'for n ___ range(3):', ['of', 'in'], 0, '', true),
    '«for n of range(3):» is no Python: invalid syntax',
  ],
  [
    makeMatch(
      '',
      [
        ['7', 'str'],
        ['"7"', 'int'],
      ],
      '',
    ),
    '7 is «int», but is paired with «str»',
  ],
];

test('right answers about code', async () => {
  const edition = editionWith(
    'en',
    rightExercises.map(([, exercise]) => exercise),
  );
  const findings = await checkPython([edition]);
  expect(findings.map(({ exercise, text }) => [rightExercises[exercise!]?.[0], text])).toEqual([]);
});

test('wrong answers about code', async () => {
  const findings = await checkPython([
    editionWith(
      'en',
      wrongExercises.map(([exercise]) => exercise),
    ),
  ]);
  wrongExercises.forEach(([, fault], i) => {
    expect(findings.find(({ exercise }) => exercise === i)?.text).toBe(fault);
  });
});

async function exampleFaults(example: string): Promise<string[]> {
  const lesson = makeLesson('', [], example, [], 'python');
  const course = { id: 'small', units: [makeUnit('', [lesson])] };
  return (await checkPython([editionOf('en', course)])).map(({ text }) => text);
}

test.each([
  ['a result', 'print(1 + 1)  # 2', []],
  ['a value', 'a = [2, 1]\na.sort()  # [1, 2]', []],
  ['an explanation', 'age = int(input("Age? "))  # a whole number', []],
  ['a result by chance', 'import random\nprint(random.random())  # 0 to 1', []],
  ['a wrong result', 'print(1 + 1)  # 3', ['the example promises «3», but it is «2»']],
  ['a wrong value', 'a = 1 + 1  # 3', ['the example promises «3», but it is «2»']],
  ['an error', 'print(a)', ["the example ends with NameError: name 'a' is not defined"]],
])('the comments of an example: %s', async (_, example, faults) => {
  expect(await exampleFaults(example)).toEqual(faults);
});

test('a result that holds only today', async () => {
  const now = new Date();
  const day = Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) / 86_400_000 + 719_163;
  const example = `from datetime import date\nprint(date.today().toordinal())  # ${day}`;
  expect(await exampleFaults(example)).toEqual([
    `the example promises «${day}», but it is «${day + 40}» (on another run)`,
  ]);
});
