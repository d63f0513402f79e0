import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { desktopRunner, ensureDesktop } from './desktop-program.mjs';
import { ensureBuild, ensurePackages, root } from './setup.mjs';

if (process.platform === 'linux' && !process.env.DISPLAY && !process.env.WAYLAND_DISPLAY) {
  console.error('There is no screen for the window: try `xvfb-run npm run desktop`.');
  process.exit(1);
}

await ensurePackages();
ensureBuild();

const site = process.env.ORVIX_SITE || `http://localhost:${process.env.PORT || 4173}`;
const folder = join(root, 'dist-desktop/program');
ensureDesktop(folder, site);

const options = { cwd: root, stdio: 'inherit' };
const answers = () => fetch(site).then(Boolean, () => false);
let server;
if (!process.env.ORVIX_SITE && !(await answers())) {
  server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    ...options,
    env: { ...process.env, HOST: 'localhost' },
  });
  while (server.exitCode === null && !(await answers())) {
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

const { name, command } = desktopRunner({ fetch: true });
console.log(
  name === 'Electron'
    ? 'Opening the window in Electron.'
    : 'Electron can’t be fetched here: opening the window in Chromium instead.',
);
const [file, ...args] = [...command, folder, ...process.argv.slice(2)];
const program = spawn(file, args, options);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => program.kill(signal));
}
program.on('exit', (code, signal) => {
  server?.kill();
  process.exit(code ?? (signal ? 0 : 1));
});
