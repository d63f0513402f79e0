import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';

test('styles find the columns of a table by name, so that a new one moves none of them', () => {
  const app = join(import.meta.dirname, '..');
  const sheets = readdirSync(app, { recursive: true, encoding: 'utf8' }).filter((name) =>
    name.endsWith('.css'),
  );
  const counted = sheets.flatMap((name) =>
    readFileSync(join(app, name), 'utf8')
      .split('\n')
      .map((line, i) => ({ place: `app/${name}:${i + 1}`, selector: line.trim() }))
      .filter(({ selector }) => /\b(th|td)\b[^,{ ]*\)?:nth-/.test(selector)),
  );
  expect(sheets.length).toBeGreaterThan(100);
  expect(counted, 'give the column’s cells and header a `data-cell` and select that').toEqual([]);
});
