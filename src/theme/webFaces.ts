import ranges from '@fontsource-variable/manrope/unicode.json';
import { Asset } from 'expo-asset';

type Files = Partial<Record<keyof typeof ranges, number>>;

/** Manrope has one file for all weights. */
export const manrope: Files = {
  latin: require('@fontsource-variable/manrope/files/manrope-latin-wght-normal.woff2'),
  'latin-ext': require('@fontsource-variable/manrope/files/manrope-latin-ext-wght-normal.woff2'),
  greek: require('@fontsource-variable/manrope/files/manrope-greek-wght-normal.woff2'),
  cyrillic: require('@fontsource-variable/manrope/files/manrope-cyrillic-wght-normal.woff2'),
};

export const montserrat: Files = {
  latin: require('@fontsource/montserrat/files/montserrat-latin-900-italic.woff2'),
  'latin-ext': require('@fontsource/montserrat/files/montserrat-latin-ext-900-italic.woff2'),
  greek: manrope.greek,
  cyrillic: require('@fontsource/montserrat/files/montserrat-cyrillic-900-italic.woff2'),
};

/**
 * Adds a font to a page. The browser loads a file when one of its letters is first needed, and
 * hides the text meanwhile, for up to three seconds: a fallback font would look like a fault.
 */
export function addFace(page: Document, family: string, weight: string, files: Files) {
  const { FontFace } = page.defaultView ?? window;
  for (const [subset, file] of Object.entries(files)) {
    const unicodeRange = ranges[subset as keyof Files];
    const source = `url(${Asset.fromModule(file).uri})`;
    page.fonts.add(new FontFace(family, source, { display: 'block', unicodeRange, weight }));
  }
}
