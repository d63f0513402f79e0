import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { adminSections } from '../core/admin-sections';
import { rowFor } from './routes';

const app = join(import.meta.dirname, '..');
/** Not searched: the table of screens itself, and a file with addresses of earlier versions. */
const others = ['frame/routes.tsx', 'ui/router.ts'].map((name) => join(name));
/** An address on YouTube. */
const elsewhere = ['/watch'];

/**
 * Matches a string that is an address of the app, also with `${…}` in it, but not one that ends in
 * a slash: such a string is only the beginning of an address.
 */
const written = /(['"`])#?(\/[a-z](?:[\w/-]|\$\{[^}]*\})*(?<!\/))(?:\?[^'"`]*)?\1/g;

/** Whether the address has its own screen, and not only the fallback of a whole area. */
function hasScreen(path: string): boolean {
  const [, area, section] = path.split('/');
  if (area === 'admin' && section) return ['1', ...adminSections].includes(section);
  const { patterns } = rowFor(path).row;
  return patterns.some((pattern) => !pattern.endsWith('/*') || pattern === `${path}/*`);
}

test('every address that the app writes leads to a screen', () => {
  const names = readdirSync(app, { recursive: true, encoding: 'utf8' }).filter(
    (name) => /(?<!\.test)\.tsx?$/.test(name) && !others.includes(name),
  );
  const addresses = names.flatMap((name) =>
    readFileSync(join(app, name), 'utf8')
      .split('\n')
      .flatMap((line, i) =>
        [...line.matchAll(written)].map(([, , path]) => ({
          place: `app/${name}:${i + 1}`,
          // After a slash, `${…}` is a part of the path; elsewhere it is a query.
          path: path!.replace(/\/\$\{[^}]*\}/g, '/1').replace(/\$\{[^}]*\}/g, ''),
        })),
      ),
  );
  expect(addresses.length).toBeGreaterThan(150);
  const lost = addresses.filter(({ path }) => !hasScreen(path) && !elsewhere.includes(path));
  expect(lost, 'mistyped there, or without a row in app/frame/routes.tsx').toEqual([]);
});
