import { fileURLToPath } from 'node:url';
import preact from '@preact/preset-vite';
import { defineConfig } from 'vite';
import {
  compileHintsPlugin,
  courseFactsPlugin,
  courseFilesPlugin,
  firstViewPlugin,
  sandboxAddressPlugin,
  serviceWorkerPlugin,
  strokeIconsPlugin,
} from './scripts/page-build.ts';
import { startPagePlugin } from './scripts/start-page.ts';

// Each file costs time on a slow network, so modules that are needed together share one: `learn`
// has what a learner's start needs, `lesson` what a lesson adds.
const fileGroups = [
  { name: 'index', tags: ['$initial' as const], priority: 4 },
  {
    name: 'learn',
    test: /(app-frame|learn-screen|progress-rules|course-loading)\.tsx?$/,
    priority: 3,
  },
  {
    name: 'lesson',
    test: /(lesson-session|unit-test-session|practice-session)\.tsx$/,
    priority: 2,
  },
  { name: 'try', test: /(try-screen|prepare-next)\.tsx?$/, priority: 1 },
  { name: 'form', test: /ui[\\/]form[\\/]/ },
  { name: 'texts-ru', test: /i18n[\\/]ru(-start|-learner|[\\/]titles)\.ts$/ },
  { name: 'texts-uz', test: /i18n[\\/]uz(-start|-learner|[\\/]titles)\.ts$/ },
  { name: 'texts-en', test: /i18n[\\/]en(-start|-learner|[\\/]titles)\.ts$/ },
];

const file = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  root: file('app'),
  // Relative addresses, because the page also runs from the desktop program's own address.
  base: './',
  plugins: [
    preact(),
    strokeIconsPlugin(),
    courseFactsPlugin(),
    courseFilesPlugin(),
    sandboxAddressPlugin(file('app/public')),
    startPagePlugin(),
    compileHintsPlugin(['index', 'learn', 'lesson']),
    firstViewPlugin(),
    serviceWorkerPlugin(file('app/sw.ts'), file('app/public')),
  ],
  build: {
    outDir: file('dist'),
    emptyOutDir: true,
    target: 'es2022',
    modulePreload: { polyfill: false },
    rolldownOptions: {
      checks: { bundlerTimings: false },
      output: { codeSplitting: { groups: fileGroups } },
    },
    assetsInlineLimit: 0,
  },
});
