import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { ServerKeys } from './keys';

const cipher = 'aes-256-gcm';
const ivBytes = 12;
const tagBytes = 16;
// A shorter one would be easier to forge.
const options = { authTagLength: tagBytes };

// For secrets that the server has to know again, unlike passwords. `name` says what it is: locked for
// one thing, a text opens as nothing else.

export function lock({ secrets }: Pick<ServerKeys, 'secrets'>, name: string, text: string): string {
  const iv = randomBytes(ivBytes);
  const locked = createCipheriv(cipher, secrets, iv, options).setAAD(Buffer.from(name));
  const bytes = [locked.update(text, 'utf8'), locked.final()];
  return Buffer.concat([iv, locked.getAuthTag(), ...bytes]).toString('base64url');
}

/** Fails when it was locked with other keys, or changed since. */
export function unlock(
  { secrets }: Pick<ServerKeys, 'secrets'>,
  name: string,
  locked: string,
): string {
  const bytes = Buffer.from(locked, 'base64url');
  const opened = createDecipheriv(cipher, secrets, bytes.subarray(0, ivBytes), options)
    .setAAD(Buffer.from(name))
    .setAuthTag(bytes.subarray(ivBytes, ivBytes + tagBytes));
  const text = opened.update(bytes.subarray(ivBytes + tagBytes));
  return Buffer.concat([text, opened.final()]).toString('utf8');
}
