import { setBadgeCountAsync } from 'expo-notifications';
import { cleanDatabase, createProduct3 } from '@/database/dbOperation';
import { hasProducts } from '@/database/lookups';
import type { Stored } from '@/platform/storage';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage, refusal } from '@/testing/fakeServer';
import { profileSelector } from './selectors';

jest.mock('@/database/dbOperation', () => ({
  cleanDatabase: jest.fn(async () => undefined),
  createProduct3: jest.fn(async () => undefined),
}));
jest.mock('@/database/lookups', () => ({ hasProducts: jest.fn(async () => true) }));

const member = (idmember: number, more = {}) => ({
  idmember,
  idstore: 7,
  idstore_pos: 70,
  email: `member${idmember}@shop.example`,
  authentification_token: `token-${idmember}`,
  create_type: 'manual',
  registration_num: null,
  ...more,
});

const lookup = {
  response: {
    store: { idstore: 7, store: 'Shop', code_store: 'SHOP' },
    code_store: { code_store: 'SHOP', login: 'password' },
    settings: { bt_1: 'AA0000' },
    settings_globals: {},
    cgu: {},
    languages: [],
    language_settings: {},
    jobs: [],
    timestamp: 1,
  },
};

const entry = (id: number, status = 'on') => ({ idbrand: id, brand: `Brand ${id}`, status });

function launch(
  { brands = [entry(1)], timestamp = 100, ...member_key_points } = {} as {
    brands?: unknown[];
    timestamp?: number;
    battles?: number;
    notifications?: number;
    xp?: number;
    is_manager?: 'yes';
  },
) {
  const { response } = lookup;
  return {
    timestamp,
    member_key_points: { battles: 0, notification: [], notifications: 0, ...member_key_points },
    response: {
      timestamp,
      store: response.store,
      member: { profile: member(1), lessons: [{ idlesson: 5, medal: 'GOLD' }], rules: [], cgu: {} },
      brands,
      lessons: [{ idlesson: 5, title: 'Lamps', status: 'on' }],
      promo: [],
      categories: { products: [], brands: [], skills: [], novelty: [] },
      products: [],
      settings: { bt_2: '00BB00' },
    },
  };
}

const loginAs = (raw: ReturnType<typeof member>, first_login = false) => ({
  response: { member: raw, first_login },
});

async function setUp(answers: Record<string, unknown>, held = {}) {
  const storage = fakeStorage({ '@os_name': 'android', ...held });
  const { http, requests } = fakeHttp({
    '/Store/getV2': lookup,
    '/Home/launchV2': launch(),
    '/Member/profile': { response: { member: member(1) } },
    ...answers,
  });
  const { store } = await createStore(http, storage);
  const credentials = { email: 'member1@shop.example', password: 'hunter2', idstore: 7 };
  const login = () => store.dispatch(actions.auth.login(credentials));
  const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
  return { store, storage, requests, login, settle, auth: () => store.getState().auth };
}

it('signs a member in, and saves the token but never the password', async () => {
  const { store, storage, login, auth, settle } = await setUp({
    '/Members/loginV2': loginAs(member(1)),
  });
  await login();
  await settle();
  expect(auth().data).toMatchObject({ isAuthenticated: true, currentMember: { idmember: 1 } });
  expect(storage.held.userToken).toBe('token-1');
  expect(storage.saved.get('auth.currentMember')).toContain('member1@shop.example');
  const everything = [store.getState(), storage.held, ...storage.saved];
  expect(JSON.stringify(everything)).not.toContain('hunter2');
});

it.each([
  // This member must complete the account first.
  ['registered by the company, first time', member(1, { create_type: 'auto' }), true, false, null],
  ['registered by themselves, first time', member(1), true, true, true],
  ['back again', member(1, { create_type: 'auto' }), false, true, false],
])('lets in a member %s', async (_who, raw, firstLogin, isAuthenticated, firstConnect) => {
  const { login, auth } = await setUp({ '/Members/loginV2': loginAs(raw, firstLogin) });
  await login();
  expect(auth().data).toMatchObject({ isAuthenticated, firstConnect });
});

