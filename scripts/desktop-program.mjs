import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { newestChange, root, run } from './setup.mjs';

/** Builds the desktop program in the folder, unless the one there is up to date. */
export function ensureDesktop(folder, site) {
  const stamp = `${folder}.built`;
  const sources = ['desktop', 'dist/index.html', 'scripts/build-desktop.ts'];
  const changed = Math.max(...sources.map((name) => newestChange(join(root, name))));
  const wanted = `${site} ${changed}`;
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  // If this build is broken off, the next start must not take what is there for complete.
  rmSync(stamp, { force: true });
  const build = ['--import', 'tsx', 'scripts/build-desktop.ts', folder, site];
  if (!run(process.execPath, build)) process.exit(1);
  writeFileSync(stamp, wanted);
}

/** The `electron` package comes without Electron itself: its install script downloads that. */
function findElectron({ fetch }) {
  const home = join(root, 'node_modules/electron');
  const name = join(home, 'path.txt');
  if (!existsSync(name) && fetch) {
    console.log('Fetching Electron …');
    // A failed download needs no message: the window then opens in Chromium.
    spawnSync(process.execPath, [join(home, 'install.js')], { stdio: 'ignore' });
  }
  return existsSync(name) ? join(home, 'dist', readFileSync(name, 'utf8')) : undefined;
}

/** The command that opens the program: Electron, or Chromium if Electron can't be downloaded. */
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
