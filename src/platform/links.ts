import * as Linking from 'expo-linking';

/** The phone names the latest address for as long as the app runs. */
let isStartTold = false;

/** Tells of each address that opens the app, also of the one that started it, once. */
export function onLink(listener: (url: string) => void): () => void {
  const url = isStartTold ? null : Linking.getLinkingURL();
  isStartTold = true;
  if (url) listener(url);
  const subscription = Linking.addEventListener('url', (event) => listener(event.url));
  return () => subscription.remove();
}
