import { Asset } from 'expo-asset';
import { useFonts } from 'expo-font';
import { fontFiles } from './fontFiles';
import { fonts } from './theme';

/** The headings' face has no Greek letters, and a browser would take them from a serif one. */
const greek = Asset.fromModule(fontFiles[fonts.gilroy.black].uri).uri;
document.fonts.add(
  new FontFace(fonts.montserrat, `url(${greek})`, {
    display: 'swap',
    unicodeRange: 'U+0370-03FF, U+1F00-1FFF',
  }),
);

/** Browsers draw at once and swap the faces in, so nothing has to wait for half a megabyte. */
export function useAppFonts(): boolean {
  useFonts(fontFiles);
  return true;
}
