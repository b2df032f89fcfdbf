import { browserStorage } from './browserStorage';
import { browserTexts } from './browserTexts';
import type { devicePieces as native } from './devicePieces';
import { LARGE } from './pieces';

const KEY_PREFIX = 'state/';

/** First character of a key that replaces a large text. No JSON begins with it. */
const LARGE_TEXT_MARK = '@';

type Entry = readonly [name: string, text: string | null];

function storedEntries(): Entry[] {
  const keys = Object.keys(browserStorage).filter((key) => key.startsWith(KEY_PREFIX));
  return keys.map((key) => [key.slice(KEY_PREFIX.length), browserStorage[key] ?? null]);
}

function put(entries: Iterable<Entry>): void {
  for (const [name, text] of entries) {
    if (text) browserStorage[KEY_PREFIX + name] = text;
    else delete browserStorage[KEY_PREFIX + name];
  }
}

const keysOf = (entries: readonly Entry[]) =>
  entries.flatMap(([, text]) => (text?.startsWith(LARGE_TEXT_MARK) ? [text] : []));

/** Saves large texts in `browserTexts`, and replaces them by their keys. */
async function withKeys(pieces: ReadonlyMap<string, string>): Promise<Entry[]> {
  const large = new Map<string, string>();
  const entries = [...pieces].map(([name, text]): Entry => {
    if (text.length <= LARGE) return [name, text];
    const key = LARGE_TEXT_MARK + Math.random();
    large.set(key, text);
    return [name, key];
  });
  if (large.size) await browserTexts.add(large);
  return entries;
}

/** Not encrypted: browsers have no keychain. */
export const devicePieces: typeof native = {
  async read(names) {
    const wanted = storedEntries().filter(([name]) => names?.includes(name) ?? true);
    const pieces = wanted.map(async ([name, text]) => {
      const [key] = keysOf([[name, text]]);
      const large = key && (await browserTexts.get(key).catch(() => undefined));
      return [name, large || text || ''] as const;
    });
    return new Map(await Promise.all(pieces));
  },

  async write(pieces, isWhole) {
    const entries = await withKeys(pieces);
    // No `await` from here on: the page may close right after a log-in.
    const former = storedEntries();
    try {
      if (isWhole) put(former.map(([name]) => [name, null]));
      put(entries);
    } catch (error) {
      put(entries.map(([name]) => [name, null]));
      put(former);
      throw error;
    }
    const keys = keysOf(storedEntries());
    if (keysOf(former).every((key) => keys.includes(key))) return;
    browserTexts.keepOnly(keys).catch(() => undefined);
  },
};
