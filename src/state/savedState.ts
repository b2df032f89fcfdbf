import type { Storage } from '@/platform/storage';
import { recordError } from '@/services/crashReports';
import type { RootState } from './rootReducer';

type Loose = Record<string, unknown>;

/** A plain object, also from its JSON text; anything else is none. */
function record(value: unknown): Loose | undefined {
  try {
    const parsed: unknown = typeof value === 'string' ? JSON.parse(value) : value;
    return typeof parsed === 'object' && parsed !== null && !Array.isArray(parsed)
      ? (parsed as Loose)
      : undefined;
  } catch {
    return undefined;
  }
}

/** An older version wrote less: what a group lacks keeps its initial value. */
function mergeSlice(initial: Loose, saved: Loose): Loose {
  const groups = Object.entries(initial).map(([name, group]) => {
    // Nothing is under way any more after a restart.
    const held = name === 'loading' ? undefined : record(saved[name]);
    return [name, held ? { ...(group as Loose), ...held } : group] as const;
  });
  return Object.fromEntries(groups);
}

/** Reads the state slice by slice: a broken one starts anew, the others live. */
export async function readSavedState(storage: Storage, initial: RootState): Promise<RootState> {
  const saved = record(await storage.get('persist:root').catch(() => null)) ?? {};
  const slices = Object.entries(initial).map(([name, slice]) => {
    const held = record(saved[name]);
    return [name, held ? mergeSlice(slice as unknown as Loose, held) : slice];
  });
  return Object.fromEntries(slices) as RootState;
}

const PAUSE = 1000;

/**
 * Keeps the state on the device. `changed` writes within a second, `save` at once; a slice is put
 * into words again only when it changed.
 */
export function stateSaver(storage: Storage, getState: () => RootState) {
  const texts = new Map<string, { slice: unknown; text: string }>();
  let timer: ReturnType<typeof setTimeout> | undefined;

  function textOf(name: string, slice: unknown): string {
    const held = texts.get(name);
    if (held && held.slice === slice) return held.text;
    const text = JSON.stringify(slice);
    texts.set(name, { slice, text });
    return text;
  }

  async function save(): Promise<void> {
    clearTimeout(timer);
    timer = undefined;
    const slices = Object.entries(getState()).map(([name, slice]) => [name, textOf(name, slice)]);
    // A full device: the app goes on with what it holds in memory.
    await storage
      .set('persist:root', JSON.stringify(Object.fromEntries(slices)))
      .catch(recordError);
  }

  return { save, changed: () => (timer ??= setTimeout(save, PAUSE)) };
}
