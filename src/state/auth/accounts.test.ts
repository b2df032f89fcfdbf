import { spokenLanguage } from '@/localization/LocalizationProvider';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage, refusal } from '@/testing/fakeServer';
import { linkTo, twoCompanies } from '@/testing/twoCompanies';
import { nextAccount } from './accounts';
import { storeSelector } from './selectors';
import type { RegisterArgs } from './signIn';
import { stageSelector } from './stage';

/** Member 1 is signed in at the shop, and member 2 at the bakery is linked. */
async function setUp(answers: Record<string, unknown> = {}) {
  const { http, requests } = fakeHttp({ ...twoCompanies, ...answers });
  const storage = fakeStorage();
  const { store } = await createStore(http, storage);
  const login = (idmember: number) =>
    store.dispatch(actions.auth.login({ email: String(idmember), password: 'secret' }));
  await store.dispatch(actions.auth.getStore({ code_store: 'SHOP' }));
  await login(1);
  await store.dispatch(actions.auth.launch());
  await store.dispatch(actions.auth.addOriginAccount({ addUser: linkTo(1) }));
  async function open(idmember: number) {
    const change = { account: linkTo(idmember), from: linkTo(1) };
    await store.dispatch(actions.auth.loginOtherAccount(change));
    await store.dispatch(actions.auth.openAccount({ kind: 'switching', ...change }));
  }
  const data = () => store.getState().auth.data;
  return {
    store,
    storage,
    requests,
    login,
    open,
    data,
    stage: () => stageSelector(store.getState()),
  };
}

it('ignores late answers for the previous account', async () => {
  const late = Promise.withResolvers<void>();
  const { store, open, data } = await setUp({
    async '/Member/profile'(body: Body) {
      if (body.idmember === 1) await late.promise;
      return twoCompanies['/Member/profile'](body);
    },
    async '/Feeds/getListV3'(body: Body) {
      if (body.authentification_token === 'token-1') await late.promise;
      return { response: [body.authentification_token] };
    },
  });
  const former = [
    store.dispatch(actions.auth.getProfile({ idmember: 1 })),
    store.dispatch(actions.feeds.getFeeds()),
  ];
  await open(2);
  // The same request, but the pending one is the previous account's.
  await store.dispatch(actions.feeds.getFeeds());
  late.resolve();
  await Promise.all(former);
  expect(store.getState().feeds.data).toMatchObject({ feeds: ['token-2'] });
  expect(data()).toMatchObject({
    currentMember: { idmember: 2 },
    profile: { response: { member: { idmember: 2 } } },
    launch: { store: { code_store: 'BAKERY' }, brands: [{ idbrand: 2 }] },
  });
});

it('stores the products of the opened account, then only requests changes', async () => {
  const { store, requests, open } = await setUp({
    '/Home/launchV2'(body: Body) {
      const answer = twoCompanies['/Home/launchV2'](body);
      const products = [{ idproduct: 3, status: 'on' }];
      return { ...answer, response: { ...answer.response, products } };
    },
  });
  // The first screen requests a launch as soon as the account opens.
  const asked = new Promise((resolve) => {
    const stop = store.subscribe(() => {
      if (store.getState().auth.data.currentMember?.idmember !== 2) return;
      stop();
      resolve(store.dispatch(actions.auth.launch()));
    });
  });
  await open(2);
  await asked;
  const launches = requests.filter(({ route }) => route === '/Home/launchV2');
  expect(launches.map(({ body }) => body.last_update)).toEqual([undefined, undefined, 1]);
});

it.each([
  ['opens even if the server refuses to link it', refusal('KO'), 2],
  ['doesn’t open without a connection', () => Promise.reject(new Error('Offline')), 1],
])('an added account %s', async (_what, answer, idmember) => {
  const { store, data } = await setUp({ '/Member/addMemberGateway': answer });
  const change = { account: linkTo(2), from: linkTo(1) };
  await store.dispatch(actions.auth.loginOtherAccount(change));
  const opening = { kind: 'switching', isNew: true, ...change } as const;
  await store.dispatch(actions.auth.openAccount(opening));
  expect(data().currentMember).toMatchObject({ idmember });
});

