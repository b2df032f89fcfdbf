import { join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { cache } from '../scripts/run.ts';
import { launchOptions } from './launch.ts';
import { testedPhone } from './phone.ts';

// The demo server writes local time, so it needs the browser's time zone.
process.env.TZ = 'Europe/Paris';

const name = testedPhone ?? 'browser';

const LONGEST_STEP = 30_000;

export default defineConfig({
  fullyParallel: true,
  workers: '75%',
  forbidOnly: Boolean(process.env.CI),
  // CI machines may be busy. The output lists tests that only pass on a retry.
  retries: process.env.CI ? 1 : 0,
  globalSetup: './setup.ts',
  // Generous: each step has its own timeout, and busy machines need longer for the whole test.
  timeout: 180_000,
  expect: { timeout: LONGEST_STEP },
  outputDir: join(cache, `${name}-tests`),
  reporter: [['list'], ['json', { outputFile: join(cache, `${name}.json`) }]],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: process.env.TZ,
    actionTimeout: LONGEST_STEP,
    navigationTimeout: LONGEST_STEP,
    screenshot: 'only-on-failure',
    launchOptions: launchOptions(),
  },
});
