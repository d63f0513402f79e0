import { expect, test } from 'vitest';
import { type Lesson, makeUnit } from '../../app/content/dsl';
import { editionOf, smallCourse } from './fixture';
import { checkExplained, checkGlossary, checkSummary, checkWords } from './tables';

const [ru, uz] = smallCourse();
const term = { id: 'loop', course: 'small', term: 'Цикл', match: ['цикл'], def: 'Повтор команд.' };

test('glossary terms that a Russian paragraph links to', () => {
  expect(checkGlossary(ru, [[term], []])).toEqual([]);
  const faulty = { ...term, id: 'list', match: ['спис'], def: 'A list.' };
  expect(checkGlossary(ru, [[term, faulty], [term]]).map(({ text }) => text)).toEqual([
    'glossary term «list»: no paragraph has a word that begins with «спис»',
    'glossary term «list»: no Russian in «A list.»',
  ]);
});

test('a missing outline, one with other counts, and other numbers of words', () => {
  expect(checkSummary([ru, uz], {}).map(({ text }) => text)).toEqual([
    'no outline; npx tsx scripts/write-outlines.ts writes it anew',
  ]);
  const outline = { units: [], lessonCount: 0, exercises: 0 };
  expect(checkSummary([ru, uz], { outline })[0]?.text).toContain(
    'the outline has 0 units, 0 lessons and 0 exercises, the course 1 units, 1 lessons and 3 exercises',
  );
  expect(checkWords(ru, { words: 1 })).toEqual([]);
  expect(checkWords(ru, { words: 8 })[0]?.text).toBe('1 vocabulary lines, the catalogue has 8');
});

test('a lesson without the text for children that the others have', () => {
  const [first] = ru.course.units[0]!.lessons;
  const easy = { ...first!, easy: ['Цикл повторяет.'] };
  const courseOf = (lessons: Lesson[]) =>
    editionOf('ru', { id: 'small', units: [makeUnit('', lessons)] });
  expect(checkExplained(courseOf([first!, first!]))).toEqual([]);
  expect(checkExplained(courseOf([easy, first!]))).toMatchObject([
    { lesson: 1, text: 'no simpler paragraphs, other lessons have them' },
  ]);
});
