import type { DeviceStore } from './deviceStore';

/** A browser has no keychain: here everything stands in its own storage, readable by this page. */
export const deviceStore: DeviceStore = {
  async get(key) {
    return localStorage.getItem(key);
  },
  async set(key, value) {
    localStorage.setItem(key, value);
  },
  async remove(key) {
    localStorage.removeItem(key);
  },
};
