// Measures how long people wait when a whole region, or a school, signs in at the same time:
// npx tsx scripts/bench-sign-in.ts [people of the region] [people of the school] [seconds]
// Everybody presses the button within these seconds. The people of the school share one IP address.
// The school alone: … bench-sign-in.ts 0 600 2, and both together: … 2000 600
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { hashPassword } from '../server/account/passwords';
import { openServer } from '../server/data/server';
import { addUser } from '../server/data/users';
import { root } from './setup.mjs';

const [ofRegion = 2000, ofSchool = 0, seconds = 10] = process.argv.slice(2).map(Number);
const people = ofRegion + ofSchool;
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

/** Signs in as the page does: gives up after 15 s and tries again while the server is busy. */
async function press(n: number): Promise<string> {
  const home = Math.min(n, ofRegion);
  for (;;) {
    const answer = await fetch(`http://localhost:${port}/api/auth/login`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/json',
        'X-Device': `device-of-learner-${n}`,
        'X-Forwarded-For': `10.${home >> 8}.${home & 255}.1`,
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

const groups = { region: newGroup(), school: newGroup() };

function newGroup() {
  return { waits: [] as number[], errors: {} as Record<string, number> };
}

async function enter(n: number) {
  const { waits, errors } = n < ofRegion ? groups.region : groups.school;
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
  const school = groups.school.waits.length;
  const all = groups.region.waits.length + school;
  console.log(
    `after ${passed} s: ${all} in, ${all - before} of them since, ${school} at the school`,
  );
  before = all;
}, 10_000);
await Promise.all(Array.from({ length: people }, (_, n) => enter(n)));
clearInterval(report);
console.log(`all ${people} in after ${Math.round((performance.now() - begun) / 1000)} s`);
for (const [name, { waits, errors }] of Object.entries(groups)) {
  if (waits.length === 0) continue;
  console.log(
    `${name}: the longest wait was ${Math.round(Math.max(...waits))} s, errors read:`,
    errors,
  );
}
server.kill();
await new Promise((resolve) => server.once('exit', resolve));
rmSync(folder, { recursive: true });
