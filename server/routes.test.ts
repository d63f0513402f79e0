import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { routes } from './routes';

test('every call that the page knows has its row, and no row under /api/ is for nobody', () => {
  const table = readFileSync('app/core/engine/calls.ts', 'utf8');
  const known = [...table.matchAll(/^ {2}'([A-Z]+ \/api\/.+?)':/gm)].map(([, name]) => name);
  const answered = routes.map(({ method, path }) => `${method} ${path}`);
  // Payment providers call these.
  const ofOthers = /^POST \/api\/billing\/callback\//;
  const ofPage = answered.filter((name) => name.includes(' /api/') && !ofOthers.test(name));
  expect(ofPage.sort()).toEqual(known.sort());
});
