import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Reminder } from './reminder';

let folder: string;
let file: string;
let shown: string[];

beforeEach(() => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  vi.useFakeTimers();
  folder = mkdtempSync(join(tmpdir(), 'orvix-reminder-'));
  file = join(folder, 'reminder.json');
  shown = [];
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  rmSync(folder, { recursive: true });
});

const setClock = (time: string) => vi.setSystemTime(new Date(time));
const clock = () => new Date().toLocaleString('sv').slice(5, 16);
const start = () => new Reminder(file, () => shown.push(clock()));
const pass = (hours: number) => vi.advanceTimersByTime(hours * 3_600_000);

/** The machine sleeps until this time: the clock moves on, but timers don't run. */
function sleepUntil(time: string, reminder: Reminder) {
  setClock(time);
  reminder.check();
}

test('it comes once a day at its local time, also when the clocks are changed', () => {
  setClock('2026-03-27T12:00');
  const reminder = start();
  reminder.set({ on: true, h: 2, m: 30 });
  pass(72);
  // There is no 2:30 on the 29th.
  expect(shown).toEqual(['03-28 02:30', '03-29 03:30', '03-30 02:30']);

  setClock('2026-10-24T12:00');
  reminder.set({ on: true, h: 2, m: 30 });
  pass(48);
  // The 25th has 2:30 twice.
  expect(shown.slice(3)).toEqual(['10-25 02:30', '10-26 02:30']);
});

test('moved on a day on which it has come, it comes at the new time on the next', () => {
  setClock('2026-05-04T18:00');
  const reminder = start();
  reminder.set({ on: true, h: 20, m: 0 });
  reminder.set({ on: true, h: 19, m: 0 });
  pass(2);
  reminder.set({ on: true, h: 21, m: 15 });
  pass(26);
  reminder.set({ on: false, h: 21, m: 15 });
  pass(48);
  expect(shown).toEqual(['05-04 19:00', '05-05 21:15']);
  expect(JSON.parse(readFileSync(file, 'utf8'))).toEqual({
    on: false,
    h: 21,
    m: 15,
    lastShown: '2026-05-05',
  });
});

describe('due while the machine slept, it comes', () => {
  test.each([
    ['2026-05-04T18:59', ['05-04 19:00']],
    ['2026-05-04T22:10', ['05-04 22:10', '05-05 19:00']],
    ['2026-05-05T08:00', ['05-05 19:00']],
    ['2026-05-05T20:00', ['05-06 19:00']],
  ])('on waking at %s: %s', (wakes, times) => {
    setClock('2026-05-04T12:00');
    const reminder = start();
    reminder.set({ on: true, h: 19, m: 0 });
    sleepUntil(wakes, reminder);
    pass(24);
    expect(shown).toEqual(times);
  });
});

test('after a restart it neither comes again nor is made up for', () => {
  setClock('2026-05-04T18:59');
  start().set({ on: true, h: 19, m: 0 });
  pass(0.1);
  vi.clearAllTimers();
  setClock('2026-05-04T18:30');
  start();
  pass(2);
  vi.clearAllTimers();
  setClock('2026-05-05T19:30');
  start();
  pass(24);
  expect(shown).toEqual(['05-04 19:00', '05-06 19:00']);
});

test('a clock that is put forward delays it by an hour at most', () => {
  setClock('2026-05-04T08:00');
  start().set({ on: true, h: 19, m: 0 });
  setClock('2026-05-04T18:30');
  pass(1);
  expect(shown).toEqual(['05-04 19:30']);
});

test.each([
  ['{"on":true}', ['05-04 19:00', '05-05 19:00']],
  ['{"on":true,"h":"x","m":99,"lastShown":7}', ['05-04 19:59', '05-05 19:59']],
  ['{"on":true,"h":25.6,"m":-0.5}', ['05-04 23:00', '05-05 23:00']],
  ['{"on":true,"h":8', []],
  ['null', []],
])('the file %s gives %j', (text, times) => {
  writeFileSync(file, text);
  setClock('2026-05-04T12:00');
  start();
  pass(48);
  expect(shown).toEqual(times);
});

test('without a file that can be written it works until the program ends', () => {
  setClock('2026-05-04T12:00');
  file = join(folder, 'missing', 'reminder.json');
  start().set({ on: true, h: 19, m: 0 });
  pass(48);
  expect(shown).toEqual(['05-04 19:00', '05-05 19:00']);
});
