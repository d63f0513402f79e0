import { pythonExtra, pythonTerms } from '../../../courses/programming/python/glossary';
import type { GlossaryTerm } from '../../content/dsl';

/** The words that a course is built on. Earlier terms win where two begin at the same place. */
export const glossaryTerms: readonly GlossaryTerm[] = [...pythonTerms];

/** Words that a course mentions. */
export const glossaryExtra: readonly GlossaryTerm[] = [...pythonExtra];

/** One entry per course and id: where both tables have it, the first one's. */
export const allGlossaryTerms: readonly GlossaryTerm[] = mergeTerms(glossaryTerms, glossaryExtra);

function mergeTerms(...tables: (readonly GlossaryTerm[])[]): GlossaryTerm[] {
  const terms = new Map<string, GlossaryTerm>();
  for (const term of tables.flat()) {
    const key = `${term.course}/${term.id}`;
    if (!terms.has(key)) terms.set(key, term);
  }
  return [...terms.values()];
}

export function glossaryForCourse(courseId: string): GlossaryTerm[] {
  return allGlossaryTerms.filter(({ course }) => course === courseId);
}

export interface FoundTerm {
  term: GlossaryTerm;
  /** The word in the text, with its ending. */
  start: number;
  end: number;
}

/** The first word of the text that one of the terms explains; `used` ids are passed over. */
export function findTerm(
  text: string,
  terms: readonly GlossaryTerm[],
  used: ReadonlySet<string> = new Set(),
): FoundTerm | undefined {
  let first: FoundTerm | undefined;
  for (const term of terms) {
    if (used.has(term.id)) continue;
    for (const stem of term.match) {
      const found = stemPattern(stem).exec(text);
      if (!found) continue;
      const [whole, before = ''] = found;
      const start = found.index + before.length;
      if (!first || start < first.start) {
        first = { term, start, end: found.index + whole.length };
      }
    }
  }
  return first;
}

const stemPatterns = new Map<string, RegExp>();

function stemPattern(stem: string): RegExp {
  let pattern = stemPatterns.get(stem);
  if (!pattern) {
    // Russian words are cut before their endings, Latin ones are whole: "domain" isn't the DOM.
    const whole = /\p{Script=Latin}$/u.test(stem) ? '(?!\\p{Script=Latin})' : '';
    const literal = stem.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
    pattern = new RegExp(`(^|\\P{L})${literal}${whole}\\p{L}*`, 'iu');
    stemPatterns.set(stem, pattern);
  }
  return pattern;
}
