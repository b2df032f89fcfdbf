import * as Linking from 'expo-linking';

/** `getLinkingURL` keeps returning the latest link: report it only once. */
let isStartReported = false;

/** The link that has opened the app last, if any. */
export const latestLink = (): string => Linking.getLinkingURL() ?? '';

/** Calls `listener` once for each link that opens the app, including the one that started it. */
export function onLink(listener: (url: string) => void): () => void {
  const url = isStartReported ? null : Linking.getLinkingURL();
  isStartReported = true;
  if (url) listener(url);
  const subscription = Linking.addEventListener('url', (event) => listener(event.url));
  return () => subscription.remove();
}
