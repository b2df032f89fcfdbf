import { browserStorage } from './browserStorage';
import type { DeviceStore } from './deviceStore';

/** Not encrypted: browsers have no keychain. */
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
