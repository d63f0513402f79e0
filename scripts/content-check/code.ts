import type { CodeLang } from '../../app/content/dsl';
import { checkPython } from './code-python';
import { type Edition, findingIn } from './edition';
import { type Finding, sayReason } from './finding';
import { checkProofs, proofOf } from './proven';
import { textsOf } from './texts';

type CodeCheck = (editions: Edition[]) => Promise<Finding[]>;

/** How the code of each language is run and compared with what the course says about it. */
const codeChecks: Partial<Record<CodeLang, CodeCheck>> = { python: checkPython };

/** Nothing in these texts runs; in an example of a page, nothing answers either. */
const shownOnly: CodeLang[] = ['text', 'passage'];
const shownAsExample: CodeLang[] = [...shownOnly, 'html', 'css'];

/** Formulas and commands run all the same. */
const runsAsText = /^\s*(?:=[A-Z(\d]|git )/m;

/** All editions of one course, so that each language is started once. */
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
