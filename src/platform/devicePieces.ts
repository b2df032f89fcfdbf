import { decrypt, encrypt } from './encryption';
import { phoneStore } from './phoneStore';
import type { Pieces } from './pieces';

/**
 * The company's catalogue and texts: no secrets, and too large to encrypt quickly. All other pieces
 * may contain a token or a name.
 */
export const UNENCRYPTED_PIECES = [
  'auth.launch.categories',
  'auth.launch.language_settings',
  'auth.launch.lessons',
  'auth.launch.promo',
];

const KEY_PREFIX = 'state/';

/** First character of encrypted texts; no other text begins with it. */
const ENCRYPTED_PREFIX = '*';

async function toDevice(name: string, text: string): Promise<string> {
  return text && !UNENCRYPTED_PIECES.includes(name)
    ? ENCRYPTED_PREFIX + (await encrypt(text))
    : text;
}

/** Leaves a text that this phone can't decrypt as it is: `restore` can't parse it, and drops it. */
async function fromDevice(text: string): Promise<string> {
  return text.startsWith(ENCRYPTED_PREFIX)
    ? ((await decrypt(text.slice(ENCRYPTED_PREFIX.length))) ?? text)
    : text;
}

async function keys(): Promise<string[]> {
  return (await phoneStore.keys()).filter((key) => key.startsWith(KEY_PREFIX));
}

export const devicePieces: Pieces = {
  async read(names) {
    const entries = await phoneStore.getAll(
      names?.map((name) => KEY_PREFIX + name) ?? (await keys()),
    );
    const pieces = entries.map(
      async ([key, text]): Promise<[string, string]> => [
        key.slice(KEY_PREFIX.length),
        await fromDevice(text ?? ''),
      ],
    );
    return new Map((await Promise.all(pieces)).filter(([, text]) => text));
  },
  async write(pieces, isWhole) {
    const others = isWhole ? await keys() : [];
    const texts = new Map(others.map((key) => [key, '']));
    for (const [name, text] of pieces) texts.set(KEY_PREFIX + name, await toDevice(name, text));
    await phoneStore.setAll([...texts]);
  },
};
