import { decrypt, encrypt } from './encryption';
import { phoneStore } from './phoneStore';
import type { Pieces } from './pieces';

/**
 * The company's catalogue and texts, which stand open in the local database as well. Everything
 * else may hold a token or a name, and is encrypted; with these that would take too long.
 */
export const UNENCRYPTED_PIECES = [
  'auth.launch.categories',
  'auth.launch.language_settings',
  'auth.launch.lessons',
  'auth.launch.promo',
];

const PLACE = 'state/';

/** What an encrypted text begins with, and no other. */
const ENCRYPTED_PREFIX = '*';

async function toDevice(name: string, text: string): Promise<string> {
  return text && !UNENCRYPTED_PIECES.includes(name)
    ? ENCRYPTED_PREFIX + (await encrypt(text))
    : text;
}

/** A text that this phone can't decrypt stays as it is: whoever reads it finds it broken. */
async function fromDevice(text: string): Promise<string> {
  return text.startsWith(ENCRYPTED_PREFIX)
    ? ((await decrypt(text.slice(ENCRYPTED_PREFIX.length))) ?? text)
    : text;
}

async function keys(): Promise<string[]> {
  return (await phoneStore.keys()).filter((key) => key.startsWith(PLACE));
}

export const devicePieces: Pieces = {
  async read(names) {
    const entries = await phoneStore.getAll(names?.map((name) => PLACE + name) ?? (await keys()));
    const pieces = entries.map(
      async ([key, text]): Promise<[string, string]> => [
        key.slice(PLACE.length),
        await fromDevice(text ?? ''),
      ],
    );
    return new Map((await Promise.all(pieces)).filter(([, text]) => text));
  },
  async write(pieces, isWhole) {
    const others = isWhole ? await keys() : [];
    const texts = new Map(others.map((key) => [key, '']));
    for (const [name, text] of pieces) texts.set(PLACE + name, await toDevice(name, text));
    await phoneStore.setAll([...texts]);
  },
};
