import { expect, test } from 'vitest';
import { makeInput } from '../../content/dsl';
import { fitsLetterTiles, letterTiles } from './letter-tiles';

const asks = (answer: string) => makeInput('?', [answer, 'another'], '');

test.each([
  ['7', /^\d$/, 3],
  ['a', /^[b-z]$/, 3],
  ['for', /^[a-z]$/, 2],
  // Wrong tiles are capitals here, so O and M are among the possible ones.
  ['Tom', /^[A-SU-Z]$/, 2],
  ['Ёж', /^[А-Я]$/, 3],
  ['кот', /^[абвгдежзийлмнпрсуфхцчшэюя]$/, 2],
  // Mixed scripts and signs get no wrong tiles: any added letter would stand out.
  ['aя', /./, 0],
  ['a-b', /./, 0],
])('%s is put together from its letters and some others', (answer, other, count) => {
  expect(fitsLetterTiles(asks(answer))).toBe(true);
  const tiles = letterTiles(asks(answer));
  const letters = [...answer];
  expect(tiles.slice(0, letters.length)).toEqual(letters);
  const others = tiles.slice(letters.length);
  expect(others).toHaveLength(count);
  expect(new Set(others).size).toBe(count);
  for (const tile of others) {
    expect(tile).toMatch(other);
    expect(letters).not.toContain(tile);
  }
});

test('letters are whole characters, also those of two units', () => {
  expect(fitsLetterTiles(asks('😀😀😀😀😀😀😀😀😀'))).toBe(true);
  expect(letterTiles(asks('😀b'))).toEqual(['😀', 'b']);
});

test.each(['%', 'two words', 'programmer', ''])('"%s" is typed', (answer) => {
  expect(fitsLetterTiles(asks(answer))).toBe(false);
});