it.each([
  ['adding an account', actions.auth.profileAddOtherAccount({ from: linkTo(1) })],
  ['renewing one', actions.auth.profileLoginOtherAccount({ account: linkTo(2), from: linkTo(1) })],
])(
  'returns from %s to the open account, unchanged and without any request',
  async (...[, start]) => {
    const { store, requests, data, stage } = await setUp();
    const before = data();
    await store.dispatch(start);
    await store.dispatch(actions.auth.getStore({ code_store: 'BAKERY' }));
    expect(stage()).toBe('signIn');
    requests.length = 0;
    await store.dispatch(actions.auth.endAccountChange());
    expect(stage()).toBe('app');
    expect(requests).toEqual([]);
    expect(data()).toEqual(before);
  },
);

it('renews a linked account only with its own log-in, then switches to it', async () => {
  const { store, storage, login, data, stage } = await setUp();
  const change = { account: linkTo(2), from: linkTo(1) };
  await store.dispatch(actions.auth.profileLoginOtherAccount(change));
  expect(stage()).toBe('renewing');
  await store.dispatch(actions.auth.getStore({ code_store: 'BAKERY' }));
  expect(stage()).toBe('signIn');
  // The sign-in steps and the loading screen show the linked account's company.
  const company = () => storeSelector(store.getState())?.code;
  expect(company()).toBe('BAKERY');
  await expect(login(3)).resolves.toMatchObject({ status: 'refused' });
  await login(2);
  expect(stage()).toBe('switching');
  expect(company()).toBe('BAKERY');
  expect(data()).toMatchObject({
    accountChange: { account: { user_id: 2, code_store: 'BAKERY' }, from: { user_id: 1 } },
    // The open account stays until the other one is loaded.
    currentMember: { idmember: 1 },
  });
  expect(storage.held.userToken).toBe('token-1');
});

it.each([
  ['logs in at once', null, ['/Members/registerV2', '/Members/loginV2']],
  ['sends no log-in if it is added to another one', { from: linkTo(1) }, ['/Members/registerV2']],
])('a registered account %s', async (_what, adding, routes) => {
  const { store, requests } = await setUp({
    '/Members/registerV2': () => twoCompanies['/Members/loginV2']({ email: 2 }),
  });
  if (adding) await store.dispatch(actions.auth.profileAddOtherAccount(adding));
  else await store.dispatch(actions.auth.logout());
  requests.length = 0;
  const account = { email: '2', password: 'secret', username: 'two' };
  await store.dispatch(actions.auth.register(account as RegisterArgs));
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(requests.map(({ route }) => route)).toEqual(routes);
});

it('a late log-in after a registration only updates the token', async () => {
  const late = Promise.withResolvers<void>();
  const { store, data } = await setUp({
    '/Members/registerV2': () => twoCompanies['/Members/loginV2']({ email: 2 }),
    async '/Members/loginV2'(body: Body) {
      if (body.email === '2') await late.promise;
      const { member } = twoCompanies['/Members/loginV2'](body).response;
      return { response: { member: { ...member, authentification_token: `late-${body.email}` } } };
    },
  });
  await store.dispatch(actions.auth.logout());
  const account = { email: '2', password: 'secret', username: 'two' };
  await store.dispatch(actions.auth.register(account as RegisterArgs));
  expect(data().firstConnect).toBe(true);
  await store.dispatch(actions.auth.confirmOnboarding());
  await store.dispatch(actions.auth.profileAddOtherAccount({ from: linkTo(2) }));
  const { currentMember, ...before } = data();
  late.resolve();
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(data()).toEqual({
    ...before,
    currentMember: { ...currentMember, authentification_token: 'late-2' },
  });
});

it('a chat saved by an older release stays with its member', async () => {
  const { storage, open } = await setUp();
  storage.held.myDataKeyChatbot = [{ from: 'me', response: 'Hello' }];
  await open(2);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(storage.held.myDataKeyChatbotMember).toBe('1');
});

