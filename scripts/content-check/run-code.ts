import { execFile } from 'node:child_process';
import { cp, mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { promisify } from 'node:util';
import { createContext, runInContext } from 'node:vm';
import type { BrowserContext, Page } from '@playwright/test';
import { Sqlite } from '../../server/data/sqlite';
import { findChromium } from '../setup.mjs';

// `js`, `page`, `sql`, `shell` and `formula` run code, return its output and throw if it fails.

/** How long code may run before it counts as hanging. Generous, as a busy machine is slow. */
const patience = 60_000;

const started = new Set<() => unknown>();

/** Must be called after the last proof: an open browser would keep the course check from ending. */
export async function stopRunners(): Promise<void> {
  const stops = [...started];
  started.clear();
  results.clear();
  browser = undefined;
  idlePages = [];
  repository = undefined;
  await Promise.all(stops.map((stop) => stop()));
}

const results = new Map<string, Promise<string>>();

/** Runs the same code only once: a course's languages mostly share it, and browsers are slow. */
function once(program: unknown[], run: () => Promise<string>): Promise<string> {
  const key = JSON.stringify(program);
  const result = results.get(key) ?? run();
  results.set(key, result);
  return result;
}

/** Prints as the console of a browser does. */
const consoleCode = `
const shown = [];
const look = (value, inside) =>
  typeof value === 'string' ? (inside ? "'" + value + "'" : value)
  : value instanceof Error ? value.name + ': ' + value.message
  : Array.isArray(value) ? '[' + value.map((item) => look(item, true)).join(', ') + ']'
  : value instanceof Promise ? 'Promise'
  : value && typeof value === 'object'
    ? '{' + Object.entries(value).map(([key, item]) => key + ': ' + look(item, true)).join(', ') + '}'
  : String(value);
const print = (...values) => { shown.push(values.map((value) => look(value)).join(' ')); };
globalThis.console = { log: print, error: print, warn: print };`;

/** Runs JavaScript without a page. Timers don't wait, but keep their order; there is no network. */
export function js(code: string): string {
  const context = createContext({}, { microtaskMode: 'afterEvaluate' });
  const run = (text: string) => runInContext(text, context, { timeout: patience / 6 });
  run(`${consoleCode}
let failed, now = 0;
const timers = [];
const fail = (error) => { failed ??= look(error); };
globalThis.setTimeout = (act, wait = 0) => { timers.push({ act, at: now + wait }); };
const nextTimer = () => {
  const next = timers.sort((a, b) => a.at - b.at).shift();
  if (next) { now = next.at; next.act(); }
  return Boolean(next);
};`);
  run(`(async () => {\n${code}\n})().catch(fail)`);
  const deadline = Date.now() + patience / 6;
  while (run('nextTimer()')) if (Date.now() > deadline) throw new Error('the timers never end');
  const failed = run('failed');
  if (failed) throw new Error(failed);
  return run(`shown.join('\\n')`);
}

let browser: Promise<BrowserContext> | undefined;
/** Pages to use again: opening a new one takes far longer than loading another document into it. */
let idlePages: Page[] = [];

async function startBrowser(): Promise<BrowserContext> {
  const { chromium } = await import('@playwright/test');
  const opened = await chromium.launch({
    executablePath: findChromium(),
    timeout: patience,
  });
  started.add(() => opened.close());
  const context = await opened.newContext();
  context.setDefaultTimeout(patience);
  return context;
}

const site = 'https://site.example/';

/**
 * Loads this HTML as https://site.example/ and runs JavaScript on the page, which is 1280 pixels
 * wide unless told otherwise. The server there sends these headers and has no other files. Requests
 * to any other server fail.
 */
export function page(html: string, code: string, options: PageOptions = {}): Promise<string> {
  return once(['page', html, code, options], () => runOnPage(html, code, options));
}

interface PageOptions {
  width?: number;
  headers?: Record<string, string>;
}

async function runOnPage(
  html: string,
  code: string,
  { width = 1280, headers = {} }: PageOptions,
): Promise<string> {
  browser ??= startBrowser();
  const context = await browser;
  const opened = idlePages.pop() ?? (await context.newPage());
  await opened.route('**', (route) => {
    const url = route.request().url();
    const contentType = 'text/html; charset=utf-8';
    if (url === site) return route.fulfill({ body: html, contentType, headers });
    return url.startsWith(site) ? route.fulfill({ status: 404 }) : route.abort();
  });
  await opened.setViewportSize({ width, height: 800 });
  await opened.goto(site);
  // An alert that opens while the next document loads is never closed, and hangs the page.
  const run = opened.evaluate(
    `(async () => {localStorage.clear();globalThis.alert = () => {};${consoleCode}\n${code}\n;return shown.join('\\n');})()`,
  );
  // A page that hangs isn't used again. It ends with the browser.
  const shown = await Promise.race([run, tooLate()]);
  await opened.unroute('**');
  idlePages.push(opened);
  return String(shown);
}

async function tooLate(): Promise<never> {
  await wait(patience, undefined, { ref: false });
  throw new Error('the page hangs');
}

/** The rows of a query's answer, with `|` between the columns. */
export function sql(tables: string, query: string): string {
  const database = new Sqlite(':memory:');
  try {
    database.exec(tables);
    const rows = database.prepare(query).raw().all() as unknown[][];
    return rows.map((row) => row.join('|')).join('\n');
  } finally {
    database.close();
  }
}

/**
 * Runs commands in the folder of a Git repository and returns what they print. The repository's
 * branch `main` has one commit with the file `index.html`, and so has its remote `origin`. The
 * first command that fails ends the run.
 */
export function shell(commands: string): Promise<string> {
  return once(['shell', commands], () => runInRepository(commands));
}

async function runInRepository(commands: string): Promise<string> {
  repository ??= prepareRepository();
  const home = await mkdtemp(join(tmpdir(), 'course-check-'));
  try {
    await cp(await repository, home, { recursive: true });
    return await bash(home, `cd work\n${commands}`);
  } finally {
    await rm(home, { recursive: true, force: true });
  }
}

let repository: Promise<string> | undefined;

async function prepareRepository(): Promise<string> {
  const home = await mkdtemp(join(tmpdir(), 'course-check-'));
  started.add(() => rm(home, { recursive: true, force: true }));
  await bash(
    home,
    `git config --global user.name Lola
git config --global user.email lola@site.example
git config --global init.defaultBranch main
git init --quiet --bare origin.git
git init --quiet work
cd work
echo '<h1>Orvix</h1>' > index.html
git add .
git commit --quiet -m Start
git remote add origin ../origin.git
git push --quiet -u origin main`,
  );
  return home;
}

/** Runs commands without the user's own settings, and without input that they could wait for. */
async function bash(home: string, commands: string): Promise<string> {
  const { stdout } = await promisify(execFile)('bash', ['-ec', `exec < /dev/null\n${commands}`], {
    cwd: home,
    timeout: patience,
    env: {
      PATH: process.env.PATH,
      SystemRoot: process.env.SystemRoot,
      HOME: home,
      LC_ALL: 'C',
      GIT_CONFIG_NOSYSTEM: '1',
      GIT_ALLOW_PROTOCOL: 'file',
      GIT_EDITOR: 'true',
      // Without the sample hooks, a repository is copied much faster.
      GIT_TEMPLATE_DIR: '',
    },
  });
  return stdout.trim();
}

/**
 * The value of a spreadsheet formula. The cells stand in lines, with `|` between the columns; a date
 * is the number of its day, as in a cell without a format.
 */
export async function formula(cells: string, text: string): Promise<string> {
  const { HyperFormula } = await import('hyperformula');
  const rows = cells.split('\n').map((line) => line.split('|').map((cell) => cell.trim()));
  const sheet = HyperFormula.buildFromArray(rows, { licenseKey: 'gpl-v3' });
  // The engine only knows TRUE and FALSE as functions, with brackets.
  const value = sheet.calculateFormula(text.replace(/\b(TRUE|FALSE)\b(?!\()/g, '$1()'), 0);
  sheet.destroy();
  const say = (cell: unknown) => {
    if (typeof cell === 'boolean') return String(cell).toUpperCase();
    return cell && typeof cell === 'object' && 'value' in cell ? cell.value : (cell ?? '');
  };
  return Array.isArray(value)
    ? value.map((row) => row.map(say).join('|')).join('\n')
    : String(say(value));
}
