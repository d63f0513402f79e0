import { expect, test } from 'vitest';
import { phoneInputMask } from '../format';
import { correctedInput } from './correct-text';

/** What a phone field shows after an edit has left this text; `|` is where the cursor stands. */
function shown(left: string, inputType?: string) {
  const field = {
    value: left.replace('|', ''),
    selectionEnd: left.indexOf('|'),
    setSelectionRange: (at: number) => {
      field.selectionEnd = at;
    },
  };
  const { onInput } = correctedInput(phoneInputMask, () => {});
  onInput({ currentTarget: field as unknown as HTMLInputElement, inputType });
  const { value, selectionEnd } = field;
  return `${value.slice(0, selectionEnd)}|${value.slice(selectionEnd)}`;
}

test.each([
  ['the first digit', '9|', '+998 9|'],
  ['a digit in the middle', '+998 90 15| 23', '+998 90 15|2 3'],
  ['a digit that begins a group', '+998 905| 123', '+998 90 5|12 3'],
  ['a digit in the middle of a whole number', '+998 90 1235| 45 67', '+998 90 123 5|4 56'],
  ['the country’s code, though that was deleted', '| 123 45 67', '+998 |12 345 67'],
  ['a letter', '+998 90 1x|23', '+998 90 1|23'],
])('the cursor stays behind %s', (_, left, corrected) => {
  expect(shown(left)).toBe(corrected);
});

test('both keys that delete get past the space between two groups', () => {
  expect(shown('+998 90|123', 'deleteContentBackward')).toBe('+998 90| 123');
  expect(shown('+998 90|123', 'deleteContentForward')).toBe('+998 90 |123');
});
