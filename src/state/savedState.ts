import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import { isRecord } from '@/services/wire';
import type { RootState } from './rootReducer';

/**
 * The saved value as far as it has the shape of the initial one. What an older version did not write
 * yet, and what is broken, keeps its initial value; all else lives.
 */
function merge(initial: unknown, saved: unknown): unknown {
  if (saved === undefined) return initial;
  if (!isRecord(initial)) return saved;
  if (!isRecord(saved) || Array.isArray(saved) !== Array.isArray(initial)) return initial;
  if (Array.isArray(saved)) return saved;
  const known = Object.entries(initial).map(([key, value]) => [key, merge(value, saved[key])]);
  return { ...saved, ...Object.fromEntries(known) };
}

async function readSaved(storage: Storage): Promise<unknown> {
  try {
    return JSON.parse((await storage.get('persist:root')) ?? '{}');
  } catch {
    return {};
  }
}

export async function readSavedState(storage: Storage, initial: RootState): Promise<RootState> {
  const state = merge(initial, await readSaved(storage)) as RootState;
  // Nothing is under way any more after a restart.
  const idle = Object.entries(initial).map(([name, { loading }]) => [
    name,
    { ...state[name as keyof RootState], loading },
  ]);
  return Object.fromEntries(idle) as RootState;
}

const PAUSE = 1000;

/**
 * Keeps the state on the device. `changed` writes within a second, `save` at once; a slice is put
 * into words again only when it changed.
 */
export function stateSaver(storage: Storage, getState: () => RootState) {
  const texts = new Map<string, { slice: unknown; text: string }>();
  let timer: ReturnType<typeof setTimeout> | undefined;
  let lastWrite: Promise<void> = Promise.resolve();
  let written: RootState | undefined;

  function textOf([name, slice]: [name: string, slice: unknown]): string {
    const held = texts.get(name);
    if (held && held.slice === slice) return held.text;
    const text = `"${name}":${JSON.stringify(slice)}`;
    texts.set(name, { slice, text });
    return text;
  }

  async function write(): Promise<void> {
    const state = getState();
    if (state === written) return;
    await storage.set('persist:root', `{${Object.entries(state).map(textOf).join()}}`);
    written = state;
  }

  /** Fails when the device is full; the app goes on with what it holds in memory. */
  function save(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    // One after another: a phone encrypts a long text for longer than the short one that follows.
    lastWrite = lastWrite.catch(() => undefined).then(write);
    return lastWrite;
  }

  return {
    save,
    changed() {
      timer ??= setTimeout(() => save().catch(recordError), PAUSE);
    },
  };
}
