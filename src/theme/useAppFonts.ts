import { useFonts } from 'expo-font';
import { fontFiles } from './fontFiles';

/** True once the app can be drawn: with its fonts, or without them if they cannot be loaded. */
export function useAppFonts(): boolean {
  const [loaded, error] = useFonts(fontFiles);
  return loaded || error !== null;
}
