import type { Page } from '@playwright/test';
import { testedPhone } from './phone.ts';

/** Disconnects the page, once the browser has saved the whole app. */
export async function goOffline(page: Page) {
  // A phone holds the whole app from the start.
  if (!testedPhone) await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.context().setOffline(true);
}
