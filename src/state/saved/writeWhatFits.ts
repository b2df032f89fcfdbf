import { LARGE, type Pieces } from '@/platform/pieces';

/** Stands for a piece that had no room. It can't be read, so the next start does without. */
export const NO_ROOM = '…';

/**
 * Writes all pieces together. On a full device the large ones come last and one by one, so that
 * they don't keep the others out; gives the names of those that had no room.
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
