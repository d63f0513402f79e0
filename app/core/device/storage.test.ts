import { expect, test, vi } from 'vitest';
import { randomId } from './ids';
import { forgetsOnClose, loadJson, removeKey, saveJson, saveView } from './storage';

test('storage that is full or closed loses nothing until the page closes', () => {
  const stored = new Map([['ovx.a', '1']]);
  let isFull = true;
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => {
      if (isFull) throw new DOMException('full', 'QuotaExceededError');
      stored.set(key, text);
    },
    removeItem: (key: string) => stored.delete(key),
  });
  saveJson('ovx.a', 2);
  expect(loadJson('ovx.a', 0)).toBe(2);
  expect(forgetsOnClose()).toBe(true);
  isFull = false;
  saveJson('ovx.a', 3);
  expect(forgetsOnClose()).toBe(false);
  stored.set('ovx.a', '4'); // another window
  expect(loadJson('ovx.a', 0)).toBe(4);
  isFull = true;
  saveJson('ovx.b', 5);
  isFull = false; // removing the next key makes room
  removeKey('ovx.a');
  expect(loadJson('ovx.a', 0)).toBe(0);
  expect(stored.get('ovx.b')).toBe('5');
  stored.set('ovx.a', 'not JSON');
  expect(loadJson('ovx.a', 0)).toBe(0);
});

test('what only makes the next start faster gives way to progress', () => {
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    setItem: (key: string, text: string) => {
      if (stored.size === 1 && !stored.has(key)) throw new DOMException('', 'QuotaExceededError');
      stored.set(key, text);
    },
    removeItem: (key: string) => stored.delete(key),
  });
  saveView({ html: '<main>' });
  expect(stored.size).toBe(1);
  saveJson('ovx.u.guest.base', 1);
  expect([...stored]).toEqual([['ovx.u.guest.base', '1']]);
  saveView({ html: '<main>' });
  expect(forgetsOnClose()).toBe(false);
});

test('ids are the prefix and 16 digits or letters', () => {
  const ids = Array.from({ length: 500 }, () => randomId('e'));
  expect(ids.filter((id) => !/^e[0-9a-z]{16}$/.test(id))).toEqual([]);
  expect(new Set(ids).size).toBe(500);
});
