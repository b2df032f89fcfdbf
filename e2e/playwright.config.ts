import { join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { findBrowser } from '../scripts/browser.ts';
import { cache } from '../scripts/run.ts';

// The demo server writes local time, so it must live where the browser does.
process.env.TZ = 'Europe/Paris';

export default defineConfig({
  fullyParallel: true,
  workers: '75%',
  forbidOnly: Boolean(process.env.CI),
  globalSetup: './setup.ts',
  timeout: 30_000,
  expect: { timeout: 10_000 },
  outputDir: join(cache, 'browser-tests'),
  reporter: [['list'], ['json', { outputFile: join(cache, 'browser.json') }]],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: process.env.TZ,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser() },
  },
});
