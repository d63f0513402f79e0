import { createCipheriv, createDecipheriv, randomBytes } from 'node:crypto';
import type { ServerKeys } from './keys';

const cipher = 'aes-256-gcm';
const ivBytes = 12;
const tagBytes = 16;
// Refuses shorter tags, which are easier to forge.
const options = { authTagLength: tagBytes };

// For secrets that the server must be able to read again, unlike passwords. `name` says what the
// secret is: encrypted under one name, it can't be decrypted under another.

export function encrypt(
  { secrets }: Pick<ServerKeys, 'secrets'>,
  name: string,
  text: string,
): string {
  const iv = randomBytes(ivBytes);
  const encrypted = createCipheriv(cipher, secrets, iv, options).setAAD(Buffer.from(name));
  const bytes = [encrypted.update(text, 'utf8'), encrypted.final()];
  return Buffer.concat([iv, encrypted.getAuthTag(), ...bytes]).toString('base64url');
}

/** Throws if the text was encrypted with other keys, or changed since. */
export function decrypt(
  { secrets }: Pick<ServerKeys, 'secrets'>,
  name: string,
  encrypted: string,
): string {
  const bytes = Buffer.from(encrypted, 'base64url');
  const opened = createDecipheriv(cipher, secrets, bytes.subarray(0, ivBytes), options)
    .setAAD(Buffer.from(name))
    .setAuthTag(bytes.subarray(ivBytes, ivBytes + tagBytes));
  const text = opened.update(bytes.subarray(ivBytes + tagBytes));
  return Buffer.concat([text, opened.final()]).toString('utf8');
}
