import { cp, readFile, rename, writeFile } from 'node:fs/promises';
import { createServer, type RequestListener, request } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import { startDemo } from '../scripts/demoServer.ts';
import { expect, type Server, test } from './fixture.ts';
import { saveNoFiles } from './network.ts';
import { testedPhone } from './phone.ts';
import { signIn } from './signIn.ts';

test.skip(Boolean(testedPhone), 'a phone holds the whole app from the start');

const openProfile = (page: Page) => page.getByRole('button', { name: /^Profile/ }).click();

/** Opens the app again; returns which release it is. */
async function reopen(page: Page) {
  await page.goto('/');
  await expect(page.getByRole('tab')).toHaveCount(5);
  return page.evaluate(() => document.documentElement.dataset.release);
}

/** Makes the browser check for a new release, and waits until it has kept or refused it. */
const update = (page: Page) =>
  page.evaluate(async () => {
    const kept = await navigator.serviceWorker.ready;
    await kept.update();
    while (kept.installing) await new Promise((resolve) => setTimeout(resolve, 100));
  });

test('the app opens without a server, and updates only once the new release is complete', async ({
  browser,
}, { outputDir }) => {
  const web = join(outputDir, 'web');
  await cp(process.env.WEB_APP ?? '', web, { recursive: true });
  const demo = await startDemo({ web });
  await fetch(`${demo.url}/__control/settings`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ daily_question: false, notices_seen: true }),
  });
  const page = await browser.newPage({ baseURL: demo.url });
  await signIn(page, demo);
  await update(page);
  const before = (await reopen(page)) ?? '';

  // During an update: the page is uploaded, but only half of its main script.
  const scripts = join(web, '_expo/static/js/web');
  const [main = ''] = /index-\w+\.js/.exec(await readFile(join(web, 'index.html'), 'utf8')) ?? [];
  for (const name of ['index.html', 'offline.js']) {
    const text = await readFile(join(web, name), 'utf8');
    const next = text.replaceAll(main, 'index-next.js').replaceAll(before, 'next');
    await writeFile(join(web, name), next);
  }
  const code = await readFile(join(scripts, main));
  await writeFile(join(scripts, 'index-next.js'), code.subarray(0, code.length / 2));
  await update(page);
  // A link opens the kept release too, with its page.
  await page.goto('/tools');
  await expect(page.getByRole('tab', { name: 'Toolbox', selected: true })).toBeVisible();
  expect(await reopen(page)).toBe(before);

  await writeFile(join(scripts, 'index-next.js'), code);
  await update(page);
  // The open page still finds its screens, although the server has deleted them.
  await rename(scripts, `${scripts}-gone`);
  await openProfile(page);
  await expect(page.getByText('Log out')).toBeVisible();
  expect(await reopen(page)).toBe('next');

  // Browsers may delete the files, but not the worker. The next start keeps them again.
  await rename(`${scripts}-gone`, scripts);
  await page.evaluate(async () => {
    for (const name of await caches.keys()) await caches.delete(name);
  });
  await reopen(page);
  const isKept = () => page.evaluate(async () => Boolean(await caches.match('/')));
  await expect.poll(isKept).toBe(true);
  demo.stop();
  expect(await reopen(page)).toBe('next');
  await page.close();
});

test('an outdated page can load the new release, even if the browser has saved nothing', async ({
  page,
  server,
}) => {
  await saveNoFiles(page);
  await signIn(page, server);
  const html = '<html data-release="next">';
  await page.route('**/ProfileHome-*.js', (route) => route.fulfill({ status: 404, body: html }));
  await page.route('**/home', async (route) =>
    route.request().isNavigationRequest() ? route.continue() : route.fulfill({ body: html }),
  );
  await openProfile(page);
  const isNew = page.waitForEvent('load');
  await page.getByRole('button', { name: 'Try again' }).click();
  await isNew;
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
});

type Answer = Parameters<RequestListener>[1];

/**
 * A server between the browser and the demo server. `page.route` would bypass the browser's cache,
 * which keeps wrong answers and makes a second request wait for the first one. `intercept` returns
 * whether it has answered itself.
 */
async function openThrough(
  browser: Browser,
  server: Server,
  intercept: (path: string, answer: Answer) => boolean,
) {
  const proxy = createServer((wanted, answer) => {
    const { url = '', method, headers } = wanted;
    if (intercept(url, answer)) return;
    const sent = request(`${server.url}${url}`, { method, headers }, (given) => {
      answer.writeHead(given.statusCode ?? 500, given.headers);
      given.pipe(answer);
    });
    wanted.pipe(sent);
  });
  await new Promise<void>((resolve) => proxy.listen(0, resolve));
  const { port } = proxy.address() as AddressInfo;
  const page = await browser.newPage({ baseURL: `http://localhost:${port}` });
  async function close() {
    await page.close();
    proxy.closeAllConnections();
    proxy.close();
  }
  return { page, close };
}

test('a first visit during an update opens the app once the update is complete', async ({
  browser,
  server,
}) => {
  // During an update, servers may send HTML for a missing file, and browsers cache it for a year.
  let isUpdating = true;
  const { page, close } = await openThrough(browser, server, (path, answer) => {
    if (!isUpdating || !path.startsWith('/_expo/')) return false;
    answer.writeHead(200, { 'content-type': 'text/html', 'cache-control': 'max-age=31536000' });
    answer.end('<!doctype html>');
    return true;
  });
  await page.goto('/');
  isUpdating = false;
  await expect(page.getByRole('button').first()).toBeVisible();
  await close();
});

test('a screen opens although the download of its code has stalled halfway', async ({
  browser,
  server,
}) => {
  let asked = 0;
  const { page, close } = await openThrough(browser, server, (path, answer) => {
    if (!path.includes('/ProfileHome-') || asked++ > 0) return false;
    answer.writeHead(200, { 'content-type': 'text/javascript', 'content-length': 9999 });
    answer.write('/* ');
    return true;
  });
  await page.clock.install();
  await signIn(page, server);
  await openProfile(page);
  await expect.poll(() => asked).toBe(1);
  await page.clock.runFor(16_000);
  await expect(page.getByText('Log out')).toBeVisible();
  await close();
});
