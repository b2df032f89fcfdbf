import { PixelRatio } from 'react-native';

/**
 * How much taller than written a size may be drawn for who has chosen large letters on their phone.
 * Titles are large already, and their words would break.
 */
export const maxFontScale = (size: number) => Math.min(1.6, Math.max(1.2, 24 / size));

/** How tall it is drawn. Browsers enlarge the whole page instead. */
export const scaledFontSize = (size: number) =>
  size * Math.min(PixelRatio.getFontScale(), maxFontScale(size));
