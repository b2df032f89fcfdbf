import { devicePieces } from './devicePieces';
import { deviceStore } from './deviceStore';
import type { Pieces } from './pieces';

/** Reads a value saved as plain text. */
const plainText = <Text extends string = string>(text: string) => text as Text;

/** Reads a list saved as JSON. Null if it is broken. */
function list<Entry>(text: string): Entry[] | null {
  try {
    const found: unknown = JSON.parse(text);
    return Array.isArray(found) ? found : null;
  } catch {
    return null;
  }
}

/** All keys that the app saves on the device, and how to read their values. */
const keys = {
  userToken: plainText,
  /** Id of the last save of the state. Its pieces are stored separately. */
  'persist:root': plainText,
  /** Timestamp of the last saved launch answer: the next request asks only for later changes. */
  last_update_new2: plainText,
  /** The last build that has requested the full launch data. */
  last_reset_redux_version: plainText,
  /** Lesson ids: hidden from the home screen, opened, seen as video, with a finished quiz. */
  hidedlessons: list<number>,
  seenlessons: list<number>,
  seenvideos: list<number>,
  donequizzes: list<number>,
  '@notification_token': plainText,
  '@state_notification': plainText<'enabled' | 'disabled'>,
  '@os_name': plainText,
  '@device_language': plainText,
  /** "true" once the onboarding has been read. */
  '@firstLaunch': plainText,
  /** How the company signs in; "oauth" is single sign-on. */
  '@loginType': plainText,
  /** "false" once a member of the app's first version has been taken over. */
  '@migration_necessary': plainText,
  '@changeAccount': plainText,
  /** OAuth `state` of the sign-in page that the member was sent to; removed on return. */
  '@authorization_state': plainText,
  '@users': list<unknown>,
  /** The conversation with the assistant, and the id of its member. */
  myDataKeyChatbot: list<unknown>,
  myDataKeyChatbotMember: plainText,
} satisfies Record<string, (text: string) => string | unknown[] | null>;

type Keys = typeof keys;
export type StoredKey = keyof Keys;
export type Stored = { [Key in StoredKey]: NonNullable<ReturnType<Keys[Key]>> };

export interface Storage {
  get<Key extends StoredKey>(key: Key): Promise<Stored[Key] | null>;
  set<Key extends StoredKey>(key: Key, value: Stored[Key]): Promise<void>;
  remove(key: StoredKey): Promise<void>;
  /** The saved state, whose pieces are written together. */
  pieces: Pieces;
}

const read: { [Key in StoredKey]: (text: string) => Stored[Key] | null } = keys;

export const storage: Storage = {
  async get(key) {
    const text = await deviceStore.get(key);
    return text === null ? null : read[key](text);
  },
  set: (key, value) =>
    deviceStore.set(key, typeof value === 'string' ? value : JSON.stringify(value)),
  remove: (key) => deviceStore.remove(key),
  pieces: devicePieces,
};

/** Keys that belong to the member: removed on log-out, or when another account opens. */
export const MEMBER_KEYS = [
  'last_reset_redux_version',
  'last_update_new2',
  'hidedlessons',
  'seenlessons',
  'seenvideos',
  'donequizzes',
] as const satisfies readonly StoredKey[];
