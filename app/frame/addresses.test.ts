import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { adminSections } from '../core/admin-sections';
import { rowFor } from './routes';

const app = join(import.meta.dirname, '..');
/** The table itself, and addresses of earlier versions. */
const others = ['frame/routes.tsx', 'ui/router.ts'].map((name) => join(name));
/** Of YouTube. */
const elsewhere = ['/watch'];

/** A text that is an address, also with something filled in, but not one that only begins it. */
const written = /(['"`])#?(\/[a-z](?:[\w/-]|\$\{[^}]*\})*(?<!\/))(?:\?[^'"`]*)?\1/g;

/** Whether a screen of its own stands there: not the one that a whole family falls back on. */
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
          // What is filled in is a part of its own, or a query.
          path: path!.replace(/\/\$\{[^}]*\}/g, '/1').replace(/\$\{[^}]*\}/g, ''),
        })),
      ),
  );
  expect(addresses.length).toBeGreaterThan(150);
  const lost = addresses.filter(({ path }) => !hasScreen(path) && !elsewhere.includes(path));
  expect(lost, 'mistyped there, or without a row in app/frame/routes.tsx').toEqual([]);
});
