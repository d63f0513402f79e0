import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { randomPort } from './machine';

/** A server for one test, which may stop it or change its page. */
export async function ownServer(settings: Record<string, string> = {}) {
  const data = mkdtempSync(join(tmpdir(), 'orvix-own-'));
  const port = randomPort();
  const start = async () => {
    const started = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
      env: { ...process.env, PORT: String(port), ORVIX_DATA: data, ...settings },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    await new Promise((resolve, reject) => {
      started.stdout.once('data', resolve);
      started.once('exit', () => reject(new Error('the server did not start')));
    });
    return started;
  };
  let server = await start();
  const end = async (signal?: 'SIGKILL') => {
    server.kill(signal);
    await new Promise((resolve) => server.once('exit', resolve));
  };
  return {
    address: `http://localhost:${port}/`,
    data,
    /** Kills the server and starts it again, as after a power cut. */
    async crash() {
      await end('SIGKILL');
      server = await start();
    },
    async stop() {
      if (server.exitCode !== null) return;
      await end();
      rmSync(data, { recursive: true, force: true });
    },
  };
}
