import { expect, test } from 'vitest';
import { smallCourse } from './fixture';
import { checkGlossary, checkSummary, checkWords } from './tables';

const [ru, uz] = smallCourse();
const term = { id: 'loop', course: 'small', term: 'Цикл', match: ['цикл'], def: 'Повтор команд.' };

test('glossary terms that a Russian paragraph links to', () => {
  expect(checkGlossary(ru, [[term], []], [1, 0])).toEqual([]);
  const faulty = { ...term, id: 'list', match: ['спис'], def: 'A list.' };
  expect(checkGlossary(ru, [[term, faulty], [term]], [1, 0]).map(({ text }) => text)).toEqual([
    'glossary terms 2 + 1, should be 1 + 0',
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
