import { expect, test } from 'vitest';
import type { CatalogEntry } from '../../app/content/catalog-row';
import type { ChoiceExercise, Lesson } from '../../app/content/dsl';
import { catalogEntry } from '../../app/core/catalog/catalog';
import type { UnitTitles } from '../../app/i18n/dictionary';
import { outlineOfCourse, titlesOfCourse } from '../outlines';
import { checkCourse, withoutExceptions } from './check';
import type { Edition } from './edition';
import { formatFinding } from './finding';
import { smallCourse } from './fixture';

const entry: CatalogEntry = { ...catalogEntry('python')!, id: 'small' };

const lessonOf = ({ course }: Edition) => course.units[0]!.lessons[0]!;

async function findingsAfter(
  change: (uz: Lesson, ru: Lesson) => void,
  changeTitles: (uz: UnitTitles[]) => void = () => {},
): Promise<string[]> {
  const [ru, uz] = smallCourse();
  const outline = outlineOfCourse(ru.course);
  const titles = { ru: titlesOfCourse(ru.course), uz: titlesOfCourse(uz.course) };
  change(lessonOf(uz), lessonOf(ru));
  changeTitles(titles.uz);
  return (await checkCourse([ru, uz], entry, { outline, titles })).map(formatFinding);
}

test('a course without a fault has no findings', async () => {
  expect(await findingsAfter(() => {})).toEqual([]);
});

test('a right answer that was swapped in one language', async () => {
  const findings = await findingsAfter((lesson) => {
    (lesson.exercises[0] as ChoiceExercise).answer = 0;
  });
  expect(findings).toEqual([
    'small/uz, lesson 1, exercise 1: the snippet prints «3», but the right option is «6»',
    'small/uz, lesson 1, exercise 1: right option 1, ru has 2',
  ]);
});

test('a snippet that prints something else than the course says', async () => {
  const findings = await findingsAfter((lesson, ru) => {
    for (const { exercises } of [lesson, ru]) {
      (exercises[0] as ChoiceExercise).code = 'print(2 + 2)';
    }
  });
  expect(findings).toEqual([
    'small/ru, lesson 1, exercise 1: the snippet prints «4», but the right option is «3»',
    'small/uz, lesson 1, exercise 1: the snippet prints «4», but the right option is «3»',
  ]);
});

test('an exercise that is missing in one language', async () => {
  const findings = await findingsAfter((lesson) => lesson.exercises.pop());
  expect(findings).toEqual(['small/uz, lesson 1: 2 exercises, ru has 3']);
});

test('a straight apostrophe in an Uzbek word', async () => {
  const findings = await findingsAfter((lesson) => {
    lesson.exercises[0]!.explanation = "1 bilan 2 qo'shiladi.";
  });
  expect(findings).toEqual([
    "small/uz, lesson 1, exercise 1: explanation: the apostrophe of «qo'shiladi» should be ‘",
  ]);
});

test('a title that the outline still has in its old form', async () => {
  const findings = await findingsAfter(
    () => {},
    ([unit]) => {
      unit![1] = 'Qaytarish';
    },
  );
  expect(findings).toEqual([
    'small/uz, lesson 1: the outline calls it «Qaytarish», the course «Takrorlash»; npx tsx scripts/write-outlines.ts writes it anew',
  ]);
});

test('an exception hides its finding and is reported once it is not needed', () => {
  const allowed = [{ line: 'small/uz: 2 exercises, ru has 3', reason: 'a test' }];
  expect(withoutExceptions(['small/uz: 2 exercises, ru has 3', 'small: other'], allowed)).toEqual([
    'small: other',
  ]);
  expect(withoutExceptions([], allowed)).toEqual([
    'small/uz: 2 exercises, ru has 3 (this exception is no longer needed)',
  ]);
  expect(withoutExceptions([], allowed, (id) => id !== 'small')).toEqual([]);
});
