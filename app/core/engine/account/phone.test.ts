import { expect, test } from 'vitest';
import { normalizePhone } from './phone';

test.each([
  ['a bare Uzbek number', '90 123-45-67', '+998901234567'],
  ['an Uzbek number with its country', '+998 (90) 123 45 67', '+998901234567'],
  ['two zeros for the plus', '00998901234567', '+998901234567'],
  ['another country', '+7 912 345 67 89', '+79123456789'],
  ['a full number without a plus', '998901234567', '+998901234567'],
  ['eleven digits without a plus, whatever they begin with', '99890123456', '+99890123456'],
  ['an Uzbek number that is too short', '+99890123456', null],
  ['the same with two zeros', '0099890123456', null],
  ['an Uzbek number that is too long', '+9989012345678', null],
  ['five digits', '12345', null],
  ['sixteen digits', '+1234567890123456', null],
  ['no digits', 'phone', null],
])('%s', (_, typed, phone) => {
  expect(normalizePhone(typed)).toBe(phone);
});
