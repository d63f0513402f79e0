import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { type Browser, test as base, chromium, expect, type Page } from '@playwright/test';
// @ts-expect-error plain JavaScript, so that it runs before anything is installed
import { desktopRunner, ensureDesktop } from '../scripts/desktop-program.mjs';
import { openScreen, randomPort } from './machine';
import { password } from './people';

const { name, command } = desktopRunner({ fetch: false });
export const desktopName: string = name;

/**
 * Replaces the commands with which the program reaches the system. Each writes down its arguments
 * and answers like a person who clicks on every notification and agrees to everything.
 */
function systemCommands(folder: string) {
  mkdirSync(folder);
  const record = (log: string, names: string[], answer: string) => {
    const file = join(folder, log);
    writeFileSync(file, '');
    for (const name of names) {
      const script = `#!/bin/sh\nprintf '%s\\n' "$*" >> '${file}'\necho ${answer}\n`;
      writeFileSync(join(folder, name), script, { mode: 0o755 });
    }
    return () => readFileSync(file, 'utf8').split('\n').slice(0, -1);
  };
  return {
    openedOutside: record('opened.log', ['xdg-open', 'xdg-email'], ''),
    notifications: record('notifications.log', ['notify-send'], 'open'),
    questions: record('questions.log', ['zenity'], ''),
  };
}

export class Desktop {
  readonly #folder = mkdtempSync(join(tmpdir(), 'orvix-desktop-'));
  readonly #commands = join(this.#folder, 'commands');
  readonly #program: string;
  readonly #env: NodeJS.ProcessEnv;
  readonly #running: ChildProcess[] = [];
  readonly #connections: Browser[] = [];
  readonly openedOutside: () => string[];
  readonly notifications: () => string[];
  readonly questions: () => string[];

  constructor(program: string, display: string | undefined) {
    this.#program = program;
    const commands = systemCommands(this.#commands);
    this.openedOutside = commands.openedOutside;
    this.notifications = commands.notifications;
    this.questions = commands.questions;
    this.#env = {
      ...process.env,
      ...(display && { DISPLAY: display }),
      PATH: [this.#commands, process.env.PATH].join(delimiter),
    };
  }

  /** From the next start on, the program's clock begins at this time of today. */
  setClock(h: number, m: number, s: number) {
    const shift = new Date().setHours(h, m, s, 0) - Date.now();
    const clock = `const Real = Date;
      Date = class extends Real {
        constructor(...parts) { parts.length ? super(...parts) : super(Real.now() + ${shift}); }
        static now() { return Real.now() + ${shift}; }
      };`;
    this.#env.NODE_OPTIONS = `--import=data:text/javascript,${encodeURIComponent(clock)}`;
  }

  start(...args: string[]): ChildProcess {
    const [file, ...rest] = command;
    const profile = `--user-data-dir=${join(this.#folder, 'profile')}`;
    const program = spawn(file, [...rest, this.#program, profile, ...args], {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: this.#env,
    });
    this.#running.push(program);
    return program;
  }

  /** Starts the program and gives its page. */
  async open(...args: string[]): Promise<Page> {
    const port = randomPort();
    this.start(`--remote-debugging-port=${port}`, ...args);
    let browser: Browser;
    await expect(async () => {
      const address = `http://127.0.0.1:${port}`;
      browser = await chromium.connectOverCDP(address, { noDefaults: true });
    }).toPass();
    this.#connections.push(browser!);
    // Keeps this connection: a second one would answer the page's dialogs before the program does.
    const page = () => browser.contexts()[0]?.pages()[0];
    await expect.poll(() => page()?.url()).toContain('orvix/index.html');
    return page()!;
  }

  /** Starts the program a second time, which hands its link to the first. */
  async follow(link: string) {
    expect(await once(this.start(link), 'exit')).toEqual([0, null]);
  }

  async signIn(page: Page, phone: string) {
    await page.getByRole('button', { name: 'RU' }).click();
    await this.follow('orvix://auth/login');
    await page.getByLabel('Телефон или логин').fill(phone);
    await page.getByLabel('Пароль', { exact: true }).fill(password);
    await page.getByRole('button', { name: 'Войти' }).click();
    await expect(page.getByRole('heading', { name: 'Python', level: 1 })).toBeVisible();
  }

  async close() {
    for (const program of this.#running.splice(0)) {
      if (program.exitCode !== null || program.signalCode) continue;
      program.kill();
      await once(program, 'exit');
    }
    // The next test would try to trace a window whose end isn't known yet.
    for (const browser of this.#connections.splice(0)) await browser.close();
  }

  async remove() {
    await this.close();
    rmSync(this.#folder, { recursive: true, force: true });
  }
}

export const test = base.extend<{ desktop: Desktop }, { program: string; display?: string }>({
  program: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright only accepts an object pattern here
    async ({}, use, { project }) => {
      const folder = mkdtempSync(join(tmpdir(), 'orvix-program-'));
      ensureDesktop(join(folder, 'program'), project.use.baseURL);
      await use(join(folder, 'program'));
      rmSync(folder, { recursive: true, force: true });
    },
    { scope: 'worker' },
  ],
  display: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright only accepts an object pattern here
    async ({}, use) => {
      const screen = await openScreen();
      await use(screen.name);
      screen.close();
    },
    { scope: 'worker' },
  ],
  desktop: async ({ program, display }, use) => {
    const desktop = new Desktop(program, display);
    await use(desktop);
    await desktop.remove();
  },
});
