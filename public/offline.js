/*
 * Lets the web app open without a connection: keeps its page and all files that the page needs. They
 * carry their contents' hash in their names, so one that is kept is never too old. The browser's own
 * cache may be emptied at any time, and WebKit doesn't ask it for a page that was opened from here.
 */

const PAGE = '/';

/** The cache of the page. The files of each build stand in one of their own. */
const START = 'start';

/** How the page and the scripts name others. */
const SCRIPT = /\/_expo\/static\/js\/[\w./-]+\.js/g;

/** And the pictures of the app, its fonts and its database. */
const ASSET = /\/assets\/[\w./@-]+\.(?:png|webp|woff2|wasm)/g;

/** The flags beside phone numbers, by their two letters: three quarters of all that pictures weigh. */
const FLAG = /\/1f1[ef]\w-1f1[ef]\w\./;

/** Draws documents, which are not there without a connection: as heavy as all screens together. */
const DOCUMENTS = '/PdfPages-';

/** Reads labels where the browser can't by itself: heavy as well. */
const LABELS = '/zxing_reader.';

/** Where all of these stand. */
const FOLDERS = ['/_expo/', '/assets/'];

/** Leaves room for what the member does meanwhile. */
const AT_ONCE = 4;

/** Longer than the page takes over poor Wi-Fi. Some has no connection behind it, and never says so. */
const PATIENCE = 5000;

const isWanted = (name) => !FLAG.test(name) && !name.includes(DOCUMENTS) && !name.includes(LABELS);

const scriptsIn = (text) => text.match(SCRIPT) ?? [];
const namesIn = (text) => [...scriptsIn(text), ...(text.match(ASSET) ?? [])].filter(isWanted);

/** Keeps a file, and gives what it names. */
async function keep(address, files) {
  let response = await files.match(address);
  if (!response) {
    response = (await caches.match(address)) ?? (await fetch(address));
    if (!response.ok) throw new Error(`${address}: ${response.status}`);
    await files.put(address, response.clone());
  }
  return address.endsWith('.js') ? namesIn(await response.text()) : [];
}

async function keepAll(addresses, files) {
  const found = [];
  const waiting = addresses.values();
  async function keepOn() {
    for (const address of waiting) found.push(...(await keep(address, files)));
  }
  await Promise.all(Array.from({ length: AT_ONCE }, keepOn));
  return found;
}

/**
 * Fetches all screens, what they load in turn, their pictures, and the texts of all languages. Run at
 * once, as import() would, they would hold up whoever scrolls.
 */
async function keepScreens(page, files) {
  const known = new Set(scriptsIn(page));
  let next = [...known];
  while (next.length > 0) {
    const found = new Set(await keepAll(next, files));
    next = [...found].filter((name) => !known.has(name));
    for (const name of next) known.add(name);
  }
}

async function forgetOthers(build) {
  const others = (await caches.keys()).filter((name) => name !== START && name !== build);
  const pages = await clients.matchAll({ type: 'window', includeUncontrolled: true });
  // One that is open since before the last update still has screens to fetch.
  if (pages.length > 1) others.pop();
  await Promise.all(others.map((name) => caches.delete(name)));
}

/** A new page takes over only when it has all that it needs; what was before goes at the next start. */
async function keepPage() {
  const start = await caches.open(START);
  const held = await start.match(PAGE);
  const page = await fetch(PAGE);
  const text = await page.clone().text();
  const build = scriptsIn(text).join();
  // A notice of maintenance, say, which would else be what opens without a connection.
  if (!page.ok || !build) return;
  if (text === (await held?.text())) return forgetOthers(build);
  await keepScreens(text, await caches.open(build));
  await start.put(PAGE, page);
}

/** As the server has it now; as it is kept where that doesn't come, or not in time, or is a failure. */
async function openPage(request) {
  const held = await caches.match(PAGE, { cacheName: START });
  if (!held) return fetch(request);
  const late = new Promise((resolve) => setTimeout(resolve, PATIENCE, held));
  const fresh = fetch(request).then((page) => (page.status < 500 ? page : held));
  return Promise.race([fresh.catch(() => held), late]);
}

const openFile = async (request) => (await caches.match(request)) ?? fetch(request);

addEventListener('install', (event) => {
  // Where the browser can, it asks the network at once instead of waiting for this worker to wake.
  const isKept = [
    { requestMode: 'navigate' },
    ...FOLDERS.map((folder) => ({ urlPattern: `${folder}*` })),
  ];
  const modes = ['no-cors', 'cors', 'same-origin'];
  event.addRoutes?.([
    { condition: { or: isKept }, source: 'race-network-and-fetch-handler' },
    ...modes.map((requestMode) => ({ condition: { requestMode }, source: 'network' })),
  ]);
  event.waitUntil(keepPage());
});

addEventListener('fetch', (event) => {
  const { request } = event;
  if (request.mode === 'navigate') event.respondWith(openPage(request));
  else if (FOLDERS.some((folder) => request.url.startsWith(location.origin + folder)))
    event.respondWith(openFile(request));
});

// From the app, once it is drawn: the page may be a newer one.
addEventListener('message', (event) => event.waitUntil(keepPage()));
