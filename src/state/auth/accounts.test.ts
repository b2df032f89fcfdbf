import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage } from '@/testing/fakeServer';
import { linkTo, twoCompanies } from '@/testing/twoCompanies';
import { nextAccount } from './links';

/** Member 1 is signed in at the shop, and member 2 at the bakery is linked. */
async function setUp(answers: Record<string, unknown> = {}) {
  const { http } = fakeHttp({ ...twoCompanies, ...answers });
  const storage = fakeStorage();
  const { store } = await createStore(http, storage);
  const login = (idmember: number) =>
    store.dispatch(actions.auth.login({ email: String(idmember), password: 'secret' }));
  await store.dispatch(actions.auth.getStore({ code_store: 'SHOP' }));
  await login(1);
  store.dispatch(actions.auth.addOriginAccount({ addUser: linkTo(1) }));
  return { store, storage, login, data: () => store.getState().auth.data };
}

it('keeps what was asked for one account out of the next one', async () => {
  const late = Promise.withResolvers<unknown>();
  const { store, storage, data } = await setUp({ '/Home/launchV2': () => late.promise });
  const launch = store.dispatch(actions.auth.launch({}));
  await store.dispatch(actions.auth.addOtherAccount({ mainUser: linkTo(2) }));
  late.resolve(twoCompanies['/Home/launchV2']({ authentification_token: 'token-1' }));
  await launch;
  expect(data()).toMatchObject({ mainUser: { user_id: 2 }, launch: { brands: null } });
  expect(storage.held.last_update_new2).toBeUndefined();
});

it('signs in again to that very account only, and then leads over to it', async () => {
  const { store, storage, login, data } = await setUp();
  const flow = { profileLoginUser: linkTo(2), profileLoginMainUser: linkTo(1) };
  await store.dispatch(actions.auth.profileLoginOtherAccount(flow));
  await store.dispatch(actions.auth.getStore({ code_store: 'BAKERY', isFromProfileLogin: true }));
  await expect(login(3)).resolves.toMatchObject({ status: 'refused' });
  expect(storage.held.userToken).toBe('token-1');
  await login(2);
  expect(data()).toMatchObject({
    mainUser: { user_id: 2, code_store: 'BAKERY' },
    switchedFrom: { user_id: 1 },
    profileLoginUser: null,
  });
  expect(store.getState().auth.available.isFromProfileLoginGetStore).toBe(false);
});

it('leads a log-out to the last of the other accounts, and no stranger to any', async () => {
  const { store, login, data } = await setUp();
  expect(nextAccount(data())).toBeUndefined();
  for (const id of [2, 3]) {
    await store.dispatch(actions.auth.addOtherAccount({ mainUser: linkTo(id) }));
  }
  expect(nextAccount(data())?.user_id).toBe(3);
  const leave = { mainUser: linkTo(3), disconnectedUser: linkTo(1) };
  await store.dispatch(actions.auth.addOtherAccount(leave));
  expect(data().connectedUsers[0]).toMatchObject({ user_id: 1, connected: false });
  expect(JSON.stringify(data().connectedUsers)).not.toContain('token-1');

  await store.dispatch(actions.auth.addOtherAccount({}));
  await login(2);
  expect(nextAccount(data())).toBeUndefined();
});
