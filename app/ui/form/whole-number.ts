import { correctText } from './correct-text';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/**
 * Reads a whole number of any size from a text field, and removes all but its digits. The browser's
 * own number fields won't do: they make 2500 of a typed "25.000", and the mouse wheel changes them.
 */
export function correctWholeNumber(field: HTMLInputElement): number {
  const { value, selectionEnd } = field;
  const cursor = selectionEnd ?? value.length;
  // Cuts off decimals. Only a pasted text can have them: a typed point or comma is removed at once.
  const typed = value.slice(0, cursor).replace(/[.,]\d{1,2}\D*$/, '');
  const before = digitsOf(typed).replace(/^0+(?=\d)/, '');
  const digits = before + digitsOf(value.slice(cursor));
  return Number(correctText(field, digits, before.length));
}
