import type { GlossaryTerm } from '../../content/dsl';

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
  // Most terms aren't in the text, and patterns cost a slow phone more than a whole page does.
  const lowerCase = text.toLowerCase();
  for (const term of terms) {
    if (used.has(term.id)) continue;
    for (const stem of term.match) {
      if (!lowerCase.includes(stem.toLowerCase())) continue;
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
