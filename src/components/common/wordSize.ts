/** How wide a capital of the headlines' face is, in a size of 1. */
const CAPITAL = 0.8;

/** These scripts have no blanks, and break anywhere. */
const BREAKS_ANYWHERE = /[\u3040-\u30ff\u4e00-\u9fff]/;

/** The same of a letter in bold text. */
export const BOLD_LETTER = 0.6;

/** Smaller letters nobody reads: a word that is longer still breaks. */
const LEAST = 10;

/**
 * The size, `wanted` at the most, in which the longest word of a headline stands whole in `room`. Of
 * other texts `letter` tells how wide they run.
 */
export function wordSize(label: string, wanted: number, room: number, letter = CAPITAL): number {
  if (BREAKS_ANYWHERE.test(label)) return wanted;
  const longest = Math.max(...label.split(/[\s-]+/).map((word) => word.length));
  return Math.min(wanted, Math.max(LEAST, Math.floor(room / (letter * longest))));
}
