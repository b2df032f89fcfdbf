import { UNENCRYPTED_PIECES } from '@/platform/devicePieces';
import { recordedReports } from '@/services/reportRecorder';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { rootReducer } from '@/state/rootReducer';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';
import { twoCompanies } from '@/testing/twoCompanies';
import { ONLY_COPIES, OWNER } from './onlyCopies';
import { piecesOf } from './pieces';

jest.mock('@/database/dbOperation', () => ({
  cleanDatabase: async () => undefined,
  createProduct3: async () => undefined,
}));
jest.mock('@/database/lookups', () => ({ hasProducts: async () => true }));

const lessons = Array.from({ length: 5000 }, (_, id) => ({
  idlesson: id + 1,
  title: `Lesson ${id + 1}, with a name as long as they are`,
  status: 'on',
}));

/** Sends the lessons with the first launch; later ones tell that nothing has changed. */
const server = {
  ...twoCompanies,
  '/Home/launchV2': (body: Body) => {
    const answer = twoCompanies['/Home/launchV2'](body);
    return {
      ...answer,
      response: { ...answer.response, lessons: body.last_update ? [] : lessons },
    };
  },
  '/Member/updateV2': { response: { member: { idmember: 1, authentification_token: 'renewed' } } },
};

type Device = ReturnType<typeof fakeStorage>;

async function start(device: Device) {
  const { http, requests } = fakeHttp(server);
  const { store, save } = await createStore(http, device);
  return { store, save, requests, data: () => store.getState().auth.data };
}

/** Sends the requests of a visit to the profile, and saves. */
async function visitProfile({ store, save }: Awaited<ReturnType<typeof start>>) {
  await store.dispatch(actions.auth.launch());
  await store.dispatch(actions.auth.getProfile({ idmember: 1 }));
  await save().catch(() => undefined);
}

/** A device on which member 1 has used the app. */
async function usedDevice() {
  const device = fakeStorage();
  const app = await start(device);
  await app.store.dispatch(actions.auth.login({ email: '1', password: 'x' }));
  await visitProfile(app);
  return device;
}

const errors = () => recordedReports.filter(({ type }) => type === 'error');
beforeEach(() => recordedReports.splice(0));

it('restores five thousand lessons, and only writes what has changed', async () => {
  const device = await usedDevice();
  const app = await start(device);
  expect(app.data().launch.lessons).toHaveLength(5000);
  const write = jest.spyOn(device.pieces, 'write');
  await visitProfile(app);
  expect(write).not.toHaveBeenCalled();
  app.store.dispatch(actions.auth.changeAccount({ member: { id: 2 } as never }));
  await app.save();
  expect(write.mock.calls).toEqual([[new Map([['auth.accounts', '[{"id":2}]']]), false]]);
});

it.each([
  ['broken', 'lessons', '[{"id":1'],
  ['of another type than today', 'categories', '[{}]'],
] as const)('replaces a piece that is %s with a full launch', async (_, name, text) => {
  const device = await usedDevice();
  device.saved.set(`auth.launch.${name}`, text);
  const app = await start(device);
  expect(errors()).toMatchObject([{ message: expect.stringContaining(name) }]);
  expect(app.data()).toMatchObject({ isAuthenticated: true, profile: { response: {} } });
  await visitProfile(app);
  expect(app.requests[0]?.body.last_update).toBeUndefined();
  expect(app.data().launch.lessons).toHaveLength(5000);
  await start(device);
  expect(errors()).toHaveLength(1);
});

it('adds new fields to a piece of an older release, and deletes pieces that no longer exist', async () => {
  const device = await usedDevice();
  device.saved.set('battle.battles.won', '{"total":3}');
  device.saved.set('form.letters', '[]');
  const { store, save } = await start(device);
  expect(store.getState().battle.data.battles.won).toMatchObject({ battles: [], total: 3 });
  await save();
  expect(device.saved.has('form.letters')).toBe(false);
});

it('saves a change automatically, soon after it was made', async () => {
  const device = await usedDevice();
  const { store } = await start(device);
  await store.dispatch(actions.products.seeVideo({ id: 7 }));
  await new Promise((resolve) => setTimeout(resolve, 1200));
  expect(device.saved.get('products.videos')).toBe('[7]');
});

it('saves a sign-in even if the saved state can never be read', async () => {
  const device = await usedDevice();
  jest.spyOn(device.pieces, 'read').mockRejectedValue(new Error('The database is malformed'));
  const app = await start(device);
  await app.store.dispatch(actions.auth.login({ email: '2', password: 'x' }));
  await app.save();
  expect(device.saved.get(OWNER)).toContain('"idmember":2');
});

