/*
 * Lets the web app open without a connection. Its files carry their contents' hash in their names,
 * so the browser keeps them by itself; only the page that names them is kept here.
 */

const PAGE = '/';

/** How the page and the files name others. */
const FILE = /\/_expo\/static\/js\/[\w./-]+\.js/g;

/** Leaves room for what the member does meanwhile. */
const AT_ONCE = 4;

const filesIn = (text) => text.match(FILE) ?? [];

async function read(address) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`${address}: ${response.status}`);
  return response.text();
}

const filesOf = async (names) => filesIn((await Promise.all(names.map(read))).join());

/**
 * Puts the screens' files into the browser's own cache, where the app finds them when it opens one.
 * Run at once, as import() would, they would hold up whoever scrolls.
 */
async function fetchScreens(page) {
  const later = await filesOf(filesIn(page));
  const navigators = later.filter((name) => name.includes('Navigator-'));
  const rest = new Set(await filesOf(navigators)).values();
  async function fetchRest() {
    for (const name of rest) await read(name);
  }
  await Promise.all(Array.from({ length: AT_ONCE }, fetchRest));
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
