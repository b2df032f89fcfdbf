import kvStore from 'expo-sqlite/kv-store';
import type { Storage } from '@/platform/storage';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp } from '@/testing/fakeServer';
import { twoCompanies } from '@/testing/twoCompanies';

const mockKeychain = new Map<string, string>();
let mockRefusals = 0;
jest.mock('expo-secure-store', () => ({
  async getItemAsync(name: string) {
    if (mockRefusals-- > 0) throw new Error('User interaction is not allowed.');
    return mockKeychain.get(name) ?? null;
  },
  setItemAsync: async (name: string, value: string) => void mockKeychain.set(name, value),
}));
// Node has the browsers' crypto API, so the web version works here.
jest.mock('../../../node_modules/expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('../../../node_modules/expo-crypto/build/aes/ExpoCryptoAES.web'),
);
jest.mock('@/database/dbOperation', () => ({
  cleanDatabase: async () => undefined,
  createProduct3: async () => undefined,
}));

/** Starts the app. The keychain refuses access the first `refusals` times. */
async function start(refusals = 0) {
  let storage = {} as Storage;
  jest.isolateModules(() => {
    jest.doMock('expo-sqlite/kv-store', () => ({ __esModule: true, default: kvStore }));
    storage = require('@/platform/storage').storage;
  });
  mockRefusals = refusals;
  const app = await createStore(fakeHttp(twoCompanies).http, storage);
  mockRefusals = 0;
  return app;
}

type App = Awaited<ReturnType<typeof start>>;

const signIn = ({ store }: App) =>
  store.dispatch(actions.auth.login({ email: '1', password: 'x' }));

const begin = ({ store }: App, idquizz: number) =>
  store.dispatch(actions.products.saveQuiz({ idquizz, answers: {}, durations: {}, step: 2 }));

function heldBy({ store }: App) {
  const { auth, products } = store.getState();
  return [auth.data.isAuthenticated, products.data.savedQuizz.map(({ id }) => id)];
}

beforeEach(async () => {
  await kvStore.clear();
  const app = await start();
  await signIn(app);
  await begin(app, 5);
  await app.save();
});

it('restores the member and the quiz if the keychain answers a retry', async () => {
  expect(heldBy(await start(1))).toEqual([true, [5]]);
});

it('keeps the saved data for the next start if the keychain never answers', async () => {
  const app = await start(100);
  expect(heldBy(app)).toEqual([false, []]);
  await app.store.dispatch(actions.auth.checkAppVersion());
  await app.save();
  expect(heldBy(await start())).toEqual([true, [5]]);
});

it('restores the quiz for a member who signs in again', async () => {
  const app = await start(100);
  await signIn(app);
  await app.save();
  await begin(app, 6);
  await app.save();
  expect(heldBy(await start())).toEqual([true, [5, 6]]);
});
