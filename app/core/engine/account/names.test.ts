import { expect, test } from 'vitest';
import { cleanName, publicName } from './names';

test.each([
  ['Ли', 'Ли'],
  ['  Каримова\t\r\nНодира  ', 'Каримова Нодира'],
  ['Gʻofur O‘g‘li-2', 'Gʻofur O‘g‘li-2'],
  // A byte-order mark, a change of the reading direction and a zero byte.
  ['А\uFEFFн\u202Eн\0а', 'Анна'],
  ['Я', undefined],
  ['А\u200B', undefined],
  ['\u3164\u3164', undefined],
  ['12 34', undefined],
  ['Приз: https:/\u200B/bad.example', undefined],
])('"%s" is the name "%s"', (typed, name) => expect(cleanName(typed)).toBe(name));

test.each([
  ['Anna Karimova', 'Anna K.'],
  ['Каримова Анна Рустамовна', 'Анна К.'],
  ['Madina', 'Madina'],
  ['Каримова Мадина', 'Мадина К.'],
  ['Марина Ким', 'Марина К.'],
  ['Lina Kim', 'Lina K.'],
  ['Ким Анна', 'Анна К.'],
  ['Каримова Ли', 'Ли К.'],
  ['Lyubov Kim', 'Lyubov K.'],
  ['Сева Пак', 'Сева П.'],
  ['Karimov Jaloliddin', 'Jaloliddin K.'],
  ['Каримов Эркин', 'Эркин К.'],
  ['Karimov Muhammadamin', 'Muhammadamin K.'],
  ['Каримова Ева', 'Ева К.'],
  ['Анна Фомина', 'Анна Ф.'],
  ['Шевченко Анна', 'Анна Ш.'],
  ['Саркисян Анна', 'Анна С.'],
  ['Мельник Анна', 'М. А.'],
  ['Ученик 2', 'Ученик 2.'],
])('strangers see "%s" as "%s"', (name, shown) => expect(publicName(name)).toBe(shown));
