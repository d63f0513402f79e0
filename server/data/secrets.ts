import { createHash, createHmac, timingSafeEqual } from 'node:crypto';
import type { Server } from './server';

const base36 = '0123456789abcdefghijklmnopqrstuvwxyz';
// For codes that people read aloud and type: without 0 and O, 1 and I.
const codeLetters = '23456789ABCDEFGHJKLMNPQRSTUVWXYZ';

function randomText(server: Server, letters: string, length: number): string {
  let text = '';
  while (text.length < length) {
    // Leaves out the highest bytes: with them the first letters would come up more often.
    const fair = 256 - (256 % letters.length);
    for (const byte of server.random(length)) {
      if (byte < fair && text.length < length) text += letters[byte % letters.length];
    }
  }
  return text;
}

export function newId(server: Server, prefix: string, length = 16): string {
  return prefix + randomText(server, base36, length);
}

/** The same request gets the same id: sent again after a lost answer, it creates nothing twice. */
export function idOfRequest(
  server: Server,
  prefix: string,
  userId: string,
  request: string | undefined,
  length = 16,
): string {
  if (!request) return newId(server, prefix, length);
  return prefix + hashOf(`${userId} ${request}`).slice(0, length);
}

export function newReferralCode(server: Server): string {
  return randomText(server, codeLetters, 6);
}

/** Printed on the certificate. Without the letter O it never begins with DEMO, like a demo's. */
export function newCertificateId(server: Server): string {
  return [1, 2, 3].map(() => randomText(server, codeLetters, 4)).join('-');
}

export function newToken(server: Server): string {
  return server.random(32).toString('base64url');
}

export function hashOf(secret: string | Uint8Array): string {
  return createHash('sha256').update(secret).digest('hex');
}

/** Takes equally long wherever the two differ, so nobody can find a secret out letter by letter. */
export function isSameSecret(given: string, wanted: string): boolean {
  return timingSafeEqual(Buffer.from(hashOf(given)), Buffer.from(hashOf(wanted)));
}

/**
 * For texts of which there are few, such as networks: with a copy of the database, one could try
 * them all out against a plain hash, but not without the key.
 */
export function keyedHash({ keys }: Pick<Server, 'keys'>, text: string): string {
  return createHmac('sha256', keys.hashes).update(text).digest('hex');
}
