import { beforeEach, expect, test, vi } from 'vitest';
import { addDays, dayKey } from '../engine/days';
import { hashPassword, localAccounts } from './local-accounts';

const phone = '+998901234567';

beforeEach(() => {
  const stored = new Map<string, string>();
  vi.stubGlobal('localStorage', {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, text: string) => void stored.set(key, text),
  });
});

// The blank at the end, which nobody sees behind the dots, is no part of the password.
const register = (number: string, birthDate = '2000-02-29') =>
  localAccounts.register(number, 'Aziza', 'correct horse ', 'uz', birthDate);

test('accounts made at the same moment are all kept, but only one of each phone number', async () => {
  const made = await Promise.allSettled([phone, phone, '+998907654321'].map((n) => register(n)));
  const taken = made.filter(({ status }) => status === 'rejected');
  expect(taken).toMatchObject([{ reason: { code: 'phoneTaken' } }]);
  for (const number of [phone, '+998907654321']) {
    const { profile } = await localAccounts.login(number, 'correct horse', 'uz');
    expect(profile).toMatchObject({ phone: number, ageGroup: 'adults', needsBirthDate: false });
  }
});

test('a wrong password and an unknown number are answered alike', async () => {
  await register(phone);
  const refused = { code: 'wrongCredentials' };
  await expect(localAccounts.login(phone, 'wrong horse', 'uz')).rejects.toMatchObject(refused);
  await expect(localAccounts.login('+7', 'correct horse', 'uz')).rejects.toMatchObject(refused);
});

test('children may come from their sixth birthday on', async () => {
  const sixToday = `${Number(dayKey(Date.now()).slice(0, 4)) - 6}${dayKey(Date.now()).slice(4)}`;
  await expect(register(phone, addDays(sixToday, 1))).rejects.toMatchObject({ code: 'tooYoung' });
  expect((await register(phone, sixToday)).profile.ageGroup).toBe('kids');
});

test('passwords are stored as PBKDF2 with SHA-256 and 60,000 rounds', async () => {
  const { pbkdf2Sync } = await import('node:crypto');
  const expected = pbkdf2Sync('парол', 'salt', 60_000, 32, 'sha256').toString('hex');
  expect(await hashPassword('парол', 'salt')).toBe(expected);
});
