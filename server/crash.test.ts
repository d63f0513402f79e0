import { type ChildProcess, execFile, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { expect, onTestFinished, test } from 'vitest';
import { addDays } from '../app/core/engine/days';
import { lessonOn } from '../app/core/engine/events/sample-events';
import { startSession } from './account/sessions';
import { openServer } from './data/server';
import { Sqlite } from './data/sqlite';
import { addUser } from './data/users';
import { anna, type SignedIn, testFolder } from './test-server';

const kills = 20;
const learners = 5;

interface Learner {
  token: string;
  /** Events without an answer, whether they were sent or not. */
  pending: object[];
  answered: string[];
}

async function start(data: string): Promise<{ server: ChildProcess; address: string }> {
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, PORT: '0', ORVIX_DATA: data, ORVIX_TRIES_FACTOR: '1000' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  onTestFinished(() => void server.kill('SIGKILL'));
  const line = await Promise.race([
    once(server.stdout!, 'data'),
    once(server, 'exit').then(() => {
      throw new Error('The server did not start');
    }),
  ]);
  return { server, address: /http:\S+/.exec(String(line))![0] };
}

async function post<T>(address: string, path: string, body: object, token = ''): Promise<T> {
  const headers = { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` };
  const answer = await fetch(address + path, {
    method: 'POST',
    headers,
    body: JSON.stringify(body),
  });
  return answer.json() as T;
}

const today = new Date().toISOString().slice(0, 10);
let ids = 0;

function nextEvent() {
  ids += 1;
  const id = `e${String(ids).padStart(16, '0')}`;
  // Spread over 90 days, as the server takes only 400 events for each day.
  return { ...lessonOn(addDays(today, -(ids % 90)), { xp: 10 }), id };
}

/** Sends one event after the other. Without `times` it goes on until the server is killed. */
async function learn(address: string, person: Learner, times = Infinity): Promise<void> {
  for (let n = 0; n < times; n++) {
    person.pending.push(nextEvent());
    const { accepted } = await post<{ accepted: string[] }>(
      address,
      '/api/sync',
      { events: person.pending },
      person.token,
    );
    person.answered.push(...accepted);
    person.pending = [];
  }
}

test('killed under load, it keeps every event that it has answered, once', async () => {
  const data = testFolder();
  const people: Learner[] = [];
  for (let round = 0; round < kills; round++) {
    const { server, address } = await start(data);
    while (people.length < learners) {
      const body = { ...anna, phone: `+99890123450${people.length}` };
      const { token } = await post<SignedIn>(address, '/api/auth/register', body);
      people.push({ token, pending: [], answered: [] });
    }
    // Waits until everybody has had an answer, which may take long on a busy machine.
    await Promise.all(people.map((person) => learn(address, person, 1)));
    const broken = Promise.allSettled(people.map((person) => learn(address, person)));
    await wait(50 + Math.random() * 200);
    server.kill('SIGKILL');
    await broken;
  }

  const db = new Sqlite(join(data, 'orvix.db'));
  const kept = new Set(db.prepare('SELECT id FROM events WHERE accepted = 1').pluck().all());
  const answered = people.flatMap((person) => person.answered);
  expect(answered.length).toBeGreaterThan(kills * learners);
  expect(answered.filter((id) => !kept.has(id))).toEqual([]);
  const totals = db
    .prepare(
      `SELECT json_extract(state, '$.xp') AS xp,
         (SELECT 10 * count(*) FROM events WHERE userId = progress.userId AND accepted) AS earned
       FROM progress`,
    )
    .all() as { xp: number; earned: number }[];
  expect(totals).toHaveLength(learners);
  for (const { xp, earned } of totals) expect(xp).toBe(earned);
  db.close();
}, 600_000);

test('ends soon after it is told to, whatever is half sent', async () => {
  const { server, address } = await start(testFolder());
  const { port } = new URL(address);
  const post = 'POST /api/client-error HTTP/1.1\r\nHost: localhost\r\nContent-Length: 99\r\n';
  for (const half of ['', 'GET /api/con', post, `${post}\r\n{"msg":`]) {
    const socket = connect(Number(port), 'localhost', () => socket.write(half));
    socket.on('error', () => {});
    await once(socket, 'connect');
  }
  const ended = once(server, 'exit');
  server.kill('SIGTERM');
  // A server that waits for the rest of these requests would take a minute or more.
  expect(await Promise.race([ended, wait(40_000)])).toEqual([0, null]);
});

test('a backup made while 50 learners sync has every event answered before', async () => {
  const data = testFolder();
  mkdirSync(join(data, 'legal'));
  writeFileSync(join(data, 'legal', 'terms.ru.html'), '<p>Terms</p>');
  const before = openServer({ data });
  const people: Learner[] = Array.from({ length: 50 }, () => {
    const { id } = addUser(before, { name: anna.name, locale: 'ru' });
    return {
      token: startSession(before, id, { device: undefined, network: 'here' }),
      pending: [],
      answered: [],
    };
  });
  await before.db.close();

  const { server, address } = await start(data);
  const answered = () => people.flatMap((person) => person.answered);
  await Promise.all(people.map((person) => learn(address, person, 5)));
  const load = Promise.allSettled(people.map((person) => learn(address, person)));
  const promised = answered();
  const target = testFolder();
  await promisify(execFile)(process.execPath, ['--import', 'tsx', 'scripts/backup.ts', target], {
    env: { ...process.env, ORVIX_DATA: data },
  });
  // The learners went on meanwhile.
  expect(answered().length).toBeGreaterThan(promised.length);
  server.kill('SIGKILL');
  await load;

  const name = readdirSync(target).find((entry) => !entry.startsWith('.'))!;
  expect(readFileSync(join(target, name, 'legal', 'terms.ru.html'), 'utf8')).toBe('<p>Terms</p>');
  const copy = openServer({ data: join(target, name) });
  const kept = new Set(copy.db.all<{ id: string }>('SELECT id FROM events').map(({ id }) => id));
  expect(promised.filter((id) => !kept.has(id))).toEqual([]);
  await copy.db.close();
});
