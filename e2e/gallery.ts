import { test as base } from '@playwright/test';
import { startDemo } from '../scripts/demoServer.ts';
import { webApp } from '../scripts/webApp.ts';

/** The gallery of all components is a build of its own: the app does not contain it. */
export const test = base.extend<object, { gallery: string }>({
  gallery: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names from this pattern
    async ({}, use) => {
      process.env.EXPO_PUBLIC_KIT = '1';
      const web = await webApp().finally(() => delete process.env.EXPO_PUBLIC_KIT);
      const server = await startDemo({ web });
      await use(server.url);
      server.stop();
    },
    { scope: 'worker', timeout: 180_000 },
  ],
});