it('keeps the language picked for an account after a visit to another one', async () => {
  const { store, open } = await setUp({
    '/Home/launchV2'(body: Body) {
      const answer = twoCompanies['/Home/launchV2'](body);
      Object.assign(answer.response.member.profile, { language: 'fr' });
      return answer;
    },
    '/Member/updateV2': { response: { member: { idmember: 1 } } },
  });
  await store.dispatch(actions.auth.patchMember({ language: 'fr' }));
  const spoken: string[] = [];
  for (const id of [2, 1]) {
    await open(id);
    spoken.push(spokenLanguage(store.getState()));
  }
  expect(spoken).toEqual(['en', 'fr']);
});

it('lists each account once, and removes an unlinked one from all lists', async () => {
  const gateways = [{ idmember: 2 }, { idmember: 3 }];
  const { store, data, open } = await setUp({
    '/Member/profile'(body: Body) {
      const { response } = twoCompanies['/Member/profile'](body);
      return { response: { member: { ...response.member, gateways } } };
    },
  });
  const known = { id: 2 } as Parameters<typeof actions.auth.changeAccount>[0]['member'];
  for (let time = 0; time < 2; time++) {
    await store.dispatch(actions.auth.changeAccount({ member: known }));
    for (const id of [2, 1]) await open(id);
  }
  expect(data().accounts).toHaveLength(1);
  expect(data().connectedUsers.map(({ user_id }) => user_id)).toEqual([2, 1]);
  await store.dispatch(actions.auth.deleteOtherAccount({ idmember: 2 }));
  expect(data().connectedUsers.map(({ user_id }) => user_id)).toEqual([1]);
  expect(data().gateways).toEqual([{ idmember: 3 }]);
});

it('a log-out opens the account used last, unless all have been logged out', async () => {
  const { store, login, open, data } = await setUp();
  expect(nextAccount(data())).toBeUndefined();
  for (const id of [3, 2, 1]) await open(id);
  const quiz = { idquizz: 4, answers: {}, durations: {}, step: 2 };
  await store.dispatch(actions.products.saveQuiz(quiz));
  await store.dispatch(actions.battle.keepAnswers({ idbattle: 6, answers: {} }));
  const draft = { contact: { subject: 'The till', message: '' } };
  await store.dispatch(actions.form.keepDraft({ idmember: 1, draft }));
  const unfinished = () => {
    const { products, battle, form } = store.getState();
    const drafts = Object.keys(form.data.drafts);
    return [...products.data.savedQuizz, ...battle.data.unsent, ...drafts];
  };
  expect(nextAccount(data())?.user_id).toBe(2);
  await store.dispatch(actions.auth.logout({ next: linkTo(2), left: linkTo(1) }));
  expect(data()).toMatchObject({ currentMember: null, launch: { brands: null } });
  expect(data().connectedUsers).toContainEqual(
    expect.objectContaining({ user_id: 1, connected: false }),
  );
  expect(JSON.stringify(store.getState())).not.toContain('token-1');
  expect(unfinished()).toHaveLength(3);
  // Not the account just left, which would have to sign in again.
  expect(nextAccount(data())?.user_id).toBe(2);

  await store.dispatch(actions.auth.logout());
  expect(unfinished()).toHaveLength(0);
  await login(2);
  expect(nextAccount(data())).toBeUndefined();
});

it('a new member can complete their account while another one is still signed in', async () => {
  const { store, requests, login, data } = await setUp({
    '/Members/loginV2'(body: Body) {
      const { member } = twoCompanies['/Members/loginV2'](body).response;
      return {
        response: { member: { ...member, create_type: 'auto' }, first_login: body.email === '3' },
      };
    },
    '/Member/updateV2': { response: { member: { idmember: 3 } } },
  });
  const complete = () =>
    store.dispatch(actions.auth.patchMember({ username: 'three', completes: true }));
  await store.dispatch(actions.auth.disableChangeAccount({ after: 'choice', login: '' }));
  expect(await complete()).toMatchObject({ status: 'refused' });
  await login(3);
  await complete();
  expect(data()).toMatchObject({ isAuthenticated: true, currentMember: { idmember: 3 } });
  const updates = requests.filter(({ route }) => route === '/Member/updateV2');
  expect(updates.map(({ body }) => body.authentification_token)).toEqual(['token-3']);
});
