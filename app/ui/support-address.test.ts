import { expect, test } from 'vitest';
import { supportAddress } from './support-address';

test.each([
  ['orvix_help ', 'https://t.me/orvix_help'],
  ['@orvix_help', 'https://t.me/orvix_help'],
  ['t.me/orvix_help', 'https://t.me/orvix_help'],
  [' https://t.me/orvix_bot?start=help', 'https://t.me/orvix_bot?start=help'],
  ['+998 90 123 45 67', 'https://t.me/+998901234567'],
  [' ', undefined],
])('the support’s account %s leads to its chat', (account, address) => {
  expect(supportAddress(account)).toBe(address);
});