it('signs in the member typed last, even if an earlier log-in is answered first', async () => {
  const answers = [Promise.withResolvers<unknown>(), Promise.withResolvers<unknown>()];
  const left = answers.map(({ promise }) => promise);
  const { store, auth } = await setUp({ '/Members/loginV2': () => left.shift() });
  const endings = [1, 2].map((id) =>
    store.dispatch(actions.auth.login({ email: `member${id}@shop.example`, password: 'hunter2' })),
  );
  for (const [index, { resolve }] of answers.entries()) {
    resolve(loginAs(member(index + 1)));
    await endings[index];
  }
  expect(auth().data.currentMember?.idmember).toBe(2);
});

describe('launch', () => {
  it.each([
    ['more points', 300],
    ['the same points', 100],
  ])('updates the level and the rights in the profile: with %s', async (_what, xp) => {
    const answer = launch({ xp, is_manager: 'yes' });
    answer.response.member.profile = member(1, { xp, idmember_level: 2 });
    const { store } = await setUp(
      {
        '/Home/launchV2': answer,
        '/Member/profile': {
          response: { member: member(1, { xp: 100, idmember_level: 1 }) },
          member_key_points: { xp: 100, like_manager: 'like_1' },
        },
      },
      { userToken: 'token-1' },
    );
    await store.dispatch(actions.auth.getProfile({ idmember: 1 }));
    await store.dispatch(actions.auth.launch());
    expect(profileSelector(store.getState())).toMatchObject({
      xp,
      level: { id: 2 },
      key_points: { xp, is_manager: true, like_manager: 'like_1' },
    });
  });

  it('requests everything first and after a change of language, else only changes', async () => {
    const french = launch({ timestamp: 300 });
    french.response.member.profile = member(1, { language: 'fr' });
    const answers = [
      launch({ brands: [entry(1), entry(2), entry(4)], battles: 3 }),
      launch({
        brands: [entry(1, 'off'), entry(3), { ...entry(4), visible: 'off' }],
        timestamp: 200,
      }),
    ];
    const { store, storage, requests, settle, auth } = await setUp(
      { '/Home/launchV2': () => answers.shift() ?? french },
      { userToken: 'token-1' },
    );
    const send = async () => {
      await store.dispatch(actions.auth.launch());
      await settle();
    };
    await send();
    expect(auth().data.launch).toMatchObject({
      waitingBattlesCount: 3,
      member: { lessons: [{ idlesson: 5 }] },
    });
    expect(storage.held).toMatchObject({ last_update_new2: '100' });
    // Another tab has saved a later launch.
    storage.held.last_update_new2 = '150';
    await send();
    expect(requests.map(({ body }) => body.last_update)).toEqual([undefined, 100]);
    expect(auth().data.launch.brands?.map(({ idbrand }) => idbrand)).toEqual([2, 3]);
    expect(auth().data.launch.waitingBattlesCount).toBeNull();
    // The language has changed on another device.
    await send();
    await send();
    expect(requests.slice(2).map(({ route, body }) => [route, body.last_update])).toEqual([
      ['/Home/launchV2', 200],
      ['/Home/launchV2', undefined],
      ['/Categories/categories', undefined],
      ['/Home/launchV2', 300],
    ]);
  });

  it.each<[string, object, happen: (held: Partial<Stored>) => void]>([
    ['the company resets all devices', { clean_cache: 2 }, () => {}],
    [
      'the device has lost its products',
      {},
      () => jest.mocked(hasProducts).mockResolvedValueOnce(false),
    ],
    [
      'the app is a newer build',
      {},
      (held) => {
        held.last_reset_redux_version = '0';
      },
    ],
  ])('requests everything again when %s', async (_why, version, happen) => {
    const { store, storage, requests, settle } = await setUp(
      { '/Home/launchV2': launch(), AppsVersions: { response: version } },
      { userToken: 'token-1' },
    );
    await store.dispatch(actions.auth.launch());
    await store.dispatch(actions.auth.checkAppVersion());
    await settle();
    happen(storage.held);
    await store.dispatch(actions.auth.launch());
    const launches = requests.filter(({ route }) => route === '/Home/launchV2');
    expect(launches.map(({ body }) => body.last_update)).toEqual([undefined, undefined]);
  });

  it('changes nothing if it can’t be used, and sets an error for the loader', async () => {
    const { member_key_points: _missing, ...broken } = launch();
    const { store, storage, settle, auth } = await setUp(
      { '/Home/launchV2': broken },
      { userToken: 'token-1' },
    );
    await store.dispatch(actions.auth.launch({}));
    await settle();
    expect(auth().errors.launch?.code).toBe('APP');
    expect(auth().data.launch.brands).toBeNull();
    expect(storage.held.last_update_new2).toBeUndefined();
  });

  it('waits until the previous one is saved, to request only changes', async () => {
    const written = Promise.withResolvers<void>();
    jest.mocked(createProduct3).mockReturnValueOnce(written.promise);
    const { store, requests } = await setUp(
      { '/Home/launchV2': launch() },
      { userToken: 'token-1' },
    );
    await store.dispatch(actions.auth.launch());
    const second = store.dispatch(actions.auth.launch());
    written.resolve();
    await second;
    expect(requests.map(({ body }) => body.last_update)).toEqual([undefined, 100]);
  });

  it('isn’t sent for the next member if it has waited too long', async () => {
    const written = Promise.withResolvers<void>();
    jest.mocked(createProduct3).mockReturnValueOnce(written.promise);
    const { store, requests, login } = await setUp(
      { '/Home/launchV2': launch(), '/Members/loginV2': loginAs(member(2)) },
      { userToken: 'token-1' },
    );
    await store.dispatch(actions.auth.launch());
    const second = store.dispatch(actions.auth.launch());
    await login();
    written.resolve();
    await expect(second).resolves.toEqual({ status: 'ignored' });
    expect(requests.map(({ route }) => route)).toEqual(['/Home/launchV2', '/Members/loginV2']);
  });

  it('requests everything again if a full device couldn’t save the previous one', async () => {
    const { store, storage, requests } = await setUp(
      { '/Home/launchV2': launch() },
      { userToken: 'token-1' },
    );
    jest.spyOn(storage, 'set').mockImplementation(async (key, value) => {
      if (key === 'persist:root') throw new Error('Quota exceeded');
      storage.held[key] = value as never;
    });
    await store.dispatch(actions.auth.launch());
    await store.dispatch(actions.auth.launch());
    expect(requests.map(({ body }) => body.last_update)).toEqual([undefined, undefined]);
  });
});

