import { siteAddress } from '../settings';
import { hashOf } from './secrets';
import type { Server } from './server';

/** How the files begin, in hexadecimal; browsers run nothing that is in them. */
const signatures: [type: string, form: RegExp][] = [
  ['image/png', /^89504e470d0a1a0a/],
  ['image/jpeg', /^ffd8ff/],
  ['image/webp', /^52494646.{8}57454250/],
];

/** Returns the picture's id, or undefined when the bytes are no picture that pages show. */
export function keepPicture({ db }: Server, bytes: Uint8Array): string | undefined {
  const start = Buffer.from(bytes.subarray(0, 12)).toString('hex');
  const type = signatures.find(([, form]) => form.test(start))?.[0];
  if (!type) return undefined;
  const id = hashOf(bytes).slice(0, 24);
  db.run('INSERT OR IGNORE INTO pictures (id, type, bytes) VALUES (?, ?, ?)', id, type, bytes);
  return id;
}

/** The whole address: pages from elsewhere, such as the desktop window, show it too. */
export function pictureAddress({ settings }: Server, origin: string, id: string): string {
  return `${siteAddress(settings, origin)}/pictures/${id}`;
}
