import { readFileSync, renameSync, writeFileSync } from 'node:fs';

export interface ReminderPrefs {
  on: boolean;
  h: number;
  m: number;
  /** The local day on which it was last shown, such as 2026-03-09; empty before the first time. */
  lastShown: string;
}

const defaults: ReminderPrefs = { on: false, h: 19, m: 0, lastShown: '' };

/** The longest timer: the clock or time zone may be changed meanwhile, so check every hour. */
const longestWait = 3_600_000;

function num(value: unknown, min: number, max: number, fallback: number): number {
  if (typeof value !== 'number' || !Number.isFinite(value)) return fallback;
  return Math.min(max, Math.max(min, Math.round(value)));
}

function setting(value: object) {
  const { on, h, m } = value as Record<string, unknown>;
  return { on: Boolean(on), h: num(h, 0, 23, defaults.h), m: num(m, 0, 59, defaults.m) };
}

function localDay(date: Date): string {
  const parts = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return parts.map((part) => String(part).padStart(2, '0')).join('-');
}

function nextReminder({ h, m, lastShown }: ReminderPrefs, now: Date): Date {
  // From the calendar, not by adding hours: a day can have 23 or 25 of them.
  const on = (day: number) => new Date(now.getFullYear(), now.getMonth(), day, h, m);
  const today = on(now.getDate());
  return today > now && lastShown !== localDay(now) ? today : on(now.getDate() + 1);
}

/** The daily reminder. Stored in a file, it also works after a restart and without an open page. */
export class Reminder {
  readonly #file: string;
  readonly #show: () => void;
  #prefs = defaults;
  #due: Date | undefined;
  #timer: NodeJS.Timeout | undefined;

  constructor(file: string, show: () => void) {
    this.#file = file;
    this.#show = show;
    this.#load();
    this.#schedule();
  }

  set(value: object) {
    this.#prefs = { ...this.#prefs, ...setting(value) };
    this.#save();
    this.#schedule();
  }

  /** Called by the timer, and when the system wakes: timers stand still while it sleeps. */
  check() {
    const now = new Date();
    const today = localDay(now);
    // A reminder of an earlier day is skipped: after waking, it would come at any hour of the day.
    if (this.#due && now >= this.#due && localDay(this.#due) === today) {
      this.#prefs = { ...this.#prefs, lastShown: today };
      this.#save();
      this.#show();
    }
    this.#schedule();
  }

  #schedule() {
    clearTimeout(this.#timer);
    this.#due = this.#prefs.on ? nextReminder(this.#prefs, new Date()) : undefined;
    if (!this.#due) return;
    const rest = Math.max(0, this.#due.getTime() - Date.now());
    this.#timer = setTimeout(() => this.check(), Math.min(rest, longestWait));
  }

  #load() {
    try {
      const stored: unknown = JSON.parse(readFileSync(this.#file, 'utf8'));
      if (typeof stored !== 'object' || stored === null) return;
      const { lastShown } = stored as Record<string, unknown>;
      this.#prefs = {
        ...stored,
        ...setting(stored),
        lastShown: typeof lastShown === 'string' ? lastShown : '',
      };
    } catch {
      // The file is missing or broken: the reminder stays off until the page sets it again.
    }
  }

  #save() {
    try {
      // Write another file and rename it, so that a crash can't leave half a file.
      writeFileSync(`${this.#file}.new`, JSON.stringify(this.#prefs));
      renameSync(`${this.#file}.new`, this.#file);
    } catch {
      // The folder can't be written to: the reminder works until the program ends.
    }
  }
}
