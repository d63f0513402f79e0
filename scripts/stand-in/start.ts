// Starts the built program on Chromium where Electron can't be had: node --import tsx start.ts FOLDER
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { compileFunction } from 'node:vm';
import * as electron from './electron';

const folder = electron.app.getAppPath();
const { main } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
const file = join(folder, main);
const require = createRequire(file);
const run = compileFunction(readFileSync(file, 'utf8'), ['require'], { filename: file });
run((name: string) => (name === 'electron' ? electron : require(name)));
