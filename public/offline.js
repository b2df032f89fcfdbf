/*
 * Lets the web app open without a connection. Its files carry their contents' hash in their names,
 * so the browser keeps them by itself; only the page that names them is kept here.
 */

const PAGE = '/';

/** How the page and the scripts name others. */
const SCRIPT = /\/_expo\/static\/js\/[\w./-]+\.js/g;

/** And the pictures of the app. */
const PICTURE = /\/assets\/[\w./@-]+\.(?:png|webp)/g;

/** The flags beside phone numbers, by their two letters: three quarters of all that pictures weigh. */
const FLAG = /\/1f1[ef]\w-1f1[ef]\w\./;

/** Draws documents, which are not there without a connection: as heavy as all screens together. */
const DOCUMENTS = '/PdfPages-';

/** The first scripts name those of all languages; the member's own has come with them. */
const DICTIONARY = /\/[a-z]{2}-\w+\.js$/;

/** Leaves room for what the member does meanwhile. */
const AT_ONCE = 4;

const isWanted = (name) => !FLAG.test(name) && !name.includes(DOCUMENTS);

const scriptsIn = (text) => text.match(SCRIPT) ?? [];
const namesIn = (text) => [...scriptsIn(text), ...(text.match(PICTURE) ?? [])].filter(isWanted);

/** What a file names. It stays in the browser's own cache, where the app finds it. */
async function read(address) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${address}: ${response.status}`);
  if (address.endsWith('.js')) return namesIn(await response.text());
  await response.blob();
  return [];
}

async function readAll(addresses) {
  const found = [];
  const waiting = addresses.values();
  async function readOn() {
    for (const address of waiting) found.push(...(await read(address)));
  }
  await Promise.all(Array.from({ length: AT_ONCE }, readOn));
  return found;
}

/**
 * Fetches all screens, what they load in turn, and their pictures. Run at once, as import() would,
 * they would hold up whoever scrolls.
 */
async function fetchScreens(page) {
  const first = await readAll(scriptsIn(page));
  const known = new Set([...scriptsIn(page), ...first]);
  let next = [...new Set(first)].filter((name) => !DICTIONARY.test(name));
  while (next.length > 0) {
    const found = new Set(await readAll(next));
    next = [...found].filter((name) => !known.has(name));
    for (const name of next) known.add(name);
  }
}

/** A new page takes over only when it has all that it needs. */
async function keepPage() {
  const cache = await caches.open('page');
  const held = await cache.match(PAGE);
  const page = await fetch(PAGE);
  const text = await page.clone().text();
  if (!page.ok || text === (await held?.text())) return;
  await fetchScreens(text);
  await cache.put(PAGE, page);
}

async function open(request) {
  try {
    return await fetch(request);
  } catch {
    return (await caches.match(PAGE)) ?? Response.error();
  }
}

addEventListener('install', (event) => {
  // Where the browser can, it asks the network at once instead of waking this worker first.
  const files = ['no-cors', 'cors', 'same-origin'];
  event.addRoutes?.([
    { condition: { requestMode: 'navigate' }, source: 'race-network-and-fetch-handler' },
    ...files.map((requestMode) => ({ condition: { requestMode }, source: 'network' })),
  ]);
  event.waitUntil(keepPage());
});

addEventListener('fetch', (event) => {
  if (event.request.mode === 'navigate') event.respondWith(open(event.request));
});

// From the app, once it is drawn: the page may be a newer one.
addEventListener('message', (event) => event.waitUntil(keepPage()));
