import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { applyPerfTier, detectPerfTier } from './theme-motion';

vi.mock('../core/store', () => ({ useAppStore: {} }));

const root = { dataset: {} as Record<string, string> };
let stored: Record<string, string>;

beforeEach(() => {
  stored = {};
  root.dataset = {};
  vi.stubGlobal('document', { documentElement: root });
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored[key] ?? null,
    setItem: (key: string, value: string) => {
      stored[key] = value;
    },
  });
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

const desktop = { userAgent: 'Mozilla/5.0 (X11; Linux x86_64)', hardwareConcurrency: 8 };
const iphone = (os: string) => `Mozilla/5.0 (iPhone; CPU iPhone OS ${os} like Mac OS X)`;

test.each([
  ['a desktop', desktop, 'high'],
  ['a desktop with few cores', { ...desktop, hardwareConcurrency: 2 }, 'high'],
  ['a data saver', { ...desktop, connection: { saveData: true } }, 'low'],
  ['little memory', { ...desktop, deviceMemory: 2 }, 'low'],
  ['a phone with few cores', { userAgent: 'Linux; Android 13', hardwareConcurrency: 4 }, 'low'],
  ['a phone that tells no cores', { userAgent: 'Linux; Android 13' }, 'high'],
  ['Android 8', { userAgent: 'Linux; Android 8.1.0', hardwareConcurrency: 8 }, 'low'],
  ['iOS 14', { userAgent: iphone('14_8'), hardwareConcurrency: 6 }, 'low'],
  ['iOS 17', { userAgent: iphone('17_2'), hardwareConcurrency: 6 }, 'high'],
])('%s', (_, navigator, tier) => {
  vi.stubGlobal('navigator', navigator);
  expect(detectPerfTier()).toBe(tier);
});

/** Runs the page for four seconds with frames of this length, and returns its tier. */
function live(frameMs: number) {
  vi.useFakeTimers();
  vi.stubGlobal('navigator', desktop);
  vi.stubGlobal('requestAnimationFrame', (draw: () => void) => setTimeout(draw, frameMs));
  applyPerfTier();
  vi.advanceTimersByTime(4000);
  return root.dataset.perf;
}

test('a device that draws slowly is found out and stays in the low tier', () => {
  expect(live(45)).toBe('low');
  expect(stored['ovx.perf']).toBe('low');
});

test('a fast device, and one that drew too few frames to judge, keep the high tier', () => {
  expect(live(16)).toBe('high');
  expect(live(100)).toBe('high');
  expect(stored).toEqual({});
});

test('a tier set by hand is not measured again', () => {
  stored['ovx.perf'] = 'high';
  expect(live(45)).toBe('high');
  stored['ovx.perf'] = 'off';
  expect(live(45)).toBe('high');
});
