import type { Page, Request, Route } from '@playwright/test';

/**
 * Keeps the requests of a route from the server, until the function that it gives is called. A page
 * that sends one while it loads has not loaded before: reload it with `waitUntil: 'commit'`.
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

/** Waits until the page has drawn what an answer changes: for tests that nothing changes by it. */
export async function waitUntilDrawn(page: Page, asked: Request) {
  // An aborted request has no response.
  await (await asked.response())?.finished();
  await page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
  });
}
