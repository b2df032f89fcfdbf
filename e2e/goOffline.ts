import type { Page } from '@playwright/test';

/** Takes the connection away from a page that has all it needs to go on without. */
export async function goOffline(page: Page) {
  await page.evaluate(async () => void (await navigator.serviceWorker.ready));
  await page.context().setOffline(true);
}
