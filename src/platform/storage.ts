import { devicePieces } from './devicePieces';
import { deviceStore } from './deviceStore';
import type { Pieces } from './pieces';

/** Every key that the app keeps on the device, and what stands under it. */
export interface Stored {
  userToken: string;
  /** Names the last write of the saved state, whose pieces stand apart. */
  'persist:root': string;
  /** Time mark of the last launch answer that was kept, for asking only for changes since. */
  last_update_new2: string;
  /** Build whose first launch request asked for everything. */
  last_reset_redux_version: string;
  /** Lesson ids: hidden from the home screen, opened, seen as video, with a finished quiz. */
  hidedlessons: number[];
  seenlessons: number[];
  seenvideos: number[];
  donequizzes: number[];
  '@notification_token': string;
  '@state_notification': 'enabled' | 'disabled';
  '@os_name': string;
  '@device_language': string;
  /** "true" once the onboarding has been read. */
  '@firstLaunch': string;
  /** How the company signs in; "oauth" is single sign-on. */
  '@loginType': string;
  /** "false" once a member of the app's first version has been taken over. */
  '@migration_necessary': string;
  '@changeAccount': string;
  /** Names the sign-in page that a member has been sent to; gone once they are back. */
  '@authorization_state': string;
  '@users': unknown[];
  /** The conversation with the assistant, and the number of the member whose it is. */
  myDataKeyChatbot: unknown[];
  myDataKeyChatbotMember: string;
}

export type StoredKey = keyof Stored;

export interface Storage {
  get<Key extends StoredKey>(key: Key): Promise<Stored[Key] | null>;
  set<Key extends StoredKey>(key: Key, value: Stored[Key]): Promise<void>;
  remove(key: StoredKey): Promise<void>;
  /** The saved state, whose pieces are written together. */
  pieces: Pieces;
}

/** Keys whose value is a list, kept as JSON; all others are kept as the text that they are. */
const LISTS: readonly StoredKey[] = [
  'hidedlessons',
  'seenlessons',
  'seenvideos',
  'donequizzes',
  '@users',
  'myDataKeyChatbot',
];

function parseList(text: string): unknown[] | null {
  try {
    const list: unknown = JSON.parse(text);
    return Array.isArray(list) ? list : null;
  } catch {
    return null;
  }
}

export const storage: Storage = {
  async get(key) {
    const text = await deviceStore.get(key);
    return (text !== null && LISTS.includes(key) ? parseList(text) : text) as never;
  },
  set: (key, value) =>
    deviceStore.set(key, typeof value === 'string' ? value : JSON.stringify(value)),
  remove: (key) => deviceStore.remove(key),
  pieces: devicePieces,
};

/** What belongs to the member: gone when they sign out or another account takes over. */
export const MEMBER_KEYS = [
  'last_reset_redux_version',
  'last_update_new2',
  'hidedlessons',
  'seenlessons',
  'seenvideos',
  'donequizzes',
] as const satisfies readonly StoredKey[];
