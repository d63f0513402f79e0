// Makes the desktop program's installer for the system that this runs on.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { ensureDesktop } from './desktop-program.mjs';
import { ensureBuild, ensurePackages, root, run } from './setup.mjs';

const site = process.env.ORVIX_SITE;
if (!site?.startsWith('https://')) {
  console.error('Name the server that learners’ programs call: ORVIX_SITE=https://learn.example');
  process.exit(1);
}

await ensurePackages();
ensureBuild();
const program = 'dist-desktop/program';
ensureDesktop(join(root, program), site);

// Not a dependency of the project: it would bring hundreds of packages for this one step.
const builder = 'electron-builder@26.18.1';
const { electron } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).devDependencies;
// Relative: the shell that starts npm on Windows would cut an absolute path off at a blank.
const options = [
  `--projectDir=${program}`,
  '--config=../../desktop/electron-builder.json',
  `-c.electronVersion=${electron}`,
];
console.log(`Fetching ${builder} from npm and Electron ${electron} from GitHub …`);
const done = run('npm', ['exec', '--yes', builder, '--', ...options, ...process.argv.slice(2)]);
process.exit(done ? 0 : 1);
