import { cleanName } from '../../core/engine/account/names';

export const mostAtOnce = 60;
const longestName = 80;

/** Registers are numbered: "1. ", "2) " or a column of its own. The 7 of "7-А" is no such number. */
const lineNumber = /^[\s№#]*\d+(?!\p{Pd}["«“„]?\p{L}(?!\p{L}))[\s.):–—-]+/u;
/** "7-А", "7А" or "7-«А»" */
const schoolClass = /^\s*\d{1,2}\p{Pd}?["«“„]?\p{L}["»”]?(?!\p{L})[\s,;:]*/u;

/**
 * The names of a pasted list that one request can take, and the lines that are left: further names, and
 * whatever is no name and would have the whole list refused.
 */
export function pastedNames(text: string): { names: string[]; left: string[] } {
  const names: string[] = [];
  const left: string[] = [];
  for (const line of text.split(/\r?\n/)) {
    const name = cleanName(line.replace(lineNumber, '').replace(schoolClass, ''));
    if (name && name.length <= longestName && names.length < mostAtOnce) names.push(name);
    else if (line.trim()) left.push(line.trim());
  }
  return { names, left };
}
