// Measures syncs per second with many learners at once, and how fast the bare database commits the
// same rows: npx tsx scripts/bench-sync.ts [learners] [seconds]
import { type ChildProcess, spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { Agent, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { gunzipSync } from 'node:zlib';
import { addDays } from '../app/core/engine/days';
import { replayEvents } from '../app/core/engine/events/apply-event';
import { lessonOn, studyLog } from '../app/core/engine/events/sample-events';
import { initialGameState } from '../app/core/engine/progress/new-game';
import { Sqlite } from '../server/data/sqlite';

const learners = Number(process.argv[2] ?? 50);
const seconds = Number(process.argv[3] ?? 10);
const port = 20_000 + (process.pid % 20_000);
const agent = new Agent({ keepAlive: true });
const folder = mkdtempSync(join(tmpdir(), 'orvix-bench-'));

const today = new Date().toISOString().slice(0, 10);
// A learner's progress after a month of daily study.
const progress = replayEvents(initialGameState(), studyLog(addDays(today, -30), 30));

function post(path: string, body: object, token = ''): Promise<Record<string, unknown>> {
  return new Promise((resolve, reject) => {
    const headers = {
      'Content-Type': 'application/json',
      'Accept-Encoding': 'gzip',
      Authorization: `Bearer ${token}`,
    };
    const call = request({ port, path, method: 'POST', agent, headers }, (answer) => {
      const parts: Buffer[] = [];
      answer.on('data', (part) => parts.push(part));
      answer.on('end', () => {
        const body = Buffer.concat(parts);
        const isPacked = answer.headers['content-encoding'] === 'gzip';
        resolve(JSON.parse((isPacked ? gunzipSync(body) : body).toString()));
      });
    });
    call.on('error', reject);
    call.end(JSON.stringify(body));
  });
}

async function startServer(): Promise<ChildProcess> {
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: {
      ...process.env,
      PORT: String(port),
      ORVIX_DATA: folder,
      ORVIX_MAX_ACCOUNTS_PER_DEVICE: String(learners),
      ORVIX_TRIES_FACTOR: '1e6',
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((resolve) => server.stdout?.once('data', resolve));
  return server;
}

async function signUp(n: number): Promise<string> {
  const answer = await post('/api/auth/register', {
    phone: `+99890${String(1_000_000 + n)}`,
    password: 'benchmark',
    name: 'Learner',
    birthDate: '2000-01-01',
    consent: true,
    locale: 'ru',
    import: { state: progress, profile: {} },
  });
  return String(answer.token);
}

let ids = 0;
/** One finished lesson, on one of 30 days: the server takes at most 400 events for each day. */
function nextEvents() {
  ids += 1;
  const id = `e${ids.toString(36).padStart(16, '0')}`;
  return [{ ...lessonOn(addDays(today, -(ids % 30))), id }];
}

async function syncRate(): Promise<number> {
  const server = await startServer();
  const stopped = new Promise((resolve) => server.once('exit', resolve));
  try {
    const tokens = await Promise.all(Array.from({ length: learners }, (_, n) => signUp(n)));
    let done = 0;
    const end = Date.now() + seconds * 1000;
    const learn = async (token: string) => {
      while (Date.now() < end) {
        const { accepted } = await post('/api/sync', { events: nextEvents() }, token);
        if ((accepted as string[]).length !== 1) throw new Error('An event was refused');
        done += 1;
      }
    };
    await Promise.all(tokens.map(learn));
    return done / seconds;
  } finally {
    server.kill('SIGTERM');
    await stopped;
  }
}

/** Writes the rows of a sync straight into the database, one commit for each sync. */
function commitRate(): number {
  const db = new Sqlite(join(folder, 'orvix.db'));
  db.pragma('journal_mode = WAL');
  db.pragma('synchronous = FULL');
  const users = db.prepare('SELECT id FROM users').pluck().all();
  const text = JSON.stringify(progress);
  const event = db.prepare('INSERT INTO events VALUES (?, ?, 1, ?)');
  const day = db.prepare('INSERT OR REPLACE INTO eventDays VALUES (?, ?, ?)');
  const state = db.prepare('INSERT OR REPLACE INTO progress VALUES (?, ?, 0, 0)');
  const sync = db.transaction((user: unknown, id: string) => {
    event.run(user, id, Date.now());
    day.run(user, today, 1);
    state.run(user, text);
  });
  let done = 0;
  const end = Date.now() + seconds * 1000;
  while (Date.now() < end) {
    sync(users[done % users.length], `b${done}`);
    done += 1;
  }
  db.close();
  return done / seconds;
}

try {
  const syncs = await syncRate();
  const commits = commitRate();
  console.log(`state of one learner: ${Math.round(JSON.stringify(progress).length / 1024)} KB`);
  console.log(`syncs per second with ${learners} learners: ${Math.round(syncs)}`);
  console.log(`commits per second of the bare database: ${Math.round(commits)}`);
  console.log(`share: ${(syncs / commits).toFixed(2)}`);
} finally {
  rmSync(folder, { recursive: true });
}
