// Checks all courses, or the ones that are named: npm run check:content -- python

import { courseCatalog } from '../app/core/catalog/catalog';
import { checkContent } from './content-check/check';

const ids = process.argv.slice(2);
const unknown = ids.filter((id) => !courseCatalog.some((entry) => entry.id === id));
if (unknown.length > 0) {
  console.error(`No such course: ${unknown.join(', ')}`);
  process.exit(1);
}

const { courses, findings } = await checkContent(ids);
for (const finding of findings) console.log(finding);
const counted = (n: number, word: string) => `${n} ${word}${n === 1 ? '' : 's'}`;
console.log(`Course check: ${counted(courses, 'course')}, ${counted(findings.length, 'finding')}`);
if (findings.length > 0) process.exitCode = 1;
