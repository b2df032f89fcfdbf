import type { Page, Request, Route } from '@playwright/test';

/**
 * Holds back the requests of a route until the returned function is called. A page that sends one
 * during a reload can't finish loading: reload it with `waitUntil: 'commit'`.
 */
export async function holdRequest(page: Page, route: string) {
  const { promise, resolve } = Promise.withResolvers<void>();
  await page.route(`**${route}`, async (held) => {
    await promise;
    await held.continue();
  });
  return resolve;
}

/** Lets the next request of a route reach the server, and cuts the connection before the answer. */
export function loseAnswer(page: Page, route: string) {
  const lose = async (asked: Route) => {
    await asked.fetch();
    await asked.abort('connectionreset');
  };
  return page.route(`**${route}`, lose, { times: 1 });
}

/** Waits until an answer would be drawn, for tests that expect it to change nothing. */
export async function waitUntilDrawn(page: Page, asked: Request) {
  // An aborted request has no response.
  await (await asked.response())?.finished();
  await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
  });
}

/** Keeps the browser from saving the app's files, which a test could not make fail any more. */
export const saveNoFiles = (page: Page) =>
  page.addInitScript(() => {
    Object.defineProperty(navigator, 'serviceWorker', { value: undefined });
  });
