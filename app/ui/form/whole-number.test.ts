import { expect, test } from 'vitest';
import { correctWholeNumber } from './whole-number';

/** `|` is where the cursor stands. */
const read = (typed: string) => {
  const field = {
    value: typed.replace('|', ''),
    selectionEnd: typed.indexOf('|'),
    setSelectionRange: (at: number) => {
      field.selectionEnd = at;
    },
  };
  const number = correctWholeNumber(field as unknown as HTMLInputElement);
  const { value, selectionEnd } = field;
  return [number, `${value.slice(0, selectionEnd)}|${value.slice(selectionEnd)}`];
};

test.each([
  ['thousands with a blank', '25 000|', 25_000, '25000|'],
  ['thousands with a point', '25.000|', 25_000, '25000|'],
  ['a pasted price with its decimals', '25.000,00 сум|', 25_000, '25000|'],
  ['a comma typed in the middle', '25,|00', 2500, '25|00'],
  ['a letter typed in the middle', '1x|500', 1500, '1|500'],
  ['the first digit gone, to be another one', '|00000', 0, '|00000'],
  ['a number typed behind the 0 of an empty field', '03|', 3, '3|'],
])('%s', (_, typed, number, left) => {
  expect(read(typed)).toEqual([number, left]);
});
