import type { CodeLang } from '../../app/content/dsl';
import { checkPython } from './code-python';
import { type Edition, findingIn } from './edition';
import type { Finding } from './finding';
import { textsOf } from './texts';

type CodeCheck = (editions: Edition[]) => Promise<Finding[]>;

/** How the code of each language is run and compared with what the course says about it. */
const codeChecks: Partial<Record<CodeLang, CodeCheck>> = { python: checkPython };

const shownOnly: CodeLang[] = ['text', 'passage'];

/** All editions of one course, so that each language is started once. */
export async function checkCode(editions: Edition[]): Promise<Finding[]> {
  const findings: Finding[] = [];
  const langs = new Set<CodeLang>();
  for (const edition of editions) {
    for (const { place, name, kind, lang } of textsOf(edition)) {
      if (kind !== 'code' || shownOnly.includes(lang)) continue;
      langs.add(lang);
      if (!codeChecks[lang]) {
        findings.push(findingIn(edition, place, `${name}: nothing runs ${lang} yet`));
      }
    }
  }
  for (const lang of langs) {
    try {
      findings.push(...((await codeChecks[lang]?.(editions)) ?? []));
    } catch (error) {
      const reason = error instanceof Error ? error.message : error;
      findings.push({ course: editions[0]?.id ?? '', text: `${lang} code was not run: ${reason}` });
    }
  }
  return findings;
}
