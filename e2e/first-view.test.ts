import { readFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';

/** Bytes, compressed, when the first view was last looked through. `npm run build` tells the size. */
const agreed = 40_800;

test('the first view has not grown by more than a tenth', () => {
  const report = JSON.parse(readFileSync('dist/.first-view.json', 'utf8'));
  const largest = report.modules
    .slice(0, 12)
    .map(({ file, bytes }: { file: string; bytes: number }) => `${bytes} ${file}`)
    .join('\n');
  expect(report.compressed, `The largest files in it:\n${largest}`).toBeLessThan(agreed * 1.1);
});
