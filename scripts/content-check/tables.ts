import type { CatalogEntry } from '../../app/content/catalog-row';
import type { ContentLocale, GlossaryTerm } from '../../app/content/dsl';
import { findTerm } from '../../app/core/catalog/glossary';
import type { CourseOutline } from '../../app/core/catalog/outlines';
import { type Editions, outlineFromEditions } from '../outlines';
import { type Edition, findingIn, lessonsOf } from './edition';
import type { Finding, Place } from './finding';
import { languageFaults } from './language';

/** Screens show titles and counts from the outline, long before they load the course. */
export function checkOutline(editions: Edition[], outline: CourseOutline | undefined): Finding[] {
  const remedy = 'npx tsx scripts/write-outlines.ts writes it anew';
  const [first] = editions;
  if (!first) return [];
  if (!outline) return [{ course: first.id, text: `no outline; ${remedy}` }];
  const byLocale: Editions = Object.fromEntries(
    editions.map(({ locale, course }) => [locale, course]),
  );
  let current: CourseOutline;
  try {
    current = outlineFromEditions(byLocale);
  } catch {
    return []; // The editions have other lessons, which is a finding of its own.
  }
  const counts = ({ units, lessonCount, exercises }: CourseOutline) =>
    `${units.length} units, ${lessonCount} lessons and ${exercises} exercises`;
  if (counts(outline) !== counts(current)) {
    const text = `the outline has ${counts(outline)}, the course ${counts(current)}; ${remedy}`;
    return [{ course: first.id, text }];
  }
  const titles = ({ units }: CourseOutline, locale: ContentLocale) => [
    ...units.map(({ title }, unit) => ({ place: { unit } as Place, title: title[locale] })),
    ...units
      .flatMap(({ lessons }) => lessons)
      .map((title, lesson) => ({ place: { lesson } as Place, title: title[locale] })),
  ];
  return editions.flatMap((edition) => {
    const stored = titles(outline, edition.locale);
    return titles(current, edition.locale).flatMap(({ place, title }, i) => {
      const old = stored[i]?.title;
      const text = `the outline calls it «${old}», the course «${title}»; ${remedy}`;
      return old === title ? [] : [findingIn(edition, place, text)];
    });
  });
}

/** The catalogue tells how many words a level teaches. */
export function checkWords(edition: Edition, { words }: Pick<CatalogEntry, 'words'>): Finding[] {
  if (words === undefined) return [];
  const lines = lessonsOf(edition).flatMap(({ lesson }) => lesson.example?.split('\n') ?? []);
  if (lines.length === words) return [];
  return [findingIn(edition, {}, `${lines.length} vocabulary lines, the catalogue has ${words}`)];
}

/** Every term is explained in Russian, and some paragraph of the Russian edition links to it. */
export function checkGlossary(
  edition: Edition,
  tables: readonly (readonly GlossaryTerm[])[],
  wanted: readonly number[] = [0, 0],
): Finding[] {
  const own = tables.map((terms) => terms.filter(({ course }) => course === edition.id));
  const counts = own.map((terms) => terms.length);
  const findings =
    counts.join() === wanted.join()
      ? []
      : [
          findingIn(
            edition,
            {},
            `glossary terms ${counts.join(' + ')}, should be ${wanted.join(' + ')}`,
          ),
        ];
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
