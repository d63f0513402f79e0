import { cleanName } from '../../core/engine/account/names';

export const mostAtOnce = 60;
const longestName = 80;

/** Registers are numbered: "1. ", "2) " or a column of its own. */
const lineNumber = /^[\s№#]*\d+[\s.):–—-]+/;

/**
 * The names of a pasted list that one request can take, and the lines that are left: further names, and
 * whatever is no name and would have the whole list refused.
 */
export function pastedNames(text: string): { names: string[]; left: string[] } {
  const names: string[] = [];
  const left: string[] = [];
  for (const line of text.split(/\r?\n/)) {
    const name = cleanName(line.replace(lineNumber, ''));
    if (name && name.length <= longestName && names.length < mostAtOnce) names.push(name);
    else if (line.trim()) left.push(line.trim());
  }
  return { names, left };
}
