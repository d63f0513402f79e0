import { expect, test } from 'vitest';
import { ageGroupOf, fullYears, isValidDate, needsGuardian } from './age';

test.each([
  ['the day before the birthday', '2012-05-20', '2024-05-19', 11, 'kids', true],
  ['the birthday itself', '2012-05-20', '2024-05-20', 12, 'teens', true],
  ['the day before turning 14', '2010-05-20', '2024-05-19', 13, 'teens', true],
  ['the 14th birthday', '2010-05-20', '2024-05-20', 14, 'teens', false],
  ['the 18th birthday', '2006-01-01', '2024-01-01', 18, 'adults', false],
  ['born on 29 February, on 28 February', '2012-02-29', '2030-02-28', 17, 'teens', false],
  ['born on 29 February, on 1 March', '2012-02-29', '2030-03-01', 18, 'adults', false],
  ['a date that cannot be read', '20 May', '2024-05-20', Number.NaN, 'adults', false],
])('%s', (_, birthDate, day, years, group, guardian) => {
  expect(fullYears(birthDate, day)).toBe(years);
  expect(ageGroupOf(birthDate, day)).toBe(group);
  expect(needsGuardian(birthDate, day)).toBe(guardian);
});

test('a birth date must be in the calendar', () => {
  expect(isValidDate('2024-02-29')).toBe(true);
  for (const value of ['2023-02-29', '2024-02-31', '2024-2-9', '', null]) {
    expect(isValidDate(value)).toBe(false);
  }
});
