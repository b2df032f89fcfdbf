import { withTimeLimit } from '@/utils/timeLimit';

/*
 * Long texts by key in the browser's database, which has room for as much as the device:
 * `localStorage` ends at five million characters, and holds up the page while it writes.
 */

const PLACE = 'texts';
const SECONDS_TO_OPEN = 5;

let opening: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('quorvel', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(PLACE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** All that `work` asks for happens, or nothing of it. */
async function transact<T>(mode: IDBTransactionMode, work: (place: IDBObjectStore) => T) {
  opening ??= withTimeLimit(SECONDS_TO_OPEN, open());
  try {
    const transaction = (await opening).transaction(PLACE, mode);
    return await new Promise<T>((resolve, reject) => {
      const result = work(transaction.objectStore(PLACE));
      transaction.oncomplete = () => resolve(result);
      transaction.onabort = () => reject(transaction.error);
    });
  } catch (error) {
    // Browsers may close it behind the page's back.
    opening = undefined;
    throw error;
  }
}

export const browserTexts = {
  async get(key: string): Promise<string | undefined> {
    return (await transact('readonly', (place) => place.get(key))).result;
  },

  async add(texts: ReadonlyMap<string, string>): Promise<void> {
    await transact('readwrite', (place) => {
      for (const [key, text] of texts) place.put(text, key);
    });
  },

  async keepOnly(keys: readonly string[]): Promise<void> {
    await transact('readwrite', (place) => {
      const held = place.getAllKeys();
      held.onsuccess = () => {
        for (const key of held.result) if (!keys.includes(String(key))) place.delete(key);
      };
    });
  },
};
