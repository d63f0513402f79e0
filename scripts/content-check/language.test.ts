import { expect, test } from 'vitest';
import type { ContentLocale } from '../../app/content/dsl';
import { languageFaults } from './language';

const paragraph = { name: 'theory paragraph 1', kind: 'prose', lang: 'text' } as const;
const codeParagraph = { ...paragraph, lang: 'python' } as const;
const explanation = { ...paragraph, name: 'explanation' } as const;

test.each<[string, ContentLocale, string]>([
  ['o‘ and g‘ with their own sign, other apostrophes', 'uz', 'To‘g‘ri, ma’no shu: «o‘qi».'],
  ['a name that ends in o keeps its ending apart', 'uz', 'Django’da ishlaydi.'],
  ['an abbreviation that ends in O does so too', 'uz', 'SEO’da ham, CEO’ga ham kerak.'],
  ['the English o’clock in an Uzbek text', 'uz', 'Soat to‘qqiz — nine o’clock.'],
  ['an English word in a Russian text', 'ru', 'Краткая форма — **didn’t**.'],
  ['an Uzbek name in an English text', 'en', 'She lives in Farg‘ona, doesn’t she?'],
  ['a name alone as a title', 'ru', 'JSON'],
  ['the texts of a formula', 'en', 'See =IF(A1>2,"yes","no") or `"no"`.'],
  ['a function’s Russian name', 'en', 'SUM is СУММ there.'],
])('right: %s', (_, locale, text) => {
  expect(languageFaults({ ...paragraph, text }, locale)).toEqual([]);
});

test.each<[string, ContentLocale, string, string]>([
  ['a straight apostrophe', 'uz', "To'g‘ri", "the apostrophe of «To'g» should be ‘"],
  ['the other sign in o‘', 'uz', 'so’z', 'the apostrophe of «so’z» should be ‘'],
  ['the sign of o‘ elsewhere', 'uz', 'ma‘no', 'the apostrophe of «ma‘no» should be ’'],
  [
    'a straight apostrophe in English',
    'en',
    "It doesn't",
    "the apostrophe of «doesn't» should be ’",
  ],
  ['Cyrillic in Uzbek', 'uz', 'Bu — список', 'Cyrillic letters, «список»'],
  [
    'a Latin letter in a Russian word',
    'ru',
    'Это cписок',
    'Cyrillic and Latin letters in one word, «cписок»',
  ],
  ['an untranslated text', 'ru', 'This is a list', 'no Russian in «This is a list»'],
  [
    'English quotation marks in Russian',
    'ru',
    'Это “список”',
    'the quotation mark “ should be « and »',
  ],
  ['straight quotation marks', 'en', 'A "list"', 'the quotation mark " should be “ and ”'],
  ['an open code span', 'en', 'Use `len', 'a backtick without its partner'],
])('wrong: %s', (_, locale, text, fault) => {
  expect(languageFaults({ ...paragraph, text }, locale)[0]).toBe(fault);
});

test('the quotation marks and the operators of code are no faults of the sentence', () => {
  const text = 'Напиши f"Привет" или f\'Лола\', а **kwargs собирает остальное.';
  expect(languageFaults({ ...codeParagraph, text }, 'ru')).toEqual([]);
});

test('markup has no effect outside prompts and paragraphs', () => {
  const text = 'Помогает `len`.';
  expect(languageFaults({ ...explanation, text }, 'ru')).toEqual([
    'shows ` or ** as they are, without effect',
  ]);
});
