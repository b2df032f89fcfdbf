import { normalize } from '@/utils/text';

/** Where scripts with capitals or accents begin and end: Latin, Greek, Cyrillic, and more of both. */
const ALPHABETS = [
  [0x41, 0x52f],
  [0x1e00, 0x1fff],
] as const;

/** Of each plain letter, all that fold into it: "e", "E", "é", "È" … */
function letters(): ReadonlyMap<string, string> {
  const found = new Map<string, string>();
  for (const [first, last] of ALPHABETS) {
    for (let code = first; code <= last; code += 1) {
      const letter = String.fromCharCode(code);
      const plain = normalize(letter);
      if (/^\p{Letter}$/u.test(plain)) found.set(plain, (found.get(plain) ?? '') + letter);
    }
  }
  return found;
}

/** In signs. SQLite refuses endless patterns, and most letters become dozens in it. */
const LONGEST = 100;

let likeness: ReadonlyMap<string, string> | undefined;

/**
 * SQLite's pattern for texts that hold this one, whatever the accents and capitals, which SQLite
 * itself knows of the English alphabet only.
 */
export function globOf(text: string): string {
  likeness ??= letters();
  const signs = Array.from(normalize(text.trim()).slice(0, LONGEST), (sign) => {
    const same = likeness?.get(sign) ?? (/[*?[]/.test(sign) ? sign : undefined);
    return same ? `[${same}]` : sign;
  });
  return `*${signs.join('')}*`;
}
