import { randomBytes } from 'node:crypto';
import { expect, test } from 'vitest';
import { passwordCost } from '../test-server';
import { hashList, hashPassword, isPassword } from './passwords';

const server = { random: randomBytes, passwordCost: { ...passwordCost, N: 1024 } };

test('guesses from a hundred networks don’t stand before a device that the account knows', async () => {
  const stored = await hashPassword(server, 'secret1');
  let guessed = 0;
  const guesses = Array.from({ length: 100 }, async (_, n) => {
    await isPassword(server, 'wrong', stored, { network: `203.0.113.${n}` });
    guessed += 1;
  });
  await isPassword(server, 'secret1', stored, { device: 'phone' });
  expect(guessed).toBeLessThan(20);
  await Promise.all(guesses);
});

test('whoever signs in while a school gets its passwords is in before them', async () => {
  const stored = await hashPassword(server, 'secret1');
  const done: string[] = [];
  const passwords = Array.from({ length: 20 }, (_, i) => `password ${i}`);
  const list = hashList(server, passwords, 'school').then((hashes) => {
    done.push('list');
    return hashes;
  });
  const signIns = Array.from({ length: 4 }, async () => {
    done.push(`${await isPassword(server, 'secret1', stored)}`);
  });
  await Promise.all(signIns);
  const hashes = await list;
  expect(done).toEqual(['true', 'true', 'true', 'true', 'list']);
  expect(await isPassword(server, 'password 19', hashes[19]!)).toBe(true);
});
