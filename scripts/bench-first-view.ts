// Measures how long a learner on a cheap phone waits for the page and for the first exercises.
// After npm run build: npx tsx scripts/bench-first-view.ts
// To compare builds, name their folders: … bench-first-view.ts /tmp/dist-before dist
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { type BrowserContext, chromium, type Page } from '@playwright/test';
import { lesson } from '../app/i18n/ru/lesson';
import { welcome } from '../app/i18n/ru/welcome';
import { answer, exercisesOf, shownExercise } from '../e2e/play';
import { findChromium, root } from './setup.mjs';

const visits = Number(process.env.VISITS ?? 9);
const builds = process.argv.length > 2 ? process.argv.slice(2) : ['dist'];

/** Milliseconds by printed row: the learner's wait, and how long the main thread was busy. */
type Times = Record<string, { waited: number; busy: number }[]>;

/** Runs in the page: waits until a link or button is there and presses it at once. */
function installRobot() {
  const findElement = (wanted: string) =>
    /^[[:]/.test(wanted)
      ? document.querySelector<HTMLElement>(wanted)
      : [...document.querySelectorAll<HTMLElement>('a, button')].find(
          (element) => element.textContent.includes(wanted) && element.getClientRects().length > 0,
        );
  const robot = {
    /** Resolves once the element is drawn. `wanted` is a selector or a link's or button's text. */
    drawn: (wanted: string) =>
      new Promise<number>((done) => {
        const look = () => {
          if (!findElement(wanted)) return false;
          observer.disconnect();
          requestAnimationFrame(() => setTimeout(() => done(performance.now())));
          return true;
        };
        const observer = new MutationObserver(look);
        if (!look()) {
          observer.observe(document, { childList: true, subtree: true, characterData: true });
        }
      }),
    async press(...texts: string[]) {
      for (const text of texts) {
        await robot.drawn(text);
        findElement(text)!.click();
      }
    },
  };
  Object.assign(globalThis, { robot });
}

/**
 * Opens the page, presses all of these elements but the last, and returns the milliseconds until
 * that one is drawn. The page logs them: asking it for them would take a slow phone 100 ms.
 */
async function openedAfter(page: Page, address: string, ...way: string[]) {
  await page.addInitScript(async (way) => {
    await robot.press(...way.slice(0, -1));
    console.debug(await robot.drawn(way.at(-1)!));
  }, way);
  const report = page.waitForEvent('console', (message) => message.type() === 'debug');
  await page.goto(address, { waitUntil: 'commit' });
  return Number((await report).text());
}

declare const robot: {
  drawn(wanted: string): Promise<number>;
  press(...texts: string[]): Promise<void>;
};
declare let verdict: Promise<number>;
declare let appThere: Promise<number>;

/** The buttons from the welcome screen to the first exercise. */
const way = [welcome.start, 'Python', lesson.gotIt];

/** 4 times slower processor, 1.6 Mbit/s, 150 ms for each round trip. */
async function slowPage(context: BrowserContext, times: Times) {
  const page = await context.newPage();
  // tsx wraps functions in a helper, `__name`, which the page doesn't have.
  await page.addInitScript('globalThis.__name = (value) => value');
  await page.addInitScript(installRobot);
  const devtools = await context.newCDPSession(page);
  // Counts the thread's own processor time, which other programs hardly change.
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' });
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await devtools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: 150,
    downloadThroughput: 200_000,
    uploadThroughput: 94_000,
  });
  const busyTime = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
  const measure = async (row: string, wait: () => Promise<number>) => {
    const before = await busyTime();
    const waited = await wait();
    times[row] = [...(times[row] ?? []), { waited, busy: (await busyTime()) - before }];
  };
  return { page, measure };
}

type Visit = (context: BrowserContext, address: string, times: Times) => Promise<void>;

/** Somebody new reads the first screen, begins and answers a few exercises. */
const readAndBegin: Visit = async (context, address, times) => {
  const { page, measure } = await slowPage(context, times);
  await measure('welcome screen ready', () => openedAfter(page, address, welcome.start));
  // The service worker keeps the processor busy for a while when it starts.
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => {}));
  await page.waitForTimeout(1500);
  await measure('welcome screen to the first exercise', () =>
    page.evaluate(
      async ([way, check]) => {
        const begin = performance.now();
        await robot.press(...way);
        return (await robot.drawn(check)) - begin;
      },
      [way, lesson.check] as const,
    ),
  );

  const exercises = await exercisesOf('python');
  for (let i = 0; i < 4; i++) {
    await page.waitForTimeout(500);
    await answer(page, (await shownExercise(page, exercises))!, undefined, i !== 1);
    await page.evaluate(() => {
      const press = async ({ timeStamp }: Event) => {
        verdict = robot.drawn('[role="status"] h2').then((at) => at - timeStamp);
      };
      addEventListener('click', press, { once: true, capture: true });
    });
    await measure('pressing "Check" to the verdict', async () => {
      await page.getByRole('button', { name: lesson.check }).click();
      return page.evaluate(() => verdict);
    });
    await page.getByRole('button', { name: lesson.next }).click();
  }
};

