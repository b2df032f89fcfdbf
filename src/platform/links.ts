import * as Linking from 'expo-linking';
import { recordError } from '@/services/crashReports';

/** The phone names the address that started the app for as long as the app runs. */
let isStartTold = false;

/** Tells of each address that opens the app, also of the one that started it, once. */
export function onLink(listener: (url: string) => void): () => void {
  if (!isStartTold) {
    isStartTold = true;
    Linking.getInitialURL().then((url) => url && listener(url), recordError);
  }
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
