import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { newestChange, root, run } from './setup.mjs';

/** Puts the program together in the folder, unless it is there already as it would become. */
export function ensureDesktop(folder, site) {
  const stamp = `${folder}.built`;
  const sources = ['desktop', 'dist/index.html', 'scripts/build-desktop.ts'];
  const changed = Math.max(...sources.map((name) => newestChange(join(root, name))));
  const wanted = `${site} ${changed}`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  const build = ['--import', 'tsx', 'scripts/build-desktop.ts', folder, site];
  if (!run(process.execPath, build)) process.exit(1);
  writeFileSync(stamp, wanted);
}

/** Electron's package comes without the program itself, which it fetches when it is first needed. */
function findElectron({ fetch }) {
  const home = join(root, 'node_modules/electron');
  const name = join(home, 'path.txt');
  if (!existsSync(name) && fetch) {
    console.log('Fetching Electron …');
    // Why it fails is of no interest: the window opens all the same.
    spawnSync(process.execPath, [join(home, 'install.js')], { stdio: 'ignore' });
  }
  return existsSync(name) ? join(home, 'dist', readFileSync(name, 'utf8')) : undefined;
}

/** What opens the program's window here: Electron, or Chromium where Electron can't be had. */
export function desktopRunner({ fetch }) {
  const electron = findElectron({ fetch });
  if (!electron) {
    const standIn = join(root, 'scripts/stand-in/start.ts');
    return { name: 'Chromium', command: [process.execPath, '--import', 'tsx', standIn] };
  }
  // Chromium's sandbox doesn't work for root.
  const rights = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  return { name: 'Electron', command: [electron, ...rights] };
}
