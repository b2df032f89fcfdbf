import AsyncStorage from '@react-native-async-storage/async-storage';
import type { SQLiteStorage } from 'expo-sqlite/kv-store';
import { encrypt, SECRET_KEYS } from './encryption';

type Entry = [key: string, text: string];

/** Skips entries over 2 MB, which Android can't read: the member has to sign in again. */
async function readAll(keys: readonly string[]): Promise<Entry[]> {
  const texts = await Promise.all(keys.map((key) => AsyncStorage.getItem(key).catch(() => null)));
  return keys.flatMap((key, index): Entry[] => {
    const text = texts[index];
    return typeof text === 'string' ? [[key, text]] : [];
  });
}

/** Encrypts the secret entries of the app's first release, which saved them as plain text. */
async function sealed(entries: Entry[]): Promise<Entry[]> {
  const isOpen = entries.some(([key, text]) => key === 'persist:root' && text.startsWith('{'));
  if (!isOpen) return entries;
  return Promise.all(
    entries.map(
      async ([key, text]): Promise<Entry> => [
        key,
        SECRET_KEYS.includes(key) ? await encrypt(text) : text,
      ],
    ),
  );
}

/**
 * Moves over what former releases kept in AsyncStorage. Remove it, and the package, once nobody
 * updates from one of them.
 */
export async function migrateAsyncStorage(store: SQLiteStorage): Promise<void> {
  const keys = await AsyncStorage.getAllKeys();
  if (!keys.length) return;
  const newer = await store.getAllKeys();
  const entries = await readAll(keys.filter((key) => !newer.includes(key)));
  await store.multiSet(await sealed(entries));
  await AsyncStorage.multiRemove(keys);
}
