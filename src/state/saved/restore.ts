import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { isRecord } from '@/services/wire';
import { isFormerState, piecesOfFormer } from './formerState';
import { piecesOf, type Slices, withPiece } from './pieces';

/** A piece's value, and its JSON as last saved. */
interface Worded {
  value: unknown;
  text: string;
}

export interface Restored<State> {
  state: State;
  held: Map<string, Worded>;
  /** Id of the last write; null if the next one must replace everything on the device. */
  mark: string | null;
  /** The saved state couldn't be read this time, but may be readable at the next start. */
  isUnread: boolean;
}

/**
 * Adds fields that are new since the value was saved. Throws if its type has changed. After any
 * other change of its content, a piece needs a new name.
 */
function completed(initial: unknown, saved: unknown): unknown {
  if (!isRecord(initial)) return saved;
  if (!isRecord(saved) || Array.isArray(saved) !== Array.isArray(initial)) {
    throw new Error('This piece is of another kind');
  }
  return Array.isArray(saved) ? saved : { ...initial, ...saved };
}

async function read(storage: Storage): Promise<[mark: string | null, Map<string, string>]> {
  const mark = await storage.get('persist:root');
  if (!mark) return [null, new Map()];
  if (isFormerState(mark)) return [null, piecesOfFormer(mark)];
  return [mark, await storage.pieces.read()];
}

/** Restores the saved state. Pieces that can't be read start with their initial values. */
export async function restore<State extends Slices>(
  storage: Storage,
  initial: State,
): Promise<Restored<State>> {
  let state = initial;
  const held = new Map<string, Worded>();
  const lost: string[] = [];
  let isUnread = false;
  const [mark, texts] = await read(storage).catch((error): [null, Map<string, string>] => {
    isUnread = true;
    recordError(error);
    return [null, new Map()];
  });
  for (const [name, initialValue] of piecesOf(initial)) {
    const text = texts.get(name);
    texts.delete(name);
    if (!text) continue;
    try {
      const value = completed(initialValue, JSON.parse(text));
      held.set(name, { value, text });
      state = withPiece(state, name, value);
    } catch {
      lost.push(name);
    }
  }
  if (lost.length) recordError(new Error(`Saved pieces can't be read: ${lost.join(', ')}`));
  // Changes can't be merged into an incomplete launch: request everything next time.
  if (lost.some((name) => name.startsWith('auth.launch.')))
    await storage.remove('last_update_new2');
  // Any texts left are pieces that this release no longer has.
  return mark && !lost.length && !texts.size
    ? { state, held, mark, isUnread }
    : { state, held: new Map(), mark: null, isUnread };
}
