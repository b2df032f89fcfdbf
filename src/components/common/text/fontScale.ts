import { PixelRatio } from 'react-native';

/**
 * How much a phone's text size setting may enlarge a font size. Less for titles, which are large
 * already: their words would break.
 */
export const maxFontScale = (size: number) => Math.min(1.6, Math.max(1.2, 24 / size));

/** The font size as drawn on this device. Browsers enlarge the whole page instead. */
export const scaledFontSize = (size: number) =>
  size * Math.min(PixelRatio.getFontScale(), maxFontScale(size));
