/** Texts by name that belong together, apart from all other keys of the device. */
export interface Pieces {
  /** All of them, or those that are named. */
  read(names?: readonly string[]): Promise<Map<string, string>>;
  /** Writes all that are given, or none; an empty text removes. `isWhole`: nothing else stays. */
  write(pieces: ReadonlyMap<string, string>, isWhole: boolean): Promise<void>;
}

/** Characters from which on a piece needs care: it may have no room, and takes its time. */
export const LARGE = 100_000;
