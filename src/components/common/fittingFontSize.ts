import { scaledFontSize } from './text/fontScale';

/** How wide a capital of the headlines' face is, in a size of 1. */
const CAPITAL = 0.8;
/** The same of a letter in bold text. */
export const BOLD_LETTER = 0.6;

/** What stays on one line. The scripts of East Asia break anywhere. */
const WORDS = /[^\s\-\u2e80-\ud7ff\uf900-\uffef]+/g;

/** Smaller letters nobody reads: a word that is longer still breaks. */
const LEAST = 10;

/**
 * The size, `wanted` at the most, in which the longest word of a headline stands whole in `room`. Of
 * other texts `letter` tells how wide they run.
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
  while (scaledFontSize(size) > LEAST && scaledFontSize(size) * letter * longest > room) size -= 1;
  return size;
}
