import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { type TextGroup, withItsBasis } from '../i18n/dictionary';
import { texts as first } from '../i18n/ru-first';
import * as game from '../i18n/ru-game';
import * as learner from '../i18n/ru-learner';
import * as staff from '../i18n/ru-staff';
import * as start from '../i18n/ru-start';
import * as studio from '../i18n/ru-studio';
import { screens } from './routes';
import type { Screen } from './screen-row';

const app = join(import.meta.dirname, '..');
const read = (file: string) => readFileSync(join(app, file), 'utf8');

const keysOf = (texts: object, prefix = ''): string[] =>
  Object.entries(texts).flatMap(([name, value]) =>
    typeof value === 'string' ? prefix + name : keysOf(value, `${prefix}${name}.`),
  );

const groups = { start, learner, game, studio, staff, titles: {} } satisfies Record<
  TextGroup,
  object
>;
const allKeys = [first, ...Object.values(groups)].flatMap((texts) => keysOf(texts));

/** The file of a row's screen, imported by the row itself or by a list such as game/screens.ts. */
async function fileOf({ screen, load }: Screen): Promise<string> {
  if (screen) {
    const line = new RegExp(`import ${screen.name} from '../(.+)'`).exec(read('frame/routes.tsx'));
    return `${line![1]}.tsx`;
  }
  const [, area, name] = /await (\w+)\(\)\)\.(\w+)\(/.exec(`${load}`) ?? [];
  const list = area === 'admin' ? 'start' : 'screens';
  const loader = area ? (await import(`../${area}/${list}.ts`))[name!] : load;
  return /"\/app\/(.+)"/.exec(`${loader}`)![1]!;
}

function resolved(folder: string, path: string): string | undefined {
  const file = join(folder, path);
  return [`${file}.ts`, `${file}.tsx`].find((name) => existsSync(join(app, name)));
}

const imported = /^(?:import|export) (?!type )[^;]*?from '(\.[^']+)'/gm;

/** The files for looking up texts mention all of them, so they are left out. */
const isLookup = (file: string) => /^i18n|^core\/text-lookup/.test(file);

/** The file and all that it imports statically. */
function withImports(file: string, found = new Set<string>()): Set<string> {
  if (found.has(file) || isLookup(file)) return found;
  found.add(file);
  for (const [, path] of read(file).matchAll(imported)) {
    const next = resolved(join(file, '..'), path!);
    if (next) withImports(next, found);
  }
  return found;
}

/**
 * The text keys in a file: whole ones, plural words, and all that a template such as
 * `errors.${code}` can become.
 */
function keysIn(file: string): string[] {
  const text = read(file);
  const keys = [...text.matchAll(/['`]([a-z]\w*\.[\w.]*)(['`$])/gi)].flatMap(([, key, end]) =>
    end === '$' ? allKeys.filter((known) => known.startsWith(key!)) : key!,
  );
  const words = text.matchAll(/\b(?:p\(|countText\([^']+)'(\w+)'/g);
  return [...keys, ...[...words].map(([, word]) => `plural.${word}`)];
}

test('every screen’s row fetches the texts that its files ask for', async () => {
  const faults: string[] = [];
  for (const { patterns, texts = [], tab, ...screen } of screens) {
    // The last row has no screen.
    if (!screen.screen && !screen.load) continue;
    const files = withImports(await fileOf(screen));
    if (tab) withImports('frame/app-frame.tsx', files);
    const fetched = [texts].flat().flatMap(withItsBasis);
    const known = [first, ...fetched.map((group) => groups[group])].flatMap((part) => keysOf(part));
    const others = new Set(allKeys.filter((key) => !known.includes(key)));
    for (const name of files) {
      const missing = keysIn(name).filter((key) => others.has(key));
      faults.push(...missing.map((key) => `${patterns[0]}: ${key} in app/${name}`));
    }
  }
  expect(faults).toEqual([]);
});
