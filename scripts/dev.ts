// Serves the page and the server under one address; both pick up every change: npm run dev
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { createServer } from 'vite';
import { routes } from '../server/routes';
import { readSettings } from '../server/settings';

const root = join(import.meta.dirname, '..');
const { host, port } = readSettings(process.env);
const behind = String(port + 1);

const server = spawn(
  process.execPath,
  [join(root, 'node_modules/tsx/dist/cli.mjs'), 'watch', '--clear-screen=false', 'server/main.ts'],
  {
    cwd: root,
    stdio: ['ignore', 'pipe', 'inherit'],
    // Only Vite calls it, from this machine, also where HOST names the address for other devices.
    env: { ...process.env, PORT: behind, HOST: 'localhost' },
  },
);
createInterface(server.stdout!).on('line', (line) => {
  // Hides the server's own address: the one to open is the page's, printed below.
  if (!line.includes(`:${behind}`)) console.log(line);
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) {
  process.on(signal, () => {
    server.kill(signal);
    process.exit(0);
  });
}

// Requests whose path begins with one of these go to the server. Vite answers all others.
const paths = new Set(routes.map(({ path }) => path.split('/')[1]!.replace('.', '\\.')));
const page = await createServer({
  configFile: join(root, 'vite.config.ts'),
  server: {
    host,
    port,
    strictPort: true,
    proxy: { [`^/(${[...paths].join('|')})(/|\\?|$)`]: `http://localhost:${behind}` },
  },
});
await page.listen();
page.printUrls();