const beginAtOnce: Visit = async (context, address, times) => {
  const { page, measure } = await slowPage(context, times);
  await measure('the same for somebody who clicks at once, from opening the page', () =>
    openedAfter(page, address, ...way, lesson.check),
  );
};

const comeBack: Visit = async (context, address, times) => {
  const unit = '[href^="#/guide/"]';
  for (const row of ['learn screen, cold start', 'learn screen, second visit']) {
    const { page, measure } = await slowPage(context, times);
    // The first unit link may belong to the copy of the learn path that the start page shows until
    // the app has started. `data-start` is gone once the app is there.
    await page.addInitScript((unit) => {
      appThere = robot.drawn(`:root:not([data-start]) ${unit}`);
    }, unit);
    await measure(row, () => openedAfter(page, address, unit));
    await measure(`${row}, until the app is there`, () => page.evaluate(() => appThere));
    await page.waitForFunction(() => navigator.serviceWorker.controller !== null);
    // Gives the page time to store a copy of the learn path for the next visit.
    await page.waitForTimeout(5000);
    await page.close();
  }
};

/** Registers a learner with a few finished lessons and returns their device's browser storage. */
async function learner(address: string) {
  const done = Object.fromEntries(
    Array.from({ length: 6 }, (_, n) => [`python/${n}`, { best: 1, times: 1, at: 1 }]),
  );
  const answer = await fetch(`${address}api/auth/register`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'X-Device': 'device-of-the-measured-learner' },
    body: JSON.stringify({
      ...{ phone: '+998901234567', password: 'humo-va-bitbek', name: 'Малика Юсупова' },
      ...{ birthDate: '2000-03-14', consent: true, locale: 'ru' },
      import: {
        // The server only takes over lessons if `days` names a day on which they were learnt.
        state: {
          ...{ xp: 240, coins: 90, days: { '2026-01-05': 240 } },
          courses: { python: { done, skipped: [] } },
        },
        profile: { course: 'python', courses: ['python'] },
      },
    }),
  });
  const { token, profile, state } = await answer.json();
  const own = (name: string, value: unknown) => ({
    name: `ovx.u.${profile.id}.${name}`,
    value: JSON.stringify(value),
  });
  const session = JSON.stringify({ token, mode: 'server', userId: profile.id });
  const localStorage = [
    { name: 'ovx.session', value: session },
    own('profile', profile),
    own('base', state),
  ];
  return { cookies: [], origins: [{ origin: new URL(address).origin, localStorage }] };
}

async function serve(folder: string) {
  const port = 20_000 + Math.floor(Math.random() * 20_000);
  const data = mkdtempSync(join(tmpdir(), 'orvix-bench-'));
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    cwd: root,
    env: {
      ...process.env,
      ...{ PORT: String(port), ORVIX_DATA: data, ORVIX_PAGE: resolve(folder) },
    },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await new Promise((ready) => server.stdout.once('data', ready));
  const address = `http://localhost:${port}/`;
  const stop = () => {
    server.kill();
    rmSync(data, { recursive: true, force: true });
  };
  return { folder, address, storageState: await learner(address), times: {} as Times, stop };
}

const median = (times: number[]) => times.toSorted((a, b) => a - b)[Math.floor(times.length / 2)]!;

const served = await Promise.all(builds.map(serve));
const browser = await chromium.launch({ executablePath: findChromium() });
for (let i = 0; i < visits; i++) {
  // The first build of a round is up to a tenth faster, so the builds take turns at being first.
  const first = i % served.length;
  for (const { address, storageState, times } of [
    ...served.slice(first),
    ...served.slice(0, first),
  ]) {
    for (const visit of [readAndBegin, beginAtOnce, comeBack]) {
      const context = await browser.newContext({
        ...{ viewport: { width: 390, height: 844 }, locale: 'ru-RU' },
        storageState: visit === comeBack ? storageState : undefined,
      });
      await visit(context, address, times);
      await context.close();
    }
  }
}

const figure = (times: number[]) => `${Math.round(median(times))} ms`.padStart(9);
for (const { folder, times } of served) {
  console.log(`${folder}\n     wait     busy`);
  for (const [row, all] of Object.entries(times)) {
    const waited = figure(all.map((time) => time.waited));
    console.log(`${waited}${figure(all.map((time) => time.busy))}  ${row}`);
  }
}
await browser.close();
for (const { stop } of served) stop();
