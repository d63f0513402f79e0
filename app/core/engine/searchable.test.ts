import { expect, test } from 'vitest';
import { isFound } from './searchable';

test.each([
  ['Каримова', 'Karimova'],
  ['Ёқубов', 'Yoqubov', 'Якубов'],
  ['Yo‘ldoshev', 'Йўлдошев', 'Йулдошев', 'Юлдашев', 'Yuldashev'],
  ['Қодиров Ильяс', 'Кадыров Илёс', 'Qodirov Ilyos', 'Kadirov Ilyas'],
  ['Шахноза', 'Shahnoza', 'Shaxnoza'],
  ['Ахмедов', 'Akhmedov', 'Axmedov'],
  ['Жасур', 'Jasur', 'Джасур', 'Djasur'],
  ['Мадиёр Валиев', 'Madiyor Valiyev'],
  ['Юлия Щербакова', 'Yulia Shcherbakova', 'Yuliya Sherbakova'],
  ['Oʻktam Gʻaniyev', "O'ktam Ganiev", 'Ўктам Ғаниев', 'Уктам Ганиев'],
  ['Жўраева', "Jo'rayeva", 'Джураева', 'Juraeva'],
  ['İbrahim Aygúl', 'Ibrahim Aygul'],
  ['7-А', '7a', '7 А'],
])('%s is found however it is written', (...names) => {
  for (const typed of names) {
    for (const name of names) expect(isFound(` ${typed.toUpperCase()} `, name)).toBe(true);
  }
});

test('a part of a name is enough', () => {
  expect(isFound('Азиз', 'Karimov Abdulaziz')).toBe(true);
});

test('nobody is found by a sign, nor by somebody else’s name', () => {
  expect(isFound('-', 'Karimova')).toBe(false);
  expect(isFound('Karim', 'Kamil')).toBe(false);
  expect(isFound('Kim', 'Хакимова Алина')).toBe(false);
});
