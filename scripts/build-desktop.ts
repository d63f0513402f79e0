// Puts the desktop program together in one folder, from `desktop/` and the built page.
import { cpSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { build } from 'vite';
import { configScript, policyFor, siteOrigin } from '../desktop/target-server';
import { description, name, version } from '../package.json';
import { securityPolicy } from '../server/page/security-policy';

const [folder, address] = process.argv.slice(2);
if (!folder || !address) throw new Error('build-desktop.ts FOLDER SERVER_ADDRESS');
const site = siteOrigin(address);

const page = readFileSync('dist/index.html', 'utf8');
const policy = policyFor(securityPolicy(page), site);

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
// Without the service worker: pages on `app://` can't have one, and need none.
cpSync('dist', join(folder, 'app'), {
  recursive: true,
  filter: (file) => !/^(\.|sw\.js$)/.test(basename(file)),
});
writeFileSync(join(folder, 'app', 'config.js'), configScript(site));
mkdirSync(join(folder, 'build'));
for (const icon of ['icon.png', 'icon.ico']) {
  cpSync(join('desktop/installer', icon), join(folder, 'build', icon));
}

for (const part of ['main', 'bridge']) {
  await build({
    configFile: false,
    logLevel: 'warn',
    define: { __SITE__: JSON.stringify(site), __POLICY__: JSON.stringify(policy) },
    build: {
      ssr: `desktop/${part}.ts`,
      outDir: folder,
      emptyOutDir: false,
      copyPublicDir: false,
      target: 'node24',
      // The preload script of a sandboxed page can't be an ES module.
      rolldownOptions: { external: ['electron'], output: { format: 'cjs' } },
    },
  });
}
writeFileSync(
  join(folder, 'package.json'),
  JSON.stringify({
    name,
    productName: 'Orvix Learning',
    version,
    description,
    homepage: site,
    main: 'main.cjs',
    // Linux finds the program for `orvix://` links by this name.
    desktopName: 'orvix-learning.desktop',
  }),
);
