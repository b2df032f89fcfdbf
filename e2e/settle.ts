import type { Page, Request } from '@playwright/test';

/** Waits until the page has drawn what an answer changes: for tests that nothing changes by it. */
export async function settle(page: Page, asked: Request) {
  // None comes for a request that was taken back.
  await (await asked.response())?.finished();
  await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
  });
}
