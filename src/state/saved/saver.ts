import { LARGE } from '@/platform/pieces';
import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { idOf, OWNER, onlyCopiesOf } from './onlyCopies';
import { pieceAt, piecesOf, type Slices } from './pieces';
import type { Restored } from './restore';
import { writeWhatFits } from './writeWhatFits';

const PAUSE = 1000;

const nextTask = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Keeps the state on the device. Only pieces that have changed are put into words and written, all
 * of them together.
 */
export function stateSaver<State extends Slices>(
  storage: Storage,
  initial: State,
  restored: Pick<Restored<State>, 'held' | 'mark' | 'isUnread'>,
  getState: () => State,
) {
  const pieces = piecesOf(initial);
  const { held } = restored;
  let { mark } = restored;
  const ownerHeld = () => idOf(held.get(OWNER)?.text);
  let owner = ownerHeld();
  const unwritten = new Set<string>();
  const lost = new Set<string>();
  /** Why the device doesn't hold everything: the same error until it does, to be reported once. */
  let failure: unknown;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite: Promise<void> = Promise.resolve();
  let isStopped = false;

  async function putIntoWords(state: State, isUrgent: boolean): Promise<void> {
    for (const [name, initialValue] of pieces) {
      const before = held.get(name) ?? { value: initialValue, text: '' };
      const value = pieceAt(state, name);
      if (Object.is(value, before.value)) continue;
      const text = value === initialValue ? '' : (JSON.stringify(value) ?? '');
      held.set(name, { value, text });
      if (text !== before.text) unwritten.add(name);
      // One large piece after the other, so that a finger never waits for all of them.
      if (text.length > LARGE && !isUrgent) await nextTask();
    }
  }

  async function writeChanges(isUrgent: boolean): Promise<void> {
    await putIntoWords(getState(), isUrgent);
    if (mark && !unwritten.size) return;
    // The next start may read it: only a member who signs in takes its place.
    if (!mark && restored.isUnread && ownerHeld() === undefined) return;
    // Whoever comes or goes leaves nothing behind, be it another tab's.
    const isAnew = !mark || ownerHeld() !== owner;
    // Another tab may have written its own state since: that and this one must not mix.
    const isWhole = isAnew || (await storage.get('persist:root')) !== mark;
    const names = [...(isWhole ? held.keys() : unwritten)];
    const texts = new Map(names.map((name) => [name, held.get(name)?.text ?? '']));
    if (isWhole && !isAnew) {
      const copies = await onlyCopiesOf(storage.pieces, held.get(OWNER)?.text);
      for (const [name, text] of copies) if (!unwritten.has(name)) texts.set(name, text);
    }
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

  /**
   * Begins now. An urgent one ends as soon as can be, for the app may be closed the moment after.
   * Fails when the device is full; the app goes on with what it holds in memory.
   */
  function save({ isUrgent = false } = {}): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    // One after another, so that what is on the device is never older than what was there.
    lastWrite = lastWrite.catch(() => undefined).then(() => write(isUrgent));
    return lastWrite;
  }

  return {
    save,
    /** What the device holds from now on is not this state. */
    stop() {
      isStopped = true;
    },
    /** Saves within a second. */
    changed() {
      timer ??= setTimeout(() => save().catch(recordError), PAUSE);
    },
  };
}
