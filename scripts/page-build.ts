import { createHash } from 'node:crypto';
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Plugin, runnerImport } from 'vite';
import { securityPolicy } from '../server/security-policy.ts';

/** Works out what the first view tells of the courses; see app/core/course-facts.ts. */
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

const inCourses = (id: string) => /[\\/]courses[\\/]/.test(id);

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
