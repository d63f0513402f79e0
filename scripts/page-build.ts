import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join, relative } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import { type Plugin, runnerImport } from 'vite';
import { securityPolicy } from '../server/page/security-policy.ts';

/** Works out what the first view tells of the courses; see app/core/catalog/course-facts.ts. */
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

/** Tells what the first view loads, and how much each file of ours takes in it. */
export function firstViewPlugin(): Plugin {
  return {
    name: 'first-view',
    apply: 'build',
    writeBundle(options, bundle) {
      const entry = Object.values(bundle).find((file) => file.type === 'chunk' && file.isEntry);
      const files = new Set<string>();
      const follow = (name: string) => {
        const file = bundle[name];
        if (!file || files.has(name)) return;
        files.add(name);
        if (file.type !== 'chunk') return;
        for (const next of [...file.imports, ...(file.viteMetadata?.importedCss ?? [])])
          follow(next);
      };
      if (entry) follow(entry.fileName);
      const chunks = [...files].flatMap((name) => {
        const file = bundle[name]!;
        return file.type === 'chunk' ? Object.entries(file.modules) : [];
      });
      const modules = chunks
        .map(([id, { renderedLength }]) => ({ file: relative(root, id), bytes: renderedLength }))
        .sort((a, b) => b.bytes - a.bytes);
      const compressed = ['index.html', ...files]
        .map((name) => brotliCompressSync(readFileSync(join(options.dir!, name))).length)
        .reduce((sum, size) => sum + size, 0);
      writeFileSync(
        join(options.dir!, '.first-view.json'),
        JSON.stringify({ compressed, files: [...files], modules }, null, 2),
      );
      this.info(`the first view takes ${(compressed / 1000).toFixed(1)} kB, compressed`);
    },
  };
}

/** Puts the security policy into the built start page, right behind the character set. */
export function policyPlugin(): Plugin {
  return {
    name: 'page-policy',
    apply: 'build',
    transformIndexHtml: {
      order: 'post',
      handler: (html) =>
        html.replace(
          /<meta charset="utf-8"\s*\/?>/i,
          (charset) =>
            `${charset}\n    <meta http-equiv="Content-Security-Policy" content="${securityPolicy(html)}" />`,
        ),
    },
  };
}

const root = join(import.meta.dirname, '..');

/** A course's row, terms and loaders belong to the screens that name it. */
const inCourses = (id: string) =>
  /[\\/]courses[\\/]/.test(id) && !/[\\/](about|glossary|loaders)\.ts$/.test(id);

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
      handler(_, bundle) {
        const shell: string[] = ['config.js', ...filesBelow(publicFolder)];
        const courses: string[] = [];
        const version = createHash('sha256');
        for (const [name, file] of Object.entries(bundle).sort(([a], [b]) => (a < b ? -1 : 1))) {
          if (name.endsWith('.map')) continue;
          // Courses are kept once they have been opened.
          const isCourse =
            file.type === 'chunk' && file.moduleIds.length > 0 && file.moduleIds.every(inCourses);
          (isCourse ? courses : shell).push(name);
          version.update(name).update(file.type === 'chunk' ? file.code : file.source);
        }
        this.emitFile({
          type: 'asset',
          fileName: 'sw.js',
          source: readFileSync(source, 'utf8')
            .replace('__VERSION__', version.digest('hex').slice(0, 12))
            .replace('__FILES__', JSON.stringify([...new Set(shell)]))
            .replace('__COURSES__', JSON.stringify(courses)),
        });
      },
    },
  };
}
