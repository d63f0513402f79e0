import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import {
  ensureBrowser,
  ensureBuild,
  ensureOtherBrowsers,
  ensurePackages,
  root,
  run,
} from './setup.mjs';

await ensurePackages();
ensureBrowser();
const otherBrowsersMissing = ensureOtherBrowsers();

const reports = join(root, 'test-results');
rmSync(reports, { recursive: true, force: true });
mkdirSync(reports, { recursive: true });
const unitReport = join(reports, 'unit.json');
const browserReport = join(reports, 'browser.json');

const bin = (path) => join(root, 'node_modules', path);
const node = (...args) => run(process.execPath, args);
const steps = [
  ['Types', () => node('scripts/typecheck.mjs')],
  ['Lint and format', () => run('npm', ['run', '--silent', 'lint'])],
  ['Course check', () => run('npm', ['run', '--silent', 'check:content'])],
  [
    'Unit tests',
    () =>
      node(
        bin('vitest/vitest.mjs'),
        'run',
        '--reporter=default',
        '--reporter=json',
        `--outputFile.json=${unitReport}`,
      ),
  ],
  [
    'Browser tests',
    () => {
      ensureBuild();
      return run(process.execPath, [bin('@playwright/test/cli.js'), 'test'], {
        PLAYWRIGHT_JSON_OUTPUT_FILE: browserReport,
      });
    },
  ],
];

const failedSteps = [];
for (const [name, step] of steps) {
  console.log(`\n=== ${name}`);
  const start = Date.now();
  if (!step()) failedSteps.push(name);
  console.log(`=== ${name}: ${Math.round((Date.now() - start) / 1000)} s`);
}

const read = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined);
const unit = read(unitReport);
const browser = read(browserReport)?.stats;
const passed = (unit?.numPassedTests ?? 0) + (browser?.expected ?? 0) + (browser?.flaky ?? 0);
const failed = (unit?.numFailedTests ?? 0) + (browser?.unexpected ?? 0);

console.log('');
for (const name of otherBrowsersMissing) console.log(`Not tested, could not be installed: ${name}`);
for (const name of failedSteps) console.log(`Failed: ${name}`);
if (!unit?.numTotalTests || !browser?.expected) {
  console.log('Failed: the unit tests or the browser tests did not run');
  failedSteps.push('no tests');
}
console.log(`${passed} passed, ${failed} failed`);
process.exit(failedSteps.length > 0 || failed > 0 ? 1 : 0);
