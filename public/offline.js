/*
 * Opens the web app from the browser's own copy: at once, and without a connection.
 *
 * Each release has its own worker, because `scripts/release.ts` writes the list of files into this one.
 * At every start the browser checks for a new worker, installs it beside the old one, and lets it take
 * over only once all files are here, exactly as they were built. So the app always opens with one whole
 * release, whatever the server answers during an update or maintenance.
 */

/**
 * Id of the release, which the release's page contains too. Empty: nothing is kept, and all comes
 * from the server.
 */
const RELEASE = '';

/** The hash of each file, by its path. */
const FILES = {};

/** Number of simultaneous downloads. More would slow down the member's own requests. */
const AT_ONCE = 4;

const PAGE = '/';

/** Longer than a page takes on slow Wi-Fi. Some Wi-Fi accepts requests and never answers. */
const TIMEOUT = 5000;

/** File names in these folders contain a hash of the content, so a kept file is never outdated. */
const FOLDERS = [`${location.origin}/_expo/`, `${location.origin}/assets/`];

/**
 * Fetches the page without checking a hash, because some company networks insert code into pages.
 * Refuses redirects: the browser wouldn't open a redirected page from here.
 */
async function fetchPage() {
  const page = await fetch(PAGE, { cache: 'no-cache', redirect: 'error' });
  const text = await page.clone().text();
  if (!text.includes(RELEASE)) throw new Error('The server has the page of another release');
  return page;
}

/** Keeps the whole release, or resumes. The page comes last, and completes the release. */
async function keep() {
  const release = await caches.open(RELEASE);
  if (await release.match(PAGE)) return;
  const page = await fetchPage();
  const files = Object.entries(FILES);
  async function keepFile([path, integrity]) {
    if (await release.match(path)) return;
    // Not from the browser's cache: during an update it may have stored an error page under this path.
    await release.add(new Request(path, { integrity, cache: 'no-cache' }));
  }
  while (files.length > 0) await Promise.all(files.splice(0, AT_ONCE).map(keepFile));
  await release.put(PAGE, page);
}

async function install() {
  if (RELEASE) await keep();
  await skipWaiting();
}

async function activate() {
  // Pages that are still open may need the previous release.
  const older = (await caches.keys()).filter((name) => name !== RELEASE).slice(0, -2);
  await Promise.all(older.map((name) => caches.delete(name)));
  await clients.claim();
}

/** Other paths may be pages of the server. If one fails or doesn't answer, the app opens instead. */
async function openPage(request) {
  const page = RELEASE && (await caches.match(PAGE, { cacheName: RELEASE }));
  if (page && new URL(request.url).pathname === PAGE) return page;
  if (!page) return fetch(request);
  const late = new Promise((resolve) => setTimeout(resolve, TIMEOUT, page));
  const fresh = fetch(request).then((answer) => (answer.status < 500 ? answer : page));
  return Promise.race([fresh.catch(() => page), late]);
}

/** Pages opened before an update find their files in the previous release. */
async function openFile(request) {
  const own = await caches.match(request.url, { cacheName: RELEASE });
  return own ?? (await caches.match(request.url)) ?? fetch(request);
}

addEventListener('install', (event) => {
  // Where browsers support it, requests to the server don't wait for this worker to wake up.
  event.addRoutes?.({ condition: { requestMethod: 'POST' }, source: 'network' });
  event.waitUntil(install());
});

addEventListener('activate', (event) => event.waitUntil(activate()));

addEventListener('fetch', (event) => {
  const { request } = event;
  if (request.destination === 'document') {
    event.respondWith(openPage(request));
    // The browser may have deleted the files, but not this worker.
    if (RELEASE) event.waitUntil(keep());
  } else if (FOLDERS.some((folder) => request.url.startsWith(folder))) {
    event.respondWith(openFile(request));
  }
});
