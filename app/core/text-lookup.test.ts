import { afterEach, beforeAll, expect, test } from 'vitest';
import type { TextKey } from '../i18n/dictionary';
import { pluralIndex } from './engine/plural-index';
import { loadTextGroups, localized, pluralForm, setStarMode, translate } from './text-lookup';

beforeAll(() => loadTextGroups('ru', 'start', 'learner'));
afterEach(() => setStarMode(false));

test.each([
  ['ru', [1, 21, -1, 101], 0],
  ['ru', [2, 22, 104], 1],
  ['ru', [0, 5, 11, 12, 112, 1.5], 2],
  ['en', [1, -1], 0],
  ['en', [0, 2, 1.5], 1],
  ['uz', [0, 1, 5], 0],
] as const)('%s counts %j with form %i', (locale, numbers, form) => {
  expect(numbers.map((n) => pluralIndex(locale, n))).toEqual(numbers.map(() => form));
});

test('a text that is missing comes in Russian, one that nobody has as its key', () => {
  expect(translate('uz', 'auth.signIn')).toBe(translate('ru', 'auth.signIn'));
  for (const key of ['auth', 'auth.constructor', 'no.such.text'] as string[] as TextKey[]) {
    expect(translate('ru', key)).toBe(key);
  }
  expect(localized('uz', { ru: 'Курс', uz: '' })).toBe('Курс');
  expect(localized('uz', undefined)).toBe('');
});

test('a counted word takes the form of its number', () => {
  expect([1, 3, 11].map((n) => pluralForm('ru', 'day', n))).toEqual(['день', 'дня', 'дней']);
});

test('placeholders without a value stay as they are', () => {
  const text = translate('ru', 'learn.courseProgress', { done: 3 });
  expect(text).toContain('3');
  expect(text).toContain('{total}');
});

test('children read a star where others read XP', () => {
  setStarMode(true);
  const read = (ru: string) => localized('ru', { ru });
  expect([read('+20 XP'), read('XP!'), read('XPERT, xp')]).toEqual(['+20 ★', ' ★!', 'XPERT, xp']);
});
