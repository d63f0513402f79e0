import { randomBytes } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { inMemory, keepFolderEntry } from './database';

const keyNames = [
  /** For hashes of what could be found out by trying, such as networks and phone numbers. */
  'hashes',
  /** Locks what administrators enter for others to use, such as a payment provider's password. */
  'secrets',
  /** The private key, on the curve P-256, that push services know this server by. */
  'push',
] as const;

export type ServerKeys = Record<(typeof keyNames)[number], Buffer>;

/**
 * The server's own keys, made at the first start. They lie beside the database, not in it: a copy
 * of the database alone opens nothing.
 */
export function openKeys(folder: string): ServerKeys {
  const file = join(folder, 'keys.json');
  const isStored = folder !== inMemory && existsSync(file);
  const stored: Record<string, string> = isStored ? JSON.parse(readFileSync(file, 'utf8')) : {};
  const missing = keyNames.filter((name) => !stored[name]);
  for (const name of missing) stored[name] = randomBytes(32).toString('base64url');
  if (folder !== inMemory && missing.length > 0) {
    // Never half a file, also when the power goes.
    const part = `${file}.part`;
    writeFileSync(part, JSON.stringify(stored, null, 2), { mode: 0o600, flush: true });
    renameSync(part, file);
    keepFolderEntry(folder);
  }
  const keys = keyNames.map((name) => [name, Buffer.from(stored[name]!, 'base64url')]);
  return Object.fromEntries(keys);
}
