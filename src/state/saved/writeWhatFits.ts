import { LARGE, type Pieces } from '@/platform/pieces';

/** Saved in place of a piece that had no room. It isn't JSON, so the next start ignores it. */
export const NO_ROOM = '…';

/**
 * Writes all pieces together. On a full device, writes the large ones last, one by one, so that the
 * others fit. Returns the names of those that had no room.
 */
export async function writeWhatFits(
  pieces: Pieces,
  texts: ReadonlyMap<string, string>,
  isWhole: boolean,
): Promise<string[]> {
  try {
    await pieces.write(texts, isWhole);
    return [];
  } catch (error) {
    const large = [...texts].filter(([, text]) => text.length > LARGE);
    if (!large.length) throw error;
    const gaps = large.map(([name]) => [name, NO_ROOM] as const);
    await pieces.write(new Map([...texts, ...gaps]), isWhole);
    const lost: string[] = [];
    for (const piece of large) {
      await pieces.write(new Map([piece]), false).catch(() => lost.push(piece[0]));
    }
    return lost;
  }
}
