import type { CodeLang } from '../../app/content/dsl';
import { checkPython } from './code-python';
import { type Edition, findingIn } from './edition';
import { type Finding, sayReason } from './finding';
import { checkProofs, proofOf } from './proven';
import { textsOf } from './texts';

type CodeCheck = (editions: Edition[]) => Promise<Finding[]>;

/** The languages whose code is run without a proof. Code in any other language needs one. */
const codeChecks: Partial<Record<CodeLang, CodeCheck>> = { python: checkPython };

/** Languages whose code isn't run. Examples in HTML and CSS aren't either: they print nothing. */
const shownOnly: CodeLang[] = ['text', 'passage'];
const shownAsExample: CodeLang[] = [...shownOnly, 'html', 'css'];

/** Spreadsheet formulas and git commands are run all the same, although they count as `text`. */
const runsAsText = /^\s*(?:=[A-Z(\d]|git )/m;

/** Checks a course's editions together, so that Python and the browser don't start for each one. */
export async function checkCode(editions: Edition[]): Promise<Finding[]> {
  const findings = await orFinding('the proofs', editions, checkProofs);
  const langs = new Set<CodeLang>();
  for (const edition of editions) {
    for (const { place, name, kind, lang, text: code } of textsOf(edition)) {
      const silent = name === 'example' ? shownAsExample : shownOnly;
      if (kind !== 'code' || (silent.includes(lang) && !runsAsText.test(code))) continue;
      langs.add(lang);
      const { lesson = -1, exercise } = place;
      if (codeChecks[lang] || proofOf(edition, lesson, exercise)) continue;
      const text = `${name}: no proof runs this ${lang} code (see proof.ts)`;
      findings.push(findingIn(edition, place, text));
    }
  }
  for (const lang of langs) {
    const check = codeChecks[lang];
    if (check) findings.push(...(await orFinding(lang, editions, check)));
  }
  return findings;
}

async function orFinding(what: string, editions: Edition[], check: CodeCheck): Promise<Finding[]> {
  try {
    return await check(editions);
  } catch (error) {
    return [{ course: editions[0]?.id ?? '', text: `could not run ${what}: ${sayReason(error)}` }];
  }
}
