import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { connect, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect } from '@playwright/test';
import { openScreen, randomPort } from './machine';

// Playwright only controls its own builds of Firefox and WebKit. The browsers that people use
// understand the WebDriver protocol.

/** The commands used here, as WebKit's driver and Firefox call them. */
const commands = {
  open: ['url', 'WebDriver:Navigate'],
  run: ['execute/sync', 'WebDriver:ExecuteScript'],
  act: ['actions', 'WebDriver:PerformActions'],
} as const;

type Send = (command: keyof typeof commands, parameters: object) => Promise<unknown>;

async function startWebKit(driver: string, start: Start, folder: string): Promise<Send> {
  // WebKit reads the preference for reduced motion from the desktop's settings.
  mkdirSync(join(folder, '.config/gtk-3.0'), { recursive: true });
  const settings = '[Settings]\ngtk-enable-animations=0\n';
  writeFileSync(join(folder, '.config/gtk-3.0/settings.ini'), settings);
  const port = randomPort();
  start(driver, `--port=${port}`);
  const ask = async (path: string, body: object) => {
    const answer = await fetch(`http://127.0.0.1:${port}/session${path}`, {
      method: 'POST',
      body: JSON.stringify(body),
    });
    const { value } = (await answer.json()) as { value: { sessionId: string } };
    if (!answer.ok) throw new Error(JSON.stringify(value));
    return value;
  };
  let session = '';
  await expect(async () => {
    session = (await ask('', { capabilities: {} })).sessionId;
  }).toPass();
  return (command, parameters) => ask(`/${session}/${commands[command][0]}`, parameters);
}

/** Each message is preceded by its length: `14:[0,1,"x",{…}]`. */
function talkTo(socket: Socket) {
  const waiting = new Map<number, (error: unknown, result: unknown) => void>();
  // The browser is killed in the end, and the connection with it.
  socket.on('error', () => {});
  let received = Buffer.alloc(0);
  let count = 0;
  socket.on('data', (data) => {
    received = Buffer.concat([received, data]);
    for (;;) {
      const start = received.indexOf(':') + 1;
      const end = start + Number(received.subarray(0, start - 1));
      if (start === 0 || received.length < end) return;
      const message = JSON.parse(received.toString('utf8', start, end));
      received = received.subarray(end);
      if (Array.isArray(message)) waiting.get(message[1])?.(message[2], message[3]);
    }
  });
  return (name: string, parameters: object) =>
    new Promise<unknown>((resolve, reject) => {
      count += 1;
      waiting.set(count, (error, result) =>
        error ? reject(new Error(JSON.stringify(error))) : resolve(result),
      );
      const text = JSON.stringify([0, count, name, parameters]);
      socket.write(`${Buffer.byteLength(text)}:${text}`);
    });
}

async function startFirefox(firefox: string, start: Start, folder: string): Promise<Send> {
  const settings = {
    'marionette.port': 0,
    'intl.accept_languages': 'ru',
    'ui.prefersReducedMotion': 1,
  };
  const lines = Object.entries(settings).map(
    (entry) => `user_pref(${JSON.stringify(entry).slice(1, -1)});`,
  );
  writeFileSync(join(folder, 'user.js'), lines.join('\n'));
  start(firefox, '--headless', '--marionette', '--profile', folder);
  const port = () => Number(readFileSync(join(folder, 'MarionetteActivePort'), 'utf8'));
  await expect(() => expect(port()).toBeGreaterThan(0)).toPass();
  const socket = connect(port(), '127.0.0.1');
  await once(socket, 'connect');
  const ask = talkTo(socket);
  await ask('WebDriver:NewSession', {});
  return async (command, parameters) => {
    const answer = await ask(commands[command][1], { ...parameters, sandbox: null });
    return (answer as { value: unknown }).value;
  };
}

/** Generous, because these browsers run beside all others and the computer may be busy. */
const timeout = 30_000;

