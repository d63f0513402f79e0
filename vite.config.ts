import { fileURLToPath } from 'node:url';
import preact from '@preact/preset-vite';
import { defineConfig } from 'vite';
import {
  courseFactsPlugin,
  courseFilesPlugin,
  firstViewPlugin,
  policyPlugin,
  serviceWorkerPlugin,
} from './scripts/page-build.ts';

const file = (path: string) => fileURLToPath(new URL(path, import.meta.url));

export default defineConfig({
  root: file('app'),
  // The page also runs from the desktop program's own address.
  base: './',
  plugins: [
    preact(),
    courseFactsPlugin(),
    courseFilesPlugin(),
    policyPlugin(),
    firstViewPlugin(),
    serviceWorkerPlugin(file('app/sw.js'), file('app/public')),
  ],
  build: {
    outDir: file('dist'),
    emptyOutDir: true,
    target: 'es2022',
    modulePreload: { polyfill: false },
    assetsInlineLimit: 0,
  },
});
