import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  // Each is far more than a step takes, also on a machine that is busy with something else.
  timeout: 180_000,
  expect: { timeout: 60_000 },
  // The second run is there to be traced. What failed once has failed.
  retries: 1,
  failOnFlakyTests: true,
  reporter: 'list',
  outputDir: 'test-results',
  use: {
    viewport: { width: 428, height: 926 },
    deviceScaleFactor: 2,
    hasTouch: true,
    screenshot: 'only-on-failure',
    trace: 'on-first-retry',
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
});
