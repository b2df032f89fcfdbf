import type { decodeHtml as native } from './decodeHtml';

const REFERENCE = /&(?:#\d+|#x[\da-f]+|[a-z]\w*);/gi;
const known = new Map<string, string>();
const reader = document.createElement('textarea');

/** Uses the browser's own table of 2,000 names, so that members need not download it. */
function characterOf(reference: string): string {
  const held = known.get(reference);
  if (held !== undefined) return held;
  reader.innerHTML = reference;
  const read = reader.value;
  // Browsers also take "&copyright;" for "&copy" and "right;".
  const character = read.length > 1 && read.endsWith(';') ? reference : read;
  known.set(reference, character);
  return character;
}

export const decodeHtml: typeof native = (value) =>
  (typeof value === 'string' ? value.replace(REFERENCE, characterOf) : value) as typeof value;
