// How a first school morning goes: npx tsx scripts/bench-sign-in.ts [people] [addresses] [seconds in which they press]
// 2,000 people of a region, and 600 of a school behind one address: … bench-sign-in.ts 600 1 2
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { hashPassword } from '../server/account/passwords';
import { openServer } from '../server/data/server';
import { addUser } from '../server/data/users';
import { root } from './setup.mjs';

const [people = 2000, addresses = people, seconds = 10] = process.argv.slice(2).map(Number);
const port = 20_000 + (process.pid % 20_000);
const folder = mkdtempSync(join(tmpdir(), 'orvix-bench-'));
const password = 'benchmark';

async function makePeople() {
  const server = openServer({ data: folder });
  const hash = await hashPassword(server, password);
  server.db.change(() => {
    for (let n = 0; n < people; n++) {
      addUser(server, { name: 'Learner', login: `learner.${n}`, password: hash });
    }
  });
  await server.db.close();
}

async function startServer() {
  const server = spawn(process.execPath, ['scripts/start.mjs'], {
    cwd: root,
    env: { ...process.env, PORT: String(port), ORVIX_DATA: folder, ORVIX_PROXIES: '1' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  for await (const text of server.stdout) if (String(text).includes('http')) break;
  return server;
}

/** As the page does it: it gives up after 15 s, and asks again by itself as long as the server is busy. */
async function press(n: number): Promise<string> {
  for (;;) {
    const answer = await fetch(`http://localhost:${port}/api/auth/login`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'X-Device': `device-of-learner-${n}`,
        'X-Forwarded-For': `10.${(n % addresses) >> 8}.${(n % addresses) & 255}.1`,
      },
      body: JSON.stringify({ login: `learner.${n}`, password }),
      signal: AbortSignal.timeout(15_000),
    }).then(
      (answer) => answer.json() as Promise<{ error?: string }>,
      () => ({ error: 'network' }),
    );
    if (answer.error !== 'busy') return answer.error ?? 'in';
    await wait(1000 + Math.random() * 2000);
  }
}

const waits: number[] = [];
const errors: Record<string, number> = {};

async function enter(n: number) {
  await wait(Math.random() * seconds * 1000);
  const begun = performance.now();
  for (;;) {
    const outcome = await press(n);
    if (outcome === 'in') break;
    errors[outcome] = (errors[outcome] ?? 0) + 1;
    await wait(3000);
  }
  waits.push((performance.now() - begun) / 1000);
}

await makePeople();
const server = await startServer();
const begun = performance.now();
let before = 0;
const report = setInterval(() => {
  const passed = Math.round((performance.now() - begun) / 1000);
  console.log(`after ${passed} s: ${waits.length} in, ${waits.length - before} of them since`);
  before = waits.length;
}, 10_000);
await Promise.all(Array.from({ length: people }, (_, n) => enter(n)));
clearInterval(report);
console.log(`all ${people} in after ${Math.round((performance.now() - begun) / 1000)} s`);
console.log(`the longest wait: ${Math.round(Math.max(...waits))} s`);
console.log('errors that somebody read:', errors);
server.kill();
await new Promise((resolve) => server.once('exit', resolve));
rmSync(folder, { recursive: true });
