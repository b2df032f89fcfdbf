import * as Linking from 'expo-linking';

/** Tells of each address that opens the app, also of the one that started it, once. */
export function onLink(listener: (url: string) => void): () => void {
  Linking.getInitialURL().then(
    (url) => url && listener(url),
    () => undefined,
  );
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
