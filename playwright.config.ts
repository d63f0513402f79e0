import { join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { findChromium, root } from './scripts/setup.mjs';

const port = Number(process.env.TEST_PORT ?? 4273);
// The test processes load this file again. They inherit the variable, so all use the same folder.
process.env.TEST_DATA ??= join(root, 'test-results', `data-${process.pid}`);
const data = process.env.TEST_DATA;

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.test.ts',
  outputDir: 'test-results/browser',
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  fullyParallel: true,
  workers: process.env.CI ? 4 : undefined,
  // On a busy machine a test may fail once because of timing. The report then marks it as flaky.
  retries: process.env.CI ? 1 : 0,
  // Generous, because everything is slow on a busy machine.
  timeout: 180_000,
  // The first request after `setOffline(false)` may still fail. Pages try again within a minute.
  expect: { timeout: 75_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    launchOptions: { executablePath: findChromium() },
    locale: 'ru-RU',
    timezoneId: 'Asia/Tashkent',
    trace: 'retain-on-failure',
  },
  webServer: {
    command: 'node scripts/start.mjs',
    url: `http://localhost:${port}`,
    reuseExistingServer: false,
    timeout: 120_000,
    env: {
      PORT: String(port),
      ORVIX_DATA: data,
      ORVIX_SMS: join(data, 'sms.log'),
      // All tests call from one IP address and would soon reach the server's rate limits.
      ORVIX_TRIES_FACTOR: '100',
      ORVIX_TRIAL_PAYMENTS: 'true',
    },
  },
});
