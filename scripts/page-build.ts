import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { normalizePath, type Plugin, type Rollup, runnerImport, transformWithOxc } from 'vite';

/** Calculates what the first view says about the courses; see app/core/catalog/course-facts.ts. */
export function courseFactsPlugin(): Plugin {
  return {
    name: 'course-facts',
    async config() {
      const { module } = await runnerImport<typeof import('./course-facts')>(
        join(import.meta.dirname, 'course-facts.ts'),
      );
      return { define: { __COURSE_FACTS__: JSON.stringify(module.courseFacts) } };
    },
  };
}

/** Gives each version of the sandbox page its own address, so browsers may cache it forever. */
export function sandboxAddressPlugin(publicFolder: string): Plugin {
  return {
    name: 'sandbox-address',
    config() {
      const page = readFileSync(join(publicFolder, 'sandbox.html'));
      const version = createHash('sha256').update(page).digest('hex').slice(0, 8);
      return { define: { __SANDBOX_PAGE__: JSON.stringify(`sandbox.html?v=${version}`) } };
    },
  };
}

/** Lets app/ui/art/stroke-icon.ts draw the icons instead of lucide-react's own function. */
export function strokeIconsPlugin(): Plugin {
  return {
    name: 'stroke-icons',
    enforce: 'pre',
    resolveId: (source, importer) =>
      source.endsWith('/createLucideIcon.mjs') && importer?.includes('lucide-react')
        ? join(root, 'app/ui/art/stroke-icon.ts')
        : undefined,
  };
}

/**
 * Tells Chromium to compile all functions of these files while they load. Most of them run at the
 * start or with the first answers, and each would otherwise block the page when it is first called.
 */
export function compileHintsPlugin(names: string[]): Plugin {
  return {
    name: 'compile-hints',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type !== 'chunk' || !names.includes(file.name)) continue;
          // Chromium only reads the hint in the first line.
          file.code = `//# allFunctionsCalledOnLoad\n${file.code}`;
        }
      },
    },
  };
}

/**
 * Removes the hashes from the names of files and classes. They hardly compress and change with
 * every change of the app: the same first view would seem a hundred bytes larger or smaller.
 */
function withoutHashes(text: string): string {
  return text
    .replace(/_([\w-]+?)_[\w-]{5}_\d+/g, '_$1')
    .replace(/-[\w-]{8}(?=\.(?:js|css)\b)/g, '');
}

/** Reports which files the first view loads, and how much each source file adds to them. */
export function firstViewPlugin(): Plugin {
  return {
    name: 'first-view',
    apply: 'build',
    writeBundle(options, bundle) {
      const entry = Object.values(bundle).find((file) => file.type === 'chunk' && file.isEntry);
      const files = filesFrom(bundle, [entry!.fileName]);
      const chunks = [...files].flatMap((name) => {
        const file = bundle[name]!;
        return file.type === 'chunk' ? Object.entries(file.modules) : [];
      });
      const modules = chunks
        .map(([id, { renderedLength }]) => ({ file: relative(root, id), bytes: renderedLength }))
        .sort((a, b) => b.bytes - a.bytes);
      const compressed = ['index.html', ...files]
        .map((name) => withoutHashes(readFileSync(join(options.dir!, name), 'utf8')))
        .map((text) => brotliCompressSync(text).length)
        .reduce((sum, size) => sum + size, 0);
      writeFileSync(
        join(options.dir!, '.first-view.json'),
        JSON.stringify({ compressed, files: [...files], modules }, null, 2),
      );
      this.info(`the first view takes ${(compressed / 1000).toFixed(1)} kB, compressed`);
    },
  };
}

const root = join(import.meta.dirname, '..');

const catalog = normalizePath(join(root, 'app/core/catalog/'));
const courses = 'course:/';
/** The virtual module with the glossary terms of all courses. */
const glossary = `${courses}glossary`;

/**
 * Builds each course as plain data, one file per language with everything that belongs to it. These
 * files import nothing, so devices only fetch them again when the course itself has changed.
 */
