import { randomBytes } from 'node:crypto';
import { expect, test } from 'vitest';
import { passwordCost } from '../test-server';
import { hashList, hashPassword, isPassword } from './passwords';

test('whoever signs in while a school gets its passwords is in before them', async () => {
  const server = { random: randomBytes, passwordCost: { ...passwordCost, N: 1024 } };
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
