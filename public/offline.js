/*
 * Lets the web app open without a connection. Its files carry their contents' hash in their names,
 * so the browser keeps them by itself; only the page that names them is kept here.
 */

const PAGE = '/';

async function keepPage() {
  const cache = await caches.open('page');
  await cache.add(PAGE);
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
