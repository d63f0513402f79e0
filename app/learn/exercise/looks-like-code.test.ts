import { expect, test } from 'vitest';
import { looksLikeCode } from './looks-like-code';

test.each([
  [true, ['4000 * 3', '12000', '40003', 'price * count']],
  [true, ['IndexError', 'int("длинный кот")', '[1, 2][7]']],
  [true, ['print(Привет)', 'print "Привет"', 'print("Привет)']],
  [false, ['int — целое число', 'float']],
  [false, ['A list', 'A string', 'A number']],
  [false, ['It prints 5', 'It prints nothing']],
  [false, ['3 events, 1 user', '55 to 65%']],
  [false, ['To‘g‘ri', '5']],
])('%s: %j', (isCode, texts) => {
  expect(looksLikeCode(texts)).toBe(isCode);
});
