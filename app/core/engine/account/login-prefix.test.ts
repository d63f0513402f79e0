import { expect, test } from 'vitest';
import { cleanLoginPrefix, defaultLoginPrefix, transliterateLogin } from './login-prefix';

test.each([
  ['7-А класс', '7.a.klass'],
  ['Школа №5', 'shkola.5'],
  ['Ўзбек тили', 'ozbek.tili'],
  ['Объект', 'obekt'],
  ['Ёлка', 'yolka'],
  ['Qo‘shiq', 'qo.shiq'],
  // Cut to 20 characters
  ['Программирование Python', 'programmirovanie.pyt'],
  ['Информатика и физика 7', 'informatika.i.fizika'],
  ['!!!', ''],
])('%s becomes "%s"', (text, login) => {
  expect(transliterateLogin(text)).toBe(login);
});

test.each([
  ['Школа №5', '7-А', 'shkola.7.a'],
  ['Программирование', '7-А', 'programmirov.7.a'],
  ['', '7-А', 'orvix.7.a'],
  ['№ 5', '7-А', 'orvix.7.a'],
])('school "%s" with class "%s" proposes %s', (school, className, prefix) => {
  expect(defaultLoginPrefix(school, className)).toBe(prefix);
});

test.each([
  ['shkola.7.a', 'shkola.7.a'],
  ['.Shkola..7-.a_б.', 'shkola.7-a'],
  [`${'a'.repeat(33)}.b`, 'a'.repeat(33)],
  ['.-.', 'orvix'],
  ['2026.7', 'orvix'],
])('logins with the prefix "%s" begin with %s', (typed, prefix) => {
  expect(cleanLoginPrefix(typed)).toBe(prefix);
});
