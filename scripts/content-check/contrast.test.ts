import { expect, test } from 'vitest';
import { contrast, contrastFaults } from './contrast';

test('the scale runs from equal colours to black and white', () => {
  expect(contrast('#FFFFFF', '#ffffff')).toBe(1);
  expect(contrast('#000000', '#FFFFFF')).toBeCloseTo(21);
});

test.each([
  ['У #F4B942 на #FFFFFF всего 1,8:1, а нужно 4,5:1.', []],
  ['#F4B942 on #FFFFFF gives 4.5:1.', ['the contrast of #F4B942 and #FFFFFF is 1.8:1, not 4.5:1']],
  ['The text is #F2F3FB. Normal text needs 4.5:1.', []],
])('a stated contrast is computed: %s', (text, faults) => {
  expect(contrastFaults(text)).toEqual(faults);
});
