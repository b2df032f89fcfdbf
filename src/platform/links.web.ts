/** The event by which a test opens an address of the app's own scheme. */
const LINK = 'quorvel:link';

/**
 * A page always has an address; only one with a path is a link. It is taken out of the address bar
 * once it is read, so that a reload does not follow it again.
 */
export function onLink(listener: (url: string) => void): () => void {
  const { href, pathname } = window.location;
  if (pathname.length > 1) {
    window.history.replaceState(window.history.state, '', '/');
    listener(href);
  }
  const tell = (event: Event) => listener((event as CustomEvent<string>).detail);
  window.addEventListener(LINK, tell);
  return () => window.removeEventListener(LINK, tell);
}
