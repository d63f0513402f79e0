import { Refusal } from '../http/refusal';
import { siteAddress } from '../settings';
import { hashOf } from './secrets';
import type { Server } from './server';

const mostBytes = 200_000;
/** Characters of a picture that is sent as a data URL, which is a third longer than its bytes. */
export const mostPictureText = 270_000;

/** How files of the allowed types begin, in hexadecimal. Browsers run no scripts in these types. */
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

/** Deletes pictures that nothing shows. Call after deleting an ad or changing a school's logo. */
export function dropUnusedPictures({ db }: Server) {
  db.run(
    `DELETE FROM pictures WHERE NOT EXISTS (SELECT 1 FROM schools WHERE picture = pictures.id)
       AND NOT EXISTS (SELECT 1 FROM sponsors WHERE picture = pictures.id)`,
  );
}

/** The full address: pages of other origins, such as the desktop program's, show it too. */
export function pictureAddress({ settings }: Server, origin: string, id: string): string {
  return `${siteAddress(settings, origin)}/pictures/${id}`;
}

/**
 * Finds the id of the picture that a form sends: a new one as a data URL, the address of a stored
 * one, or nothing. Undefined if the stored one was deleted after the form was opened.
 */
export function readPicture(server: Server, sent: string | null): string | null | undefined {
  if (!sent) return null;
  const known = /\/pictures\/([0-9a-f]{24})$/.exec(sent)?.[1];
  if (known) {
    return server.db.get<{ id: string }>('SELECT id FROM pictures WHERE id = ?', known)?.id;
  }
  const text = /^data:[^,]*;base64,(.+)$/.exec(sent)?.[1] ?? '';
  const bytes = Buffer.from(text, 'base64');
  const id = bytes.length <= mostBytes ? keepPicture(server, bytes) : undefined;
  if (!id) throw new Refusal('badRequest');
  return id;
}
