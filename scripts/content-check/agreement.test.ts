import { expect, test } from 'vitest';
import { type Exercise, makeChoice, makeGap, makeInput } from '../../app/content/dsl';
import { checkAgreement } from './agreement';
import { editionWith } from './fixture';

function differences(ru: Exercise, en: Exercise): string[] {
  return checkAgreement(editionWith('en', [en]), editionWith('ru', [ru])).map(({ text }) => text);
}

test('translated texts may differ in everything but figures and code', () => {
  const ru = makeChoice(
    'Сколько будет 1 000 раз по 2,5?',
    ['len("слово")', 'Пять'],
    0,
    'Два раза.',
    'name = "Лола"  # имя\nprint(f"Привет, {name}!")',
    'python',
  );
  const en = makeChoice(
    'What is 1,000 times 2.5?',
    ['len("word")', 'Five'],
    0,
    '2 times.',
    'name = "Lola"  # a name\nprint(f"Hello, {name}!")',
    'python',
  );
  expect(differences(ru, en)).toEqual([]);
});

test('differences that change an exercise', () => {
  const gap = (option: string) => makeGap('', 'for n ___ range(3):', ['in', option], 0, '', true);
  expect(differences(gap('of'), gap('on'))).toEqual(['option 2: code «on», ru has «of»']);
  expect(differences(makeInput('', ['5'], ''), makeInput('', ['6'], ''))).toEqual([
    'accepted answer 1: figures «6», ru has «5»',
  ]);
  expect(differences(makeInput('`a + b`', ['5'], ''), makeInput('`a - b`', ['5'], ''))).toEqual([
    'prompt: code «a - b», ru has «a + b»',
  ]);
  expect(differences(makeInput('', ['5'], ''), makeInput('', ['5', '6.0'], '', '…'))).toEqual([
    'placeholder yes, ru has none',
  ]);
  expect(differences(gap('of'), makeInput('', ['in'], ''))).toContain('type input, ru has gap');
});
