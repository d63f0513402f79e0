import { expect, test } from 'vitest';
import { csvCell, toCsv } from './csv';

test.each([
  ['quotes are doubled, semicolons and line breaks stay', 'a "b"; c\nd', '"a ""b""; c\nd"'],
  ['a missing value is empty', null, '""'],
  ['zero is written', 0, '"0"'],
  ['a negative number stays a number', -1.5, '"-1.5"'],
  ['a formula becomes text', '=1+1', `"'=1+1"`],
  ['so does a function', '@SUM(1)', `"'@SUM(1)"`],
  ['and what follows a sign', '+998;HYPERLINK(1)', `"'+998;HYPERLINK(1)"`],
  ['a tab hides no formula', '\t=1', `"'\t=1"`],
  ['a phone number stays', '+998 (90) 123-45-67', '"+998 (90) 123-45-67"'],
])('%s', (_, value, cell) => {
  expect(csvCell(value)).toBe(cell);
});

test('a file begins with the byte-order mark and ends with its last cell', () => {
  const rows = [
    ['Имя', 'XP'],
    ['Анна', 5],
  ];
  expect(toCsv(rows)).toBe('\uFEFF"Имя";"XP"\r\n"Анна";"5"');
});
