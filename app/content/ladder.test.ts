import { expect, test } from 'vitest';
import {
  buildLadderCourse,
  buildLevel,
  type LadderLesson,
  type LadderLevel,
  ladderTracks,
} from './ladder';

const words = ['one', 'two', 'three', 'four', 'five', 'six', 'seven'];

/** A lesson of the English track: every text is `ru | uz`. */
function lesson(change: Partial<LadderLesson> = {}): LadderLesson {
  return {
    t: 'Урок | Dars',
    th: ['Раз | Bir', 'Два | Ikki'],
    w: words.map((word) => `  ${word} | ${word}-ru | ${word}-uz`).join('\n\n'),
    b: ['Раз два | Bir ikki', 'One two', 'three', 'Совет | Maslahat'],
    g: [['___ two', ['one', 'two'], 'Да | Ha']],
    ...change,
  };
}

function build(...lessons: LadderLesson[]) {
  const units = [{ t: 'Блок | Bo‘lim', l: lessons }];
  return buildLadderCourse('english-a2', 'uz', units, ladderTracks.english);
}

test('a lesson always has its exercises in the same order', () => {
  const { units } = build(
    lesson({
      q: [['Как? | Qanday?', ['a', 'b'], 'Так | Shunday']],
      tf: [['Верно | To‘g‘ri', false, 'Нет | Yo‘q']],
    }),
  );
  const built = units[0]?.lessons[0];
  expect(built?.exercises.map(({ type, prompt }) => `${type} ${prompt}`)).toEqual([
    'match So‘z va tarjimani moslashtir.',
    'listen Eshit va tarjimani tanla.',
    'choice «two» nimani anglatadi?',
    'build «Bir ikki» iborasini yig‘.',
    'gap To‘ldir.',
    'choice «three-uz» qanday aytiladi?',
    'choice Qanday?',
    'listen Eshit va so‘zni tanla.',
    'tf To‘g‘ri',
  ]);
  expect(built?.exercises[1]).toMatchObject({
    options: ['one-uz', 'two-uz', 'three-uz', 'four-uz'],
    explanation: 'one — one-uz',
  });
  expect(built?.exercises[3]).toMatchObject({
    tokens: ['One', 'two'],
    distractors: ['three'],
    say: 'One two',
  });
  expect(built).toMatchObject({ title: 'Dars', theory: ['Bir', 'Ikki'], exampleLang: 'text' });
  expect(built?.example?.split('\n')).toHaveLength(7);
});

test('Chinese words carry pinyin and phrases are spoken without spaces', () => {
  const w = [...'一二三四五六'].map((word, i) => `${word} | p${i} | ru${i} | uz${i} | en${i}`);
  const l: LadderLesson = {
    t: 'Урок | Dars | Lesson',
    th: [],
    w: w.join('\n'),
    b: ['Раз | Bir | One', '一 二 三', '', 'Да | Ha | Yes'],
  };
  const units = [{ t: 'Блок | Bo‘lim | Unit', l: [l] }];
  const course = buildLadderCourse('chinese-hsk2', 'en', units, ladderTracks.chinese);
  const built = course.units[0]?.lessons[0];
  expect(built?.example).toMatch(/^一 · p0 — en0\n/);
  expect(built?.exercises).toHaveLength(6);
  expect(built?.exercises[1]).toMatchObject({ explanation: '一 (p0) — en0' });
  expect(built?.exercises[3]).toMatchObject({ say: '一二三', distractors: [] });

  const broken = { ...l, w: '一 | p0 | ru | uz' };
  expect(() =>
    buildLadderCourse(
      'chinese-hsk2',
      'en',
      [{ t: 'a | b | c', l: [l, broken] }],
      ladderTracks.chinese,
    ),
  ).toThrow(
    'chinese-hsk2: «一 | p0 | ru | uz» — в строке слова должно быть 5 поля(ей) через « | » (блок 1 урок 2)',
  );
});

const long = 'б'.repeat(70);

test.each([
  [
    'a text with a translation too many',
    { t: 'Урок | Dars | Lesson' },
    'english-a2: «Урок | Dars | Lesson» — нужно 2 текста(ов) через « | » (блок 1 урок 2)',
  ],
  [
    'a long text, cut short',
    { th: [long] },
    `english-a2: «${long.slice(0, 60)}» — нужно 2 текста(ов) через « | » (блок 1 урок 2)`,
  ],
  [
    'a word without its Uzbek meaning',
    { w: 'one | один' },
    'english-a2: «one | один» — в строке слова должно быть 3 поля(ей) через « | » (блок 1 урок 2)',
  ],
  [
    'five words',
    {
      w: words
        .slice(0, 5)
        .map((word) => `${word} | a | b`)
        .join('\n'),
    },
    'english-a2 блок 1 урок 2: слов должно быть не меньше шести',
  ],
] as [string, Partial<LadderLesson>, string][])('%s fails with its place', (_, change, message) => {
  expect(() => build(lesson(), lesson(change))).toThrow(new Error(message));
});

test('a level is found by its id', async () => {
  const level: LadderLevel = { track: 'english', units: [{ t: 'Блок | Bo‘lim', l: [lesson()] }] };
  const levels = { 'english-a2': async () => ({ default: level }) };
  expect((await buildLevel('english-a2', 'ru', levels)).units[0]?.title).toBe('Блок');
  for (const id of ['english', 'toString']) {
    await expect(buildLevel(id, 'ru', levels)).rejects.toThrow(`нет описания уровня ${id}`);
  }
});
