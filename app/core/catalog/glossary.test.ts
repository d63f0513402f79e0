import { expect, test } from 'vitest';
import type { GlossaryTerm } from '../../content/dsl';
import { findTerm } from './glossary';

const term = (id: string, ...match: string[]): GlossaryTerm => ({
  id,
  course: 'web',
  term: id,
  match,
  def: '',
});

const terms = [
  term('dom', 'DOM'),
  term('join', 'JOIN'),
  term('selector', 'селектор'),
  term('abtest', 'A/B'),
  term('regex', '.'),
  term('groupby', 'GROUP BY'),
];

test.each([
  ['a Latin stem in any case', 'Дерево dom строит браузер', 'dom', 'dom'],
  ['a Latin stem with a Russian ending', 'Без DOMа никуда', 'dom', 'DOMа'],
  ['a Russian stem with its ending', 'Напиши селекторами стиль', 'selector', 'селекторами'],
  ['a stem after a hyphen', 'HTML-селектор', 'selector', 'селектор'],
  ['a stem with a slash', 'Запусти A/B-тест', 'abtest', 'A/B'],
  ['a stem of two words', 'После group by', 'groupby', 'group by'],
  ['the earliest word, not the first term', 'Селектор ищет в DOM', 'selector', 'Селектор'],
])('finds %s', (_, text, id, word) => {
  const found = findTerm(text, terms);
  expect(found?.term.id).toBe(id);
  expect(text.slice(found?.start, found?.end)).toBe(word);
});

test.each([
  ['another Latin word that begins so', 'domain, domen, joined'],
  ['a stem inside a word', 'random, мультиселектор'],
  ['signs of the stem as a pattern', 'AxB'],
])('passes over %s', (_, text) => {
  expect(findTerm(text, terms)).toBeUndefined();
});

test('a used term gives way to the next one', () => {
  const text = 'DOM и селектор';
  expect(findTerm(text, terms, new Set(['dom']))?.term.id).toBe('selector');
});

test('of two terms at the same place the earlier in the list wins', () => {
  expect(findTerm('Цикл', [term('a', 'цикл'), term('b', 'ци')])?.term.id).toBe('a');
  expect(findTerm('Цикл', [term('b', 'ци'), term('a', 'цикл')])?.term.id).toBe('b');
});
