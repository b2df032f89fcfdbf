/** The pieces of the saved state: texts by name, separate from the device's other keys. */
export interface Pieces {
  /** Reads all pieces, or only those named. */
  read(names?: readonly string[]): Promise<Map<string, string>>;
  /** Writes all given pieces, or none. An empty text removes its piece, `isWhole` all others. */
  write(pieces: ReadonlyMap<string, string>, isWhole: boolean): Promise<void>;
}

/**
 * Length of a large piece, in characters. Longer ones are slow to write, and may not fit on a full
 * device.
 */
export const LARGE = 100_000;
