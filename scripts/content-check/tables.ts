import type { CatalogEntry } from '../../app/content/catalog-row';
import type { ContentLocale, GlossaryTerm } from '../../app/content/dsl';
import { findTerm } from '../../app/core/catalog/glossary';
import type { CourseOutline } from '../../app/core/catalog/outlines';
import type { UnitTitles } from '../../app/i18n/dictionary';
import { outlineOfCourse, titlesOfCourse } from '../outlines';
import { type Edition, findingIn, lessonsOf } from './edition';
import type { Finding, Place } from './finding';
import { languageFaults } from './language';

/** What screens show of a course that isn't loaded. */
export interface CourseSummary {
  outline?: CourseOutline;
  titles?: Partial<Record<ContentLocale, UnitTitles[]>>;
}

export function checkSummary(editions: Edition[], { outline, titles }: CourseSummary): Finding[] {
  const remedy = 'npx tsx scripts/write-outlines.ts writes it anew';
  const [first] = editions;
  if (!first) return [];
  if (!outline) return [{ course: first.id, text: `no outline; ${remedy}` }];
  const counts = ({ units, lessonCount, exercises }: CourseOutline) =>
    `${units.length} units, ${lessonCount} lessons and ${exercises} exercises`;
  const current = outlineOfCourse(first.course);
  if (counts(outline) !== counts(current) || outline.units.join() !== current.units.join()) {
    const text = `the outline has ${counts(outline)}, the course ${counts(current)}; ${remedy}`;
    return [{ course: first.id, text }];
  }
  return editions.flatMap((edition) => {
    const stored = titles?.[edition.locale]?.flat() ?? [];
    let lesson = 0;
    const places = current.units.flatMap((lessons, unit): Place[] => [
      { unit },
      ...Array.from({ length: lessons }, () => ({ lesson: lesson++ })),
    ]);
    return titlesOfCourse(edition.course)
      .flat()
      .flatMap((title, i) => {
        const text = `the outline calls it «${stored[i]}», the course «${title}»; ${remedy}`;
        return stored[i] === title ? [] : [findingIn(edition, places[i] ?? {}, text)];
      });
  });
}

/** Compares the number of vocabulary lines with the number of words that the catalogue promises. */
export function checkWords(edition: Edition, { words }: Pick<CatalogEntry, 'words'>): Finding[] {
  if (words === undefined) return [];
  const lines = lessonsOf(edition).flatMap(({ lesson }) => lesson.example?.split('\n') ?? []);
  if (lines.length === words) return [];
  return [findingIn(edition, {}, `${lines.length} vocabulary lines, the catalogue has ${words}`)];
}

/** If one lesson has paragraphs for children or for adults, they are expected in every lesson. */
export function checkExplained(edition: Edition): Finding[] {
  const lessons = lessonsOf(edition);
  const kinds = { easy: 'simpler', deep: 'deeper' } as const;
  return (['easy', 'deep'] as const).flatMap((kind) => {
    const without = lessons.filter(({ lesson }) => !lesson[kind]?.length);
    if (without.length === lessons.length) return [];
    return without.map(({ n }) =>
      findingIn(edition, { lesson: n }, `no ${kinds[kind]} paragraphs, other lessons have them`),
    );
  });
}

/** Every glossary term must have a Russian definition and appear in a paragraph in Russian. */
export function checkGlossary(
  edition: Edition,
  tables: readonly (readonly GlossaryTerm[])[],
): Finding[] {
  const own = tables.map((terms) => terms.filter(({ course }) => course === edition.id));
  const findings: Finding[] = [];
  const lang = edition.course.units[0]?.lessons[0]?.exampleLang ?? 'text';
  const paragraphs = lessonsOf(edition).flatMap(({ lesson }) => [
    ...lesson.theory,
    ...(lesson.easy ?? []),
    ...(lesson.deep ?? []),
  ]);
  const report = ({ id }: GlossaryTerm, fault: string) =>
    findings.push(findingIn(edition, {}, `glossary term «${id}»: ${fault}`));
  for (const terms of own) {
    terms.forEach((term, i) => {
      if (terms.findIndex(({ id }) => id === term.id) < i) report(term, 'stands twice');
      for (const stem of term.match) {
        const alone = [{ ...term, match: [stem] }];
        if (!paragraphs.some((text) => findTerm(text, alone))) {
          report(term, `no paragraph has a word that begins with «${stem}»`);
        }
      }
      const definition = {
        name: 'definition',
        kind: 'prose',
        lang,
        text: term.def,
      } as const;
      for (const fault of languageFaults(definition, 'ru')) report(term, fault);
    });
  }
  return findings;
}