/** Runs in the page. Returns the middle of a link or button once it can be pressed there. */
function placeOf(name: string) {
  // Answers have a number before their text, courses a line below it.
  const control = [...document.querySelectorAll('a, button')].find(
    ({ textContent: text }) => text.startsWith(name) || text.endsWith(name),
  );
  if (!control || control.matches(':disabled')) return undefined;
  control.scrollIntoView({ block: 'nearest' });
  const { left, top, width, height } = control.getBoundingClientRect();
  const [x, y] = [Math.round(left + width / 2), Math.round(top + height / 2)];
  return control.contains(document.elementFromPoint(x, y)) ? { x, y } : undefined;
}

/** iPhones report each tap of a double tap as a first one. Runs in the page. */
function tapAsOnPhones(time: number) {
  const always = window.matchMedia('all');
  window.matchMedia = () => always;
  Object.defineProperty(UIEvent.prototype, 'detail', { get: () => 1, configurable: true });
  Object.defineProperty(Event.prototype, 'timeStamp', { get: () => time, configurable: true });
}

export class Tab {
  readonly #send: Send;
  #clock = 0;

  constructor(send: Send) {
    this.#send = send;
  }

  open(url: string) {
    return this.#send('open', { url });
  }

  run<Values extends unknown[], Result>(script: (...values: Values) => Result, ...args: Values) {
    const call = `return (${script}).apply(null, arguments)`;
    return this.#send('run', { script: call, args }) as Promise<Result>;
  }

  /** Waits until the page shows this text. */
  async see(text: string) {
    const shown = () => this.run(() => document.body?.textContent);
    await expect.poll(shown, { timeout }).toContain(text);
  }

  /** Presses a link or button, several times without a pause if wanted, even on a busy computer. */
  async press(name: string, times = 1) {
    let place: { x: number; y: number } | undefined;
    // Waits until the control has stopped moving.
    await expect(async () => {
      const before = place;
      place = await this.run(placeOf, name);
      expect(place, name).toBeTruthy();
      expect(place).toEqual(before);
    }).toPass({ intervals: [50], timeout });
    const once = [
      { type: 'pointerDown', button: 0 },
      { type: 'pointerUp', button: 0 },
    ];
    const actions = [{ type: 'pointerMove', ...place }, ...Array(times).fill(once).flat()];
    this.#clock += 1000;
    await this.run(tapAsOnPhones, this.#clock);
    await this.#send('act', { actions: [{ type: 'pointer', id: 'hand', actions }] });
  }

  /** Types into the field that has the focus. */
  async type(text: string) {
    const isReady = () => this.run(() => document.activeElement!.matches('input'));
    await expect.poll(isReady, { timeout }).toBe(true);
    const actions = [...text].flatMap((value) => [
      { type: 'keyDown', value },
      { type: 'keyUp', value },
    ]);
    await this.#send('act', { actions: [{ type: 'key', id: 'keys', actions }] });
  }
}

type Start = (program: string, ...options: string[]) => void;

/** Runs a test in a browser of its own, which is gone afterwards whatever happens. */
export async function inBrowser(
  name: 'Firefox' | 'WebKit',
  program: string,
  test: (tab: Tab) => Promise<void>,
) {
  const folder = mkdtempSync(join(tmpdir(), 'orvix-browser-'));
  const screen = await openScreen();
  let running: ChildProcess | undefined;
  const start: Start = (program, ...options) => {
    running = spawn(program, options, {
      env: { ...process.env, DISPLAY: screen.name, HOME: folder, LANG: 'C.UTF-8' },
      stdio: 'ignore',
      // A process group of its own, to end the browser with all processes that it has started.
      detached: true,
    });
  };
  try {
    const send =
      name === 'Firefox'
        ? await startFirefox(program, start, folder)
        : await startWebKit(program, start, folder);
    await test(new Tab(send));
  } finally {
    if (running?.pid) {
      process.kill(-running.pid, 'SIGKILL');
      await once(running, 'exit');
    }
    screen.close();
    rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
  }
}
