import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { isRecord } from '@/services/wire';
import { isFormerState, piecesOfFormer } from './formerState';
import { piecesOf, type Slices, withPiece } from './pieces';

/** A piece as it was last put into words. */
interface Worded {
  value: unknown;
  text: string;
}

export interface Restored<State> {
  state: State;
  held: Map<string, Worded>;
  /** Names the last write; null when the next one has to replace all that the device holds. */
  mark: string | null;
  /** The device holds what could not be read this time. */
  isUnread: boolean;
}

/**
 * The saved value with the fields that have been added since. One of another kind is too old to be
 * of use; a piece whose content changes beyond that needs a new name.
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

/** The state as the device holds it. What can't be read starts anew, and all else lives. */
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
  // Changes can't be built on a launch with holes: the next one is asked for everything.
  if (lost.some((name) => name.startsWith('auth.launch.')))
    await storage.remove('last_update_new2');
  // What is left are pieces that this release no longer knows.
  return mark && !lost.length && !texts.size
    ? { state, held, mark, isUnread }
    : { state, held: new Map(), mark: null, isUnread };
}