export function courseFilesPlugin(): Plugin {
  const texts = new Map<string, string>();
  let files: Promise<typeof import('./course-files')> | undefined;
  const readCourses = () => {
    files ??= runnerImport<typeof import('./course-files')>(
      join(import.meta.dirname, 'course-files.ts'),
    ).then(({ module }) => module);
    return files;
  };
  return {
    name: 'course-files',
    apply: 'build',
    resolveId: (id) => (id.startsWith(courses) ? id : undefined),
    async load(id) {
      if (id.startsWith(courses)) {
        // Browsers read JSON faster than the same data written as code.
        return `export default JSON.parse(${JSON.stringify(texts.get(id))});`;
      }
      if (id === `${catalog}rows.ts`) return (await readCourses()).catalogFiles.rows;
      if (id === `${catalog}details.ts`) return (await readCourses()).catalogFiles.details;
      if (id !== `${catalog}loaders.ts`) return undefined;
      const { courseFiles, glossaryText } = await readCourses();
      const loadersIn: Record<string, string> = {};
      for (const { id, locale, text } of courseFiles) {
        const file = `${courses}${id}-${locale}`;
        texts.set(file, text);
        loadersIn[locale] = `${loadersIn[locale] ?? ''}'${id}': () => import('${file}'),`;
      }
      const tables = Object.entries(loadersIn).map(
        ([locale, entries]) => `${locale}: { __proto__: null, ${entries} },`,
      );
      texts.set(glossary, glossaryText);
      return `export const courseLoaders = { ${tables.join('')} };
        export const loadGlossary = () => import('${glossary}');`;
    },
  };
}

/** Modules that only some people need. A device stores them when they are first used there. */
const isOnDemand = (id: string | null) =>
  id !== null &&
  ((id.startsWith(courses) && id !== glossary) ||
    /\/(app\/(studio|school|admin)\/|i18n\/\w+-(studio|staff)\.)/.test(id));

/** These files and all that load with them. `later` names what a chunk may load afterwards. */
export function filesFrom(
  bundle: Rollup.OutputBundle,
  names: string[],
  later: (chunk: Rollup.OutputChunk) => string[] = () => [],
): Set<string> {
  const found = new Set(names);
  for (const name of found) {
    const file = bundle[name];
    if (!file) found.delete(name);
    if (file?.type !== 'chunk') continue;
    const styles = file.viteMetadata?.importedCss ?? [];
    for (const next of [...styles, ...file.imports, ...later(file)]) found.add(next);
  }
  return found;
}

function onDemandFiles(bundle: Rollup.OutputBundle): string[] {
  const chunks = Object.values(bundle).filter((file) => file.type === 'chunk');
  const namesOf = (list: Rollup.OutputChunk[]) => list.map(({ fileName }) => fileName);
  const onDemand = namesOf(chunks.filter(({ facadeModuleId }) => isOnDemand(facadeModuleId)));
  const later = ({ dynamicImports, viteMetadata }: Rollup.OutputChunk) => [
    ...dynamicImports,
    ...(viteMetadata?.importedAssets ?? []),
  ];
  const forAll = filesFrom(bundle, namesOf(chunks.filter(({ isEntry }) => isEntry)), (chunk) =>
    later(chunk).filter((name) => !onDemand.includes(name)),
  );
  // Fonts with the letters of other languages. Browsers load them only if a text has such a letter.
  const rareLetters = Object.keys(bundle).filter((name) => /-ext-.*\.woff2$/.test(name));
  const others = [...filesFrom(bundle, onDemand, later)].filter((name) => !forAll.has(name));
  return [...others, ...rareLetters].sort();
}

function filesBelow(folder: string, prefix = ''): string[] {
  return readdirSync(join(folder, prefix), { withFileTypes: true }).flatMap((entry) =>
    entry.isDirectory()
      ? filesBelow(folder, `${prefix}${entry.name}/`)
      : [`${prefix}${entry.name}`],
  );
}

/** Writes the service worker with the list of files that make up this version. */
export function serviceWorkerPlugin(source: string, publicFolder: string): Plugin {
  return {
    name: 'service-worker',
    apply: 'build',
    generateBundle: {
      order: 'post',
      async handler(_, bundle) {
        const onDemand = onDemandFiles(bundle);
        // The sandbox's frame has no origin, so no service worker serves it.
        const beside = filesBelow(publicFolder).filter(
          // These screenshots are only shown by browsers that offer to install the app.
          (name) => name !== 'sandbox.html' && !name.startsWith('img/screens/'),
        );
        const shell: string[] = ['config.js', ...beside];
        const version = createHash('sha256');
        for (const [name, file] of Object.entries(bundle).sort(([a], [b]) => (a < b ? -1 : 1))) {
          if (name.endsWith('.map')) continue;
          if (!onDemand.includes(name)) shell.push(name);
          version.update(name).update(file.type === 'chunk' ? file.code : file.source);
        }
        const { code } = await transformWithOxc(readFileSync(source, 'utf8'), source);
        this.emitFile({
          type: 'asset',
          fileName: 'sw.js',
          source: code
            .replace('__VERSION__', `'${version.digest('hex').slice(0, 12)}'`)
            .replace('__FILES__', JSON.stringify([...new Set(shell)]))
            .replace('__ON_DEMAND_FILES__', JSON.stringify(onDemand)),
        });
      },
    },
  };
}
