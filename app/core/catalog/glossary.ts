import type { GlossaryTerm } from '../../content/dsl';

export interface FoundTerm {
  term: GlossaryTerm;
  /** Where the found word, including its ending, begins and ends in the text. */
  start: number;
  end: number;
}

/** The first word of the text that one of the terms explains. Ids in `used` are skipped. */
export function findTerm(
  text: string,
  terms: readonly GlossaryTerm[],
  used: ReadonlySet<string> = new Set(),
): FoundTerm | undefined {
  let first: FoundTerm | undefined;
  // Most terms aren't in the text. This cheap check saves slow phones the regular expressions.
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
    // No Latin letter may follow a Latin stem, or "domain" would match "DOM". A Russian stem
    // matches with any ending.
    const whole = /\p{Script=Latin}$/u.test(stem) ? '(?!\\p{Script=Latin})' : '';
    const literal = stem.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
    pattern = new RegExp(`(^|\\P{L})${literal}${whole}\\p{L}*`, 'iu');
    stemPatterns.set(stem, pattern);
  }
  return pattern;
}
