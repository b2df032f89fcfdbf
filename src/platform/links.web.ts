/** The event by which a test opens a link of the app's own scheme. */
const LINK = 'quorvel:link';

export const latestLink = () => window.location.href;

/**
 * Only an address with a path is a link. The path is removed from the address bar, so that a reload
 * doesn't open the link again.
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
