import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';

/** The first view's compressed bytes at the last review. `npm run build` prints today's size. */
const agreed = 43_500;

test('the first view has not grown by more than a tenth', () => {
  const report = JSON.parse(readFileSync('dist/.first-view.json', 'utf8'));
  const largest = report.modules
    .slice(0, 12)
    .map(({ file, bytes }: { file: string; bytes: number }) => `${bytes} ${file}`)
    .join('\n');
  expect(report.compressed, `The largest files in it:\n${largest}`).toBeLessThan(agreed * 1.1);
});

test('what only staff and authors need stays off everybody else’s device', () => {
  const worker = readFileSync('dist/sw.js', 'utf8');
  const [forAll, onDemand] = ['files', 'onDemandFiles'].map(
    (list) =>
      worker.match(new RegExp(`const ${list} = (.*);`))![1]!.match(/[\w-]+(?=-[\w-]{8}\.js")/g)!,
  );
  const staff = ['student-card', 'quick-find', 'quick-find-pill', 'ru-staff'];
  expect(onDemand).toEqual(expect.arrayContaining(staff));
  expect(forAll!.filter((name) => staff.includes(name))).toEqual([]);
});
