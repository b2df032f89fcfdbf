import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';

/** Keys with encrypted values: the member's token, and former releases' state, which holds it. */
export const SECRET_KEYS: readonly string[] = ['userToken', 'persist:root'];

const KEY_NAME = 'quorvel.storage';

const PAUSE = 1000;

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
  encryptionKey ??= readOrMakeKey()
    // Right after the phone has started, the keychain may not be ready: try again.
    .catch(() => new Promise((resolve) => setTimeout(resolve, PAUSE)).then(readOrMakeKey))
    .catch((error) => {
      encryptionKey = undefined;
      throw error;
    });
  return encryptionKey;
}

/** Encrypts a text with a key of the phone's keychain. */
export async function encrypt(text: string): Promise<string> {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await keychainKey());
  return sealed.combined('base64');
}

/** Null: this phone lacks the key, for example because the text is from another phone's backup. */
export async function decrypt(sealed: string): Promise<string | null> {
  // Outside `try`: a keychain error doesn't mean a broken text.
  const key = await keychainKey();
  try {
    const bytes = await aesDecryptAsync(AESSealedData.fromCombined(sealed), key);
    return new TextDecoder().decode(bytes);
  } catch {
    return null;
  }
}