it.each([
  ['launch', '/Home/launchV2', actions.auth.launch()],
  ['getProfile', '/Member/profile', actions.auth.getProfile({ idmember: 1 })],
] as const)(
  'reports that %s is refused, unless the token was replaced meanwhile',
  async (name, route, request) => {
    const valid = ['newer'];
    const { store, storage, auth } = await setUp(
      {
        [route]: ({ authentification_token }: Body) => {
          storage.held.userToken = 'newer';
          const isValid = valid.includes(String(authentification_token));
          return isValid ? launch() : refusal('KO-AUTH', 'KO-AUTH')();
        },
      },
      { userToken: 'old' },
    );
    await store.dispatch(request);
    expect(auth().errors[name]).toBeNull();
    valid.pop();
    await store.dispatch(request);
    expect(auth().errors[name]?.code).toBe('KO-AUTH');
  },
);

it.each([actions.auth.cancelLogin(), actions.auth.endAccountChange(), actions.auth.endSignIn()])(
  'cancels a log-in, but no request of the account that is open: %j',
  async (cancel) => {
    const [logIn, change] = [Promise.withResolvers<unknown>(), Promise.withResolvers<unknown>()];
    const logIns = [loginAs(member(1)), logIn.promise];
    const { store, login, auth } = await setUp({
      '/Members/loginV2': () => logIns.shift(),
      '/Member/updateV2': change.promise,
    });
    await login();
    const changing = store.dispatch(actions.auth.patchMember({ password: 'hunter3' }));
    const adding = login();
    store.dispatch(cancel);
    logIn.resolve(loginAs(member(2)));
    change.resolve({ response: { member: member(1, { authentification_token: 'newer' }) } });
    expect([await adding, await changing]).toMatchObject([
      { status: 'ignored' },
      { status: 'answered' },
    ]);
    expect(auth().data.currentMember).toMatchObject({ authentification_token: 'newer' });
  },
);

