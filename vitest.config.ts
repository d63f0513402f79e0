import preact from '@preact/preset-vite';
import { defineConfig } from 'vitest/config';
import { courseFactsPlugin } from './scripts/page-build.ts';

export default defineConfig({
  plugins: [preact(), courseFactsPlugin()],
  test: {
    include: ['{app,courses,server,desktop,scripts}/**/*.test.{ts,tsx}'],
    // Only for what never ends: on a busy machine everything takes long.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    expect: { poll: { timeout: 60_000 } },
    benchmark: { include: ['{app,server}/**/*.bench.ts'] },
    // These packages import React's interface and must get the same mapping as the page.
    server: { deps: { inline: ['zustand', 'lucide-react'] } },
  },
});
