import AsyncStorage from '@react-native-async-storage/async-storage';
import kvStore from 'expo-sqlite/kv-store';

const mockKeychain = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (name: string) => mockKeychain.get(name) ?? null,
  setItemAsync: async (name: string, value: string) => void mockKeychain.set(name, value),
}));
// Expo's web version works in Node, which has the same crypto API as browsers.
jest.mock('../../node_modules/expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('../../node_modules/expo-crypto/build/aes/ExpoCryptoAES.web'),
);

type Modules = typeof import('./deviceStore') &
  typeof import('./devicePieces') &
  typeof import('./encryption');

/** Loads the modules again, as a restart of the app does. Saved data stay. */
function start(): Modules {
  const modules = {} as Modules;
  jest.isolateModules(() => {
    jest.doMock('expo-sqlite/kv-store', () => ({ __esModule: true, default: kvStore }));
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    Object.assign(
      modules,
      require('./deviceStore'),
      require('./devicePieces'),
      require('./encryption'),
    );
  });
  return modules;
}

beforeEach(async () => {
  await kvStore.clear();
  await AsyncStorage.clear();
});

const STATE = '{"auth":"{}"}';

it.each([
  ['a former release, which encrypted them', true],
  ['the first release, which did not', false],
])('migrates the token and the state of %s', async (_, isSealed) => {
  const { encrypt } = start();
  const given = async (text: string) => (isSealed ? encrypt(text) : text);
  await AsyncStorage.multiSet([
    ['userToken', await given('token-1')],
    ['persist:root', await given(STATE)],
    ['@firstLaunch', 'true'],
  ]);
  const { deviceStore } = start();
  expect(await deviceStore.get('userToken')).toBe('token-1');
  expect(await deviceStore.get('persist:root')).toBe(STATE);
  expect(await deviceStore.get('@firstLaunch')).toBe('true');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(await kvStore.getItem('userToken')).not.toContain('token-1');
});

it('migrates neither entries that Android can’t read nor those that exist already', async () => {
  await AsyncStorage.multiSet([
    ['persist:root', 'x'],
    ['seenlessons', '[1]'],
    ['@os_name', 'old'],
  ]);
  await kvStore.setItem('@os_name', 'new');
  const getItem = jest.mocked(AsyncStorage.getItem).getMockImplementation();
  jest.mocked(AsyncStorage.getItem).mockImplementation(async (key) => {
    if (key === 'persist:root') throw new Error('Row too big to fit into CursorWindow');
    return getItem?.(key) ?? null;
  });
  const { deviceStore } = start();
  const held = await Promise.all(['persist:root', 'seenlessons', '@os_name'].map(deviceStore.get));
  expect(held).toEqual([null, '[1]', 'new']);
});

it('signs nobody in from the backup of another phone', async () => {
  await start().deviceStore.set('userToken', 'token-1');
  mockKeychain.clear();
  expect(await start().deviceStore.get('userToken')).toBeNull();
});

it('encrypts all pieces that may contain a name, and can read them again', async () => {
  const lessons = 'Lamps '.repeat(500_000);
  const { devicePieces } = start();
  await devicePieces.write(
    new Map([
      ['auth.currentMember', 'Camille'],
      ['auth.accounts', 'Camille'],
      ['auth.launch.lessons', lessons],
    ]),
    true,
  );
  await devicePieces.write(new Map([['auth.accounts', '']]), false);
  const stored = await kvStore.multiGet(await kvStore.getAllKeys());
  expect(stored.filter(([, text]) => text?.includes('Camille'))).toEqual([]);
  const held = await start().devicePieces.read();
  expect([...held.keys()]).toEqual(['auth.currentMember', 'auth.launch.lessons']);
  expect(held.get('auth.currentMember')).toBe('Camille');
  expect(held.get('auth.launch.lessons') === lessons).toBe(true);
  await devicePieces.write(new Map([['battle.notifications', '[]']]), true);
  expect(await start().devicePieces.read()).toEqual(new Map([['battle.notifications', '[]']]));
});