it('completes no account by a change that was sent for another one', async () => {
  const change = Promise.withResolvers<unknown>();
  const logIns = [loginAs(member(1)), loginAs(member(2, { create_type: 'auto' }), true)];
  const { store, login, auth } = await setUp({
    '/Members/loginV2': () => logIns.shift(),
    '/Member/updateV2': change.promise,
  });
  await login();
  const changing = store.dispatch(actions.auth.patchMember({ password: 'hunter3' }));
  await login();
  change.resolve({ response: { member: member(1, { authentification_token: 'newer' }) } });
  await changing;
  expect(auth().data).toMatchObject({
    currentMember: { idmember: 1, authentification_token: 'newer' },
    newcomer: { idmember: 2, authentification_token: 'token-2' },
  });
});

it('retries a refused request while a password change is pending', async () => {
  const updating = Promise.withResolvers<unknown>();
  let valid = 'token-1';
  const { store, login, settle, auth } = await setUp({
    '/Members/loginV2': loginAs(member(1)),
    '/Member/updateV2'() {
      valid = 'newer';
      return updating.promise;
    },
    '/Home/launchV2': ({ authentification_token }: Body) =>
      authentification_token === valid ? launch() : refusal('KO-AUTH', 'KO-AUTH')(),
  });
  await login();
  const update = store.dispatch(actions.auth.patchMember({ password: 'hunter3' }));
  await settle();
  const refused = store.dispatch(actions.auth.launch());
  await new Promise((resolve) => setTimeout(resolve, 20));
  updating.resolve({ response: { member: member(1, { authentification_token: 'newer' }) } });
  expect(await update).toMatchObject({ status: 'answered' });
  expect(await refused).toMatchObject({ status: 'answered' });
  expect(auth().errors.launch).toBeNull();
});

it('still sends a change if the member logs out at once', async () => {
  const profile = Promise.withResolvers<unknown>();
  const { store, login, settle, requests } = await setUp({
    '/Members/loginV2': loginAs(member(1)),
    '/Member/profile': profile.promise,
    '/Member/updateV2': { response: { member: {} } },
  });
  await login();
  const change = store.dispatch(actions.auth.patchMember({ firstname: 'Ada' }));
  await settle();
  await store.dispatch(actions.auth.logout());
  profile.resolve({ response: { member: member(1) } });
  await change;
  expect(requests.at(-1)).toMatchObject({
    route: '/Member/updateV2',
    body: { authentification_token: 'token-1', firstname: 'Ada', email: 'member1@shop.example' },
  });
});

it('sends a change at once after a log-out, even if an earlier one is pending', async () => {
  const answers = [new Promise(() => {}), { response: { member: member(1) } }];
  const { store, login, settle } = await setUp({
    '/Members/loginV2': loginAs(member(1)),
    '/Member/updateV2': () => answers.shift(),
  });
  await login();
  void store.dispatch(actions.auth.patchMember({ firstname: 'Ada' }));
  await settle();
  store.dispatch(actions.auth.logout());
  await login();
  const change = store.dispatch(actions.auth.patchMember({ firstname: 'Bea' }));
  expect(await change).toMatchObject({ status: 'answered' });
});

it('takes over a member signed in by the first version of the app', async () => {
  const { store, storage, requests, auth, settle } = await setUp(
    {
      '/Home/launchV2'({ authentification_token }: Body) {
        // Another tab has changed the password.
        storage.held.userToken = 'token-1';
        return authentification_token === 'token-1' ? launch() : refusal('KO-AUTH', 'KO-AUTH')();
      },
    },
    { userToken: 'token-0' },
  );
  await store.dispatch(actions.auth.migrateFromV1());
  await settle();
  expect(requests.map(({ body }) => body.authentification_token)).toEqual(['token-0', 'token-1']);
  expect(auth().data).toMatchObject({
    isAuthenticated: true,
    currentMember: { idmember: 1 },
    launch: { store: { store: 'Shop' } },
  });
  expect(storage.held).toMatchObject({ userToken: 'token-1', '@migration_necessary': 'false' });
});

