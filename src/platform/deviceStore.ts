import { decrypt, encrypt, SECRET_KEYS } from './encryption';
import { phoneStore } from './phoneStore';

/** Texts by key, saved on the device. */
export interface DeviceStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export const deviceStore: DeviceStore = {
  async get(key) {
    const value = await phoneStore.get(key);
    return value !== null && SECRET_KEYS.includes(key) ? decrypt(value) : value;
  },
  async set(key, value) {
    await phoneStore.set(key, SECRET_KEYS.includes(key) ? await encrypt(value) : value);
  },
  remove: phoneStore.remove,
};
