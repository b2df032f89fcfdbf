import AsyncStorage from '@react-native-async-storage/async-storage';
import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

/** Where the phone keeps texts by key. Keys marked secret are encrypted with a key of the keychain. */
export interface DeviceStore {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

const KEY_NAME = 'quorvel.storage';

/** Tokens let whoever holds them act as the member, and the saved state contains them. */
const SECRET = new Set(['userToken', 'persist:root']);

let encryptionKey: Promise<AESEncryptionKey> | undefined;

async function readOrMakeKey(): Promise<AESEncryptionKey> {
  const held = await SecureStore.getItemAsync(KEY_NAME);
  if (held) return AESEncryptionKey.import(held, 'base64');
  const made = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY_NAME, await made.encoded('base64'), {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return made;
}

function keychainKey(): Promise<AESEncryptionKey> {
  encryptionKey ??= readOrMakeKey().catch((error) => {
    encryptionKey = undefined;
    throw error;
  });
  return encryptionKey;
}

async function seal(value: string): Promise<string> {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(value), await keychainKey());
  return sealed.combined('base64');
}

async function open(value: string): Promise<string> {
  const bytes = await aesDecryptAsync(AESSealedData.fromCombined(value), await keychainKey());
  return new TextDecoder().decode(bytes);
}

export const deviceStore: DeviceStore = {
  async get(key) {
    const value = await AsyncStorage.getItem(key);
    if (value === null || !SECRET.has(key)) return value;
    // A backup restored on another phone has no key for it: as good as absent.
    return open(value).catch(() => null);
  },
  async set(key, value) {
    await AsyncStorage.setItem(key, SECRET.has(key) ? await seal(value) : value);
  },
  remove: (key) => AsyncStorage.removeItem(key),
};