it('keeps the company for the next member, but only the name of the previous one', async () => {
  const members = [member(1), member(2)];
  const launched = launch({ battles: 2 });
  Object.assign(launched.response, { language_settings: { home_welcome: 'Hello' } });
  const { store, storage, login, auth, settle } = await setUp({
    '/Members/loginV2': () => loginAs(members.shift() ?? member(3)),
    '/Home/launchV2': launched,
    AppsVersions: { response: { update_required: true } },
  });
  await store.dispatch(actions.auth.checkAppVersion());
  await store.dispatch(actions.auth.getStore({ code_store: 'SHOP' }));
  await login();
  await store.dispatch(actions.auth.launch({}));
  const former = { id: 1, fullname: 'Member 1' } as Parameters<
    typeof actions.auth.changeAccount
  >[0]['member'];
  for (const known of [former, { ...former, id: 2 }]) {
    await store.dispatch(actions.auth.changeAccount({ member: known }));
  }
  const addUser = { user_id: 1, autologin_hash: 'token-1', connected: true };
  await store.dispatch(actions.auth.addOriginAccount({ addUser }));
  storage.held.seenlessons = [5];
  const back = { after: 'refusal', login: 'member1@shop.example' } as const;
  store.dispatch(actions.auth.disableChangeAccount(back));
  expect(auth().data).toMatchObject({ isAuthenticated: false, launch: { waitingBattlesCount: 2 } });

  await login();
  await settle();
  const dropped = { brands: null, waitingBattlesCount: null, language_settings: null };
  expect(auth().data.launch).toMatchObject(dropped);
  expect(auth().data.launch.store?.store).toBe('Shop');
  expect(storage.held.seenlessons).toBeUndefined();
  expect(auth().data).toMatchObject({ accounts: [former], isUpdateRequired: true });
  expect(JSON.stringify(store.getState())).not.toContain('token-1');
});

it('keeps the texts of a member who signs in again by the company code', async () => {
  const words = (home_welcome: string) => ({ language_settings: { home_welcome } });
  const launched = launch();
  Object.assign(launched.response, words('Salut'));
  const { store, login, auth } = await setUp({
    '/Store/getV2': ({ code_store }: Body) => ({
      response: { ...lookup.response, store: { code_store }, ...words('Hello') },
    }),
    '/Members/loginV2': loginAs(member(1)),
    '/Home/launchV2': launched,
  });
  const enter = async (code_store: string) => {
    await store.dispatch(actions.auth.getStore({ code_store }));
    await login();
  };
  await enter('SHOP');
  await store.dispatch(actions.auth.launch());
  store.dispatch(actions.auth.disableChangeAccount({ after: 'refusal', login: '' }));
  await enter('SHOP');
  expect(auth().data.launch).toMatchObject(words('Salut'));
  // The company has become part of another one.
  await enter('BAKERY');
  expect(auth().data.launch).toMatchObject(words('Hello'));
});

it('leaves nothing of the member on the device after a log-out', async () => {
  const { store, storage, login, settle } = await setUp(
    { '/Members/loginV2': loginAs(member(1)), '/Home/launchV2': launch({ notifications: 3 }) },
    { '@firstLaunch': 'true', donequizzes: [5] },
  );
  await login();
  await store.dispatch(actions.auth.launch({}));
  await settle();
  expect(setBadgeCountAsync).toHaveBeenLastCalledWith(3);
  jest.mocked(cleanDatabase).mockClear();
  await store.dispatch(actions.auth.logout());
  await settle();
  expect(setBadgeCountAsync).toHaveBeenLastCalledWith(0);
  expect(cleanDatabase).toHaveBeenCalled();
  const { 'persist:root': _mark, ...rest } = storage.held;
  expect(rest).toEqual({ '@os_name': 'android', '@firstLaunch': 'true' });
  expect(storage.saved).toEqual(new Map());
});
