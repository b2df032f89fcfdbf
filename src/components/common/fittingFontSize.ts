import { scaledFontSize } from './text/fontScale';

/** Width of a capital in the headings' font, relative to the font size. */
const CAPITAL = 0.8;
/** Width of a letter in bold text, relative to the font size. */
export const BOLD_LETTER = 0.6;

/** Parts that stay on one line. East Asian scripts break anywhere. */
const WORDS = /[^\s\-\u2e80-\ud7ff\uf900-\uffef]+/g;

/** Smallest readable font size: a word that is still too long breaks. */
const MIN_SIZE = 10;

/**
 * The largest font size, up to `wanted`, at which the longest word fits into `room`. `letter`:
 * relative letter width, if the text is not a heading.
 */
export function fittingFontSize(
  label: string,
  wanted: number,
  room: number,
  letter = CAPITAL,
): number {
  // The server sends some names as numbers, and may have none.
  const words = String(label ?? '').match(WORDS) ?? [];
  const longest = Math.max(1, ...words.map((word) => word.length));
  let size = wanted;
  while (scaledFontSize(size) > MIN_SIZE && scaledFontSize(size) * letter * longest > room)
    size -= 1;
  return size;
}
