import preact from '@preact/preset-vite';
import { defineConfig } from 'vitest/config';
import { courseFactsPlugin } from './scripts/page-build.ts';

export default defineConfig({
  plugins: [preact(), courseFactsPlugin()],
  test: {
    include: ['{app,courses,server,desktop,scripts}/**/*.test.{ts,tsx}'],
    // Several times what any of them takes on a quiet machine.
    testTimeout: 30_000,
    hookTimeout: 30_000,
    benchmark: { include: ['{app,server}/**/*.bench.ts'] },
    // These packages import React's interface and must get the same mapping as the page.
    server: { deps: { inline: ['zustand', 'lucide-react'] } },
  },
});
