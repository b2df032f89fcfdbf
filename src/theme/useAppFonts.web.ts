import { useFonts } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Browsers draw at once and swap the faces in, so nothing has to wait for half a megabyte. */
export function useAppFonts(): boolean {
  useFonts(fontFiles);
  return true;
}
