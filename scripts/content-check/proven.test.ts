import { expect, test } from 'vitest';
import { numbersIn } from './proven';

test('a prompt gives the same figures in every language', () => {
  expect(numbersIn('Из 1 250 000 сум — 2,5 % за 12 месяцев', 'ru')).toEqual([1250000, 2.5, 12]);
  expect(numbersIn('2.5% of 1,250,000 UZS in 12 months', 'en')).toEqual([2.5, 1250000, 12]);
});
