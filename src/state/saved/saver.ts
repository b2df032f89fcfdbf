import { LARGE } from '@/platform/pieces';
import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { ASKED, idOf, OWNER, onlyCopiesOf } from './onlyCopies';
import { type Piece, pieceAt, piecesOf, type Slices } from './pieces';
import type { Restored } from './restore';
import { NO_ROOM, writeWhatFits } from './writeWhatFits';

const PAUSE = 1000;

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Saves the state on the device. Only changed pieces are serialised, and written together. `hold`
 * puts into the state what another tab has written.
 */
export function stateSaver<State extends Slices>(
  storage: Storage,
  initial: State,
  restored: Pick<Restored<State>, 'held' | 'mark' | 'isUnread'>,
  getState: () => State,
  hold: (pieces: readonly Piece[]) => void,
) {
  const pieces = piecesOf(initial);
  const { held } = restored;
  let { mark } = restored;
  const ownerHeld = () => idOf(held.get(OWNER)?.text);
  let owner = ownerHeld();
  const unwritten = new Set<string>();
  const lost = new Set<string>();
  /**
   * Why not everything is saved. Keeps the first error until all is saved, so that it is reported
   * once.
   */
  let failure: unknown;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastStep: Promise<void> = Promise.resolve();
  let isStopped = false;

  const heldOf = (name: string) => held.get(name) ?? { value: pieceAt(initial, name), text: '' };

  /** Takes over unsent work that another tab has saved; local changes win. */
  async function takeOver(): Promise<void> {
    if (isStopped) return;
    const copies = await onlyCopiesOf(storage.pieces, held.get(OWNER)?.text);
    const taken: Piece[] = [];
    for (const [name, text] of copies) {
      const before = heldOf(name);
      const isOurs = unwritten.has(name) || pieceAt(getState(), name) !== before.value;
      if (isOurs || text === before.text || text === NO_ROOM) continue;
      const value = text ? JSON.parse(text) : pieceAt(initial, name);
      held.set(name, { value: name === ASKED ? before.value : value, text });
      if (name !== ASKED) taken.push([name, value]);
    }
    if (taken.length) hold(taken);
  }

  async function putIntoWords(state: State, isUrgent: boolean): Promise<void> {
    for (const [name, initialValue] of pieces) {
      const before = heldOf(name);
      const value = pieceAt(state, name);
      if (Object.is(value, before.value)) continue;
      const text = value === initialValue ? '' : (JSON.stringify(value) ?? '');
      held.set(name, { value, text });
      if (text !== before.text) unwritten.add(name);
      // Pause after each large piece, so as not to block the UI.
      if (text.length > LARGE && !isUrgent) await nextTask();
    }
  }

  async function writeChanges(isUrgent: boolean): Promise<void> {
    await putIntoWords(getState(), isUrgent);
    if (mark && !unwritten.size) return;
    // The next start may be able to read the saved state: only a new sign-in replaces it.
    if (!mark && restored.isUnread && ownerHeld() === undefined) return;
    // After a sign-in or log-out, replace everything, even what another tab has written.
    const isNewOwner = !mark || ownerHeld() !== owner;
    // If another tab has saved since, write everything: the two states must not mix.
    const isWhole = isNewOwner || (await storage.get('persist:root')) !== mark;
    // First take over the same member's unsent data, of another tab or of a state that couldn't be
    // read.
    if (isWhole && (!isNewOwner || (!mark && restored.isUnread)))
      await takeOver().catch(recordError);
    const names = [...(isWhole ? held.keys() : unwritten)];
    const texts = new Map(names.map((name) => [name, heldOf(name).text]));
    const withoutRoom = await writeWhatFits(storage.pieces, texts, isWhole);
    for (const name of names) lost.delete(name);
    for (const name of withoutRoom) lost.add(name);
    unwritten.clear();
    owner = ownerHeld();
    mark = String(Math.random());
    await storage.set('persist:root', mark);
  }

  async function write(isUrgent: boolean): Promise<void> {
    if (isStopped) return;
    try {
      await writeChanges(isUrgent);
      if (!lost.size) failure = undefined;
      else failure ??= new Error(`The device has no room for ${[...lost].join(', ')}`);
    } catch (error) {
      failure ??= error;
    }
    if (failure) throw failure;
  }

  /** Runs steps one at a time, so that an older state never overwrites a newer one. */
  function inTurn(step: () => Promise<void>): Promise<void> {
    lastStep = lastStep.catch(() => undefined).then(step);
    return lastStep;
  }

  /**
   * Saves now. `isUrgent`: without pauses, as the app may be closed at any moment. Fails when the
   * device is full; the app then continues with the state in memory.
   */
  function save({ isUrgent = false } = {}): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    return inTurn(() => write(isUrgent));
  }

  return {
    save,
    takeOver: () => inTurn(takeOver),
    /** Stops saving: from now on, the state on the device is another tab's. */
    stop() {
      isStopped = true;
    },
    /** Saves within a second. */
    changed() {
      timer ??= setTimeout(() => save().catch(recordError), PAUSE);
    },
  };
}
