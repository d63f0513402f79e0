import { afterEach, expect, it, vi } from 'vitest';
import { addDays, dayKey, daysBetween, isDayKey, weekStart } from './days';

afterEach(() => vi.unstubAllEnvs());

it('names the local date, which can be ahead of the UTC date', () => {
  vi.stubEnv('TZ', 'Asia/Tashkent');
  expect(dayKey(Date.UTC(2025, 2, 9, 19, 30))).toBe('2025-03-10');
});

it('counts in calendar days, also where the clocks change', () => {
  vi.stubEnv('TZ', 'Europe/Berlin');
  expect(addDays('2024-02-28', 2)).toBe('2024-03-01');
  expect(addDays('2025-01-01', -1)).toBe('2024-12-31');
  expect(addDays('2025-01-10', -3)).toBe('2025-01-07');
  expect(addDays('2025-03-29', 2)).toBe('2025-03-31');
  expect(daysBetween('2025-03-31', '2025-03-29')).toBe(2);
  expect(daysBetween('2025-03-29', '2025-03-31')).toBe(-2);
});

it('begins the week on Monday', () => {
  expect(['2025-01-06', '2025-01-08', '2025-01-12'].map(weekStart)).toEqual([
    '2025-01-06',
    '2025-01-06',
    '2025-01-06',
  ]);
});

it('takes only dates that the calendar has', () => {
  expect(isDayKey('2024-02-29')).toBe(true);
  for (const value of [
    '2025-02-29',
    '2025-2-1',
    '2025-13-01',
    '0050-01-01',
    '__proto__',
    20250101,
  ]) {
    expect(isDayKey(value), String(value)).toBe(false);
  }
});
