import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { inMemory, keepFolderEntry } from './database';

const keyNames = [
  /** For keyed hashes of texts that are easy to guess, such as networks and phone numbers. */
  'hashes',
  /** Encrypts secrets that administrators enter, such as a payment provider's key. */
  'secrets',
  /** The private key (P-256) by which push services recognise this server. */
  'push',
] as const;

export type ServerKeys = Record<(typeof keyNames)[number], Buffer>;

/**
 * The server's own keys, made at its first start. Their file lies beside the database: whoever gets
 * a copy of the database alone can't read its secrets.
 */
export function openKeys(folder: string): ServerKeys {
  const file = join(folder, 'keys.json');
  const isStored = folder !== inMemory && existsSync(file);
  const stored: Record<string, string> = isStored ? JSON.parse(readFileSync(file, 'utf8')) : {};
  const missing = keyNames.filter((name) => !stored[name]);
  for (const name of missing) stored[name] = randomBytes(32).toString('base64url');
  if (folder !== inMemory && missing.length > 0) {
    // Written under another name first, so that a power cut never leaves half a file.
    const part = `${file}.part`;
    writeFileSync(part, JSON.stringify(stored, null, 2), { mode: 0o600, flush: true });
    renameSync(part, file);
    keepFolderEntry(folder);
  }
  const keys = keyNames.map((name) => [name, Buffer.from(stored[name]!, 'base64url')]);
  return Object.fromEntries(keys);
}
