import { browserStorage } from './browserStorage';
import type { DeviceStore } from './deviceStore';

/** A browser has no keychain: here everything stands in its own storage, readable by this page. */
export const deviceStore: DeviceStore = {
  async get(key) {
    return browserStorage[key] ?? null;
  },
  async set(key, value) {
    browserStorage[key] = value;
  },
  async remove(key) {
    delete browserStorage[key];
  },
};
