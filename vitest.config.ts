import preact from '@preact/preset-vite';
import { defineConfig } from 'vitest/config';
import { courseFactsPlugin } from './scripts/page-build.ts';

export default defineConfig({
  plugins: [preact(), courseFactsPlugin()],
  test: {
    include: ['{app,courses,server,desktop,scripts}/**/*.test.{ts,tsx}'],
    // Generous, so that only tests that hang fail: on a busy machine every test takes long.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 60_000 } },
    benchmark: { include: ['{app,server}/**/*.bench.ts'] },
    // These packages import React. Processed by Vite, they get Preact instead, as in the page.
    server: { deps: { inline: ['zustand', 'lucide-react'] } },
  },
});