it('saves what fits on a full device, reports the rest once, and requests it again', async () => {
  const device = fakeStorage();
  const { write } = device.pieces;
  jest.spyOn(device.pieces, 'write').mockImplementation(async (pieces, isWhole) => {
    if ([...pieces.values()].join('').length > 100_000) throw new Error('The quota is exceeded');
    await write(pieces, isWhole);
  });
  const app = await start(device);
  await app.store.dispatch(actions.auth.login({ email: '1', password: 'x' }));
  await visitProfile(app);
  await visitProfile(app);
  expect(errors()).toMatchObject([{ message: 'The device has no room for auth.launch.lessons' }]);
  const restarted = await start(device);
  expect(restarted.data()).toMatchObject({ profile: { response: {} }, launch: { lessons: null } });
  await visitProfile(restarted);
  expect(restarted.requests[0]?.body.last_update).toBeUndefined();
});

it('never mixes the states of two tabs', async () => {
  const device = await usedDevice();
  const [first, second] = [await start(device), await start(device)];
  await second.store.dispatch(actions.auth.logout());
  await second.save();
  await second.store.dispatch(actions.auth.login({ email: '2', password: 'x' }));
  await second.save();
  first.store.dispatch(actions.auth.changeAccount({ member: { id: 3 } as never }));
  await first.save();
  const restarted = await start(device);
  expect(restarted.data()).toEqual(first.data());
});

it('keeps the quiz that the member has begun in another tab, until they log out', async () => {
  const device = await usedDevice();
  const [first, second] = [await start(device), await start(device)];
  const run = { idquizz: 5, answers: {}, durations: {}, step: 2 };
  const quizzes = async () => (await start(device)).store.getState().products.data.savedQuizz;
  await second.store.dispatch(actions.products.saveQuiz(run));
  await second.save();
  // Another password brings another token: the member stays the same.
  await first.store.dispatch(actions.auth.patchMember({ password: 'secret' }));
  await first.save();
  expect(first.data().currentMember?.authentification_token).toBe('renewed');
  expect(await quizzes()).toMatchObject([{ id: 5, step: 2 }]);
  // The log-out deletes the quiz, although the first tab doesn't know of it.
  await first.store.dispatch(actions.auth.logout());
  await first.save();
  expect(await quizzes()).toEqual([]);
});

const member = { idmember: 1, idstore: 7, idstore_pos: 10, authentification_token: 'token-1' };
/** Ids as strings, as some servers send them. */
const idsInTexts = { ...member, idmember: '1', idstore: '7' };
const former = {
  auth: {
    loading: { launch: true },
    errors: { launch: { code: 'APP' } },
    data: {
      isAuthenticated: true,
      currentMember: idsInTexts,
      connectedUsers: [{ user_id: '2' }],
      accounts: [{ id: 3 }],
      profile: { response: { member: idsInTexts } },
      launch: {
        store: { idstore: '7', store: 'Shop' },
        member: { profile: idsInTexts },
        lessons: [{ id: 1 }],
      },
    },
  },
  products: { data: { savedQuizz: [{ id: 4, step: 2 }] } },
  battle: { data: { battles: null } },
};
const inTexts = Object.entries(former).map(([name, slice]) => [name, JSON.stringify(slice)]);

it.each([
  ['an older release', former],
  ['the first release', { ...Object.fromEntries(inTexts), _persist: '{"version":-1}' }],
])('migrates data that only the device has, saved by %s', async (_, state) => {
  const device = fakeStorage({ 'persist:root': JSON.stringify(state), last_update_new2: '100' });
  const app = await start(device);
  expect(app.store.getState().auth.errors.launch).toBeNull();
  // Needed to open the app if it is offline at the first start after an update.
  expect(app.data()).toMatchObject({
    profile: { response: { member } },
    launch: { store: { idstore: 7 }, member: { profile: member } },
  });
  await visitProfile(app);
  expect(app.requests[0]?.body.last_update).toBeUndefined();
  const restarted = await start(device);
  expect(restarted.store.getState()).toMatchObject({
    auth: {
      data: {
        isAuthenticated: true,
        currentMember: member,
        connectedUsers: [{ user_id: 2 }],
        accounts: [{ id: 3 }],
        launch: { store: { store: 'Shop' } },
      },
    },
    products: { data: { savedQuizz: [{ id: 4, step: 2 }] } },
    battle: { data: { battles: { all: { total: 0 } } } },
  });
});

it.each([
  ['cut off in the middle', '{"auth":{"data":{"isAuth', false],
  [
    'with old fields, and without new ones',
    '{"auth":{"data":{"isAuthenticated":true,"launch":{}},"loading":{"launch":true}}}',
    true,
  ],
  [
    'with a broken slice',
    '{"auth":{"data":{"isAuthenticated":true}},"battle":{"data":{"battles":null}}}',
    true,
  ],
])('starts with the state of an older release %s', async (_, text, isAuthenticated) => {
  const { store } = await start(fakeStorage({ 'persist:root': text }));
  expect(store.getState()).toMatchObject({
    auth: { data: { isAuthenticated, launch: { trophies: null } } },
    battle: { data: { battles: { all: { battles: [] } } } },
  });
});

it('has all pieces that other files refer to by name', () => {
  const names = piecesOf(rootReducer(undefined, { type: 'initial' })).map(([name]) => name);
  expect(names).toEqual(expect.arrayContaining([...UNENCRYPTED_PIECES, ...ONLY_COPIES, OWNER]));
});
