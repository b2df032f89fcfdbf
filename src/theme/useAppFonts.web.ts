import ranges from '@fontsource-variable/manrope/unicode.json';
import { Asset } from 'expo-asset';
import { getCurrentLanguage } from '@/localization/currentLanguage';
import { fonts } from './theme';

type Files = Partial<Record<keyof typeof ranges, number>>;

/** One file holds all weights. */
const manrope: Files = {
  latin: require('@fontsource-variable/manrope/files/manrope-latin-wght-normal.woff2'),
  'latin-ext': require('@fontsource-variable/manrope/files/manrope-latin-ext-wght-normal.woff2'),
  greek: require('@fontsource-variable/manrope/files/manrope-greek-wght-normal.woff2'),
  cyrillic: require('@fontsource-variable/manrope/files/manrope-cyrillic-wght-normal.woff2'),
};

const montserrat: Files = {
  latin: require('@fontsource/montserrat/files/montserrat-latin-900-italic.woff2'),
  'latin-ext': require('@fontsource/montserrat/files/montserrat-latin-ext-900-italic.woff2'),
  greek: manrope.greek,
  cyrillic: require('@fontsource/montserrat/files/montserrat-cyrillic-900-italic.woff2'),
};

/** The browser fetches a file once a letter of it is to be drawn, and shows its own face until then. */
function addFace(family: string, weight: number, files: Files) {
  for (const [subset, file] of Object.entries(files)) {
    const unicodeRange = ranges[subset as keyof Files];
    const source = `url(${Asset.fromModule(file).uri})`;
    document.fonts.add(
      new FontFace(family, source, { display: 'swap', unicodeRange, weight: String(weight) }),
    );
  }
}

const { gilroy } = fonts;
addFace(gilroy.light, 300, manrope);
addFace(gilroy.regular, 400, manrope);
addFace(gilroy.bold, 700, manrope);
addFace(gilroy.black, 800, manrope);
// The headings' face has no Greek: there a Latin word would stand out.
addFace(fonts.montserrat, 800, getCurrentLanguage() === 'el' ? manrope : montserrat);

/** Nothing has to wait for them. */
export const useAppFonts = () => true;
