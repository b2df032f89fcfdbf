import type { Page } from '@playwright/test';
import { system } from './phone.ts';

/** Takes the connection away from a page that has all it needs to go on without. */
export async function goOffline(page: Page) {
  // A phone holds the whole app from the start.
  if (!system) await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.context().setOffline(true);
}
