/*
 * Offers the app encryption and a keychain without real cryptography. Sealed data holds its text
 * in memory, while keychain values go to the page's `secret` service.
 */
import { ask } from './page.ts';
import { SharedObject } from './shared.ts';

/** Nothing is encrypted here: decrypting only has to return the original text. */
class EncryptionKey extends SharedObject {
  static generate = async () => new EncryptionKey();
  static import = async () => new EncryptionKey();
  encoded = async () => 'key';
}

class SealedData extends SharedObject {
  private readonly text: string;

  constructor(text: string) {
    super();
    this.text = text;
  }
  static fromCombined = (text: string) => new SealedData(text);
  combined = async () => this.text;
}

export const aesModule = {
  EncryptionKey,
  SealedData,
  // `btoa` takes only character codes up to 255, so each byte becomes one character: 72 and 105
  // give "Hi", stored as "SGk=".
  encryptAsync: async (bytes: Uint8Array) =>
    new SealedData(btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''))),
  decryptAsync: async (sealed: SealedData) =>
    Uint8Array.from(atob(await sealed.combined()), (letter) => letter.charCodeAt(0)),
};

export const keychainModule = {
  // Without a value, `secret` only reads, and gives null for an unknown key.
  getValueWithKeyAsync: (key: string) => ask('secret', key),
  setValueWithKeyAsync: (value: string, key: string) => ask('secret', key, value),
};
