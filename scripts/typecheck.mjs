import { join } from 'node:path';
import { root, run } from './setup.mjs';

const tsc = join(root, 'node_modules/typescript/bin/tsc');
// The rules and the courses come first: they are checked without the browser's types.
const projects = ['tsconfig.rules.json', 'tsconfig.json', 'tsconfig.node.json'];
const ok = projects.map((project) => run(process.execPath, [tsc, '-p', project]));
process.exit(ok.every(Boolean) ? 0 : 1);
