import { expect, test } from 'vitest';
import {
  type Exercise,
  makeBuild,
  makeChoice,
  makeGap,
  makeInput,
  makeMatch,
  makeMulti,
  makeOrder,
  makeSort,
  makeTrueFalse,
} from '../../app/content/dsl';
import { keyFaults } from './keys';

test('the right answer of every type passes', () => {
  const exercises = [
    makeChoice('', ['a', 'b'], 1, ''),
    makeChoice('', ['museum', 'museum.', 'museum, which', 'museum;'], 1, ''),
    makeMulti('', ['a', 'b', 'c'], [0, 2], ''),
    makeTrueFalse('', false, ''),
    makeInput('', ['50%', '50 %'], ''),
    makeOrder('', ['a', 'b']),
    makeMatch(
      '',
      [
        ['a', '1'],
        ['b', '2'],
      ],
      '',
    ),
    makeGap('', 'a ___', ['b', 'c'], 0, ''),
    // The phrase has one word twice.
    makeBuild('', ['that', 'I', 'think', 'I', 'know'], ['me'], ''),
    makeSort(
      '',
      ['x', 'y'],
      [
        ['a', 1],
        ['b', 0],
      ],
      '',
    ),
  ];
  expect(exercises.flatMap(keyFaults)).toEqual([]);
});

test.each<[string, Exercise, string]>([
  [
    'no such option',
    makeChoice('', ['a', 'b'], 2, ''),
    'option 3 should be right, but there are 2',
  ],
  ['equal options', makeChoice('', ['a', 'b', 'a.'], 0, ''), 'two options are the same: «a.»'],
  ['nothing is right', makeMulti('', ['a', 'b'], [], ''), 'no option is right'],
  ['no blank', makeGap('', 'a __', ['b', 'c'], 0, ''), '0 blanks in the sentence, should be 1'],
  [
    'two blanks',
    makeGap('', '___ a ___', ['b', 'c'], 0, ''),
    '2 blanks in the sentence, should be 1',
  ],
  [
    'an accepted answer without a letter',
    makeInput('', [' '], ''),
    'the right answer is refused: " "',
  ],
  ['equal items', makeOrder('', ['a', 'a']), 'two items are the same: «a»'],
  [
    'two ways to match',
    makeMatch(
      '',
      [
        ['a', '1'],
        ['b', '1'],
      ],
      '',
    ),
    'two right texts are the same: «1»',
  ],
  [
    'a distractor that fits',
    makeBuild('', ['I', 'am'], ['i'], ''),
    'the distractor «i» is also a tile of the answer',
  ],
  ['an empty category', makeSort('', ['x', 'y'], [['a', 0]], ''), 'no item belongs to «y»'],
])('%s', (_, exercise, fault) => {
  expect(keyFaults(exercise)).toEqual([fault]);
});
