import kvStore from 'expo-sqlite/kv-store';
import { recordError } from '@/services/crashReports';
import { migrateAsyncStorage } from './asyncStorage';

let lastStep: Promise<unknown> | undefined;

/** Runs one step at a time: SQLite refuses any other while several keys are being written. */
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  lastStep ??= migrateAsyncStorage(kvStore).catch(recordError);
  const result = lastStep.then(step);
  lastStep = result.catch(() => undefined);
  return result;
}

/** The phone's texts by key, without decryption. */
export const phoneStore = {
  get: (key: string) => inTurn(() => kvStore.getItem(key)),
  set: (key: string, text: string) => inTurn(() => kvStore.setItem(key, text)),
  remove: (key: string) => inTurn(() => kvStore.removeItem(key)),
  keys: () => inTurn(() => kvStore.getAllKeys()),
  getAll: (keys: string[]) => inTurn(() => kvStore.multiGet(keys)),
  /** Writes all texts, or none. */
  setAll: (texts: [key: string, text: string][]) => inTurn(() => kvStore.multiSet(texts)),
};
