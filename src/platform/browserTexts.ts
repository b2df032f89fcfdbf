import { withTimeLimit } from '@/utils/timeLimit';

/*
 * Long texts by key, in IndexedDB: `localStorage` holds only five million characters, and blocks
 * the page while it writes.
 */

const STORE = 'texts';
const SECONDS_TO_OPEN = 5;

let opening: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('quorvel', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** Runs `work` in a transaction: all its changes are saved, or none. */
async function transact<T>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => T) {
  opening ??= withTimeLimit(SECONDS_TO_OPEN, open());
  try {
    const transaction = (await opening).transaction(STORE, mode);
    return await new Promise<T>((resolve, reject) => {
      const result = work(transaction.objectStore(STORE));
      transaction.oncomplete = () => resolve(result);
      transaction.onabort = () => reject(transaction.error);
    });
  } catch (error) {
    // The browser may have closed the database: open it again next time.
    opening = undefined;
    throw error;
  }
}

export const browserTexts = {
  async get(key: string): Promise<string | undefined> {
    return (await transact('readonly', (store) => store.get(key))).result;
  },

  async add(texts: ReadonlyMap<string, string>): Promise<void> {
    await transact('readwrite', (store) => {
      for (const [key, text] of texts) store.put(text, key);
    });
  },

  async keepOnly(keys: readonly string[]): Promise<void> {
    await transact('readwrite', (store) => {
      const held = store.getAllKeys();
      held.onsuccess = () => {
        for (const key of held.result) if (!keys.includes(String(key))) store.delete(key);
      };
    });
  },
};
