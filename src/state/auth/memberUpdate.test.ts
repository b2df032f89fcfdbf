import { spokenLanguage } from '@/localization/LocalizationProvider';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { createStore } from '@/state/store';
import { fakeHttp, fakeStorage, refusal } from '@/testing/fakeServer';
import { linkTo, twoCompanies } from '@/testing/twoCompanies';
import type { MemberUpdate } from './memberUpdate';

/** Member 1 signs in. `first_login`: for the first time, to an account made by the company. */
async function setUp(answer: unknown, first_login = false, details: object = {}) {
  const login = twoCompanies['/Members/loginV2']({ email: 1 });
  const member = { ...login.response.member, create_type: 'auto' };
  const { http, requests } = fakeHttp({
    ...twoCompanies,
    '/Members/loginV2': { response: { member, first_login } },
    '/Member/updateV2': answer,
    '/Member/profile': () => ({ response: { member: { ...member, ...details } } }),
    '/Home/launchV2': () => {
      const launch = twoCompanies['/Home/launchV2']({ authentification_token: 'token-1' });
      Object.assign(launch.response.member.profile, details);
      return launch;
    },
  });
  const storage = fakeStorage();
  const { store } = await createStore(http, storage);
  await store.dispatch(actions.auth.getStore({ code_store: 'SHOP' }));
  await store.dispatch(actions.auth.login({ email: '1', password: 'secret' }));
  await store.dispatch(actions.auth.addOriginAccount({ addUser: linkTo(1) }));
  const update = (given: MemberUpdate) => store.dispatch(actions.auth.patchMember(given));
  const body = () => requests.at(-1)?.body as Body;
  async function load() {
    await store.dispatch(actions.auth.getProfile({ idmember: 1 }));
    await store.dispatch(actions.auth.launch());
  }
  return {
    storage,
    update,
    body,
    load,
    auth: () => store.getState().auth,
    spoken: () => spokenLanguage(store.getState()),
  };
}

const updated = { response: { member: { idmember: 1, authentification_token: 'token-new' } } };

it('replaces the old token everywhere after a password change', async () => {
  const { storage, update, auth } = await setUp(updated);
  await update({ password: 'longer' });
  expect(storage.held.userToken).toBe('token-new');
  const { currentMember, connectedUsers } = auth().data;
  expect(currentMember).toMatchObject({
    firstname: 'Member 1',
    authentification_token: 'token-new',
  });
  expect(connectedUsers).toMatchObject([{ user_id: 1, autologin_hash: 'token-new' }]);
});

it.each<[given: MemberUpdate, sent: Body]>([
  [{ password: 'short' }, { password: undefined }],
  [{ newsletters: 'waiting' }, { newsletters: undefined }],
  [{ newsletters: 'off' }, { newsletters: 'off' }],
  [{ others_store_pos: [] }, { others_store_pos: '' }],
  [{ picture: 'abc' }, { picture: 'data:image/jpeg;base64,abc' }],
  [{}, { picture: null, phone: '', sponsor_code: undefined, lc2: 'fr' }],
])('converts %j to what the server accepts', async (given, sent) => {
  const { update, body } = await setUp(updated);
  await update(given);
  expect(body()).toMatchObject(sent);
});

it('keeps the phone number and the shops when something else changes', async () => {
  const phone = '+33612345678';
  const others_store_pos = [{ idstore_pos: 4, pos: 'Corner' }];
  const { update, body, load } = await setUp(updated, false, { phone, others_store_pos });
  await load();
  await update({ notif_battle: 'off' });
  expect(body()).toMatchObject({ notif_battle: 'off', phone, others_store_pos: [4] });
  await update({ phone: '', others_store_pos: [] });
  expect(body()).toMatchObject({ phone: '', others_store_pos: '' });
});

it('doesn’t undo an earlier change before a new launch has arrived', async () => {
  const details = {
    phone: '+33612345678',
    others_store_pos: [{ idstore_pos: 4, pos: 'Corner' }],
    newsletters: 'off',
  };
  const others_store_pos = [{ idstore_pos: 5, pos: 'Market' }];
  // Some servers write the newsletter's value differently from the profile.
  const member = { ...updated.response.member, others_store_pos, newsletters: 'no' };
  const answer = ({ phone }: Body) => {
    Object.assign(details, { phone, others_store_pos });
    return { response: { member } };
  };
  const { update, body, load, auth } = await setUp(answer, false, details);
  await load();
  const earlier: MemberUpdate = {
    firstname: 'Anna',
    phone: '+33687654321',
    others_store_pos: [5],
    notif_live: 'off',
  };
  await Promise.all([update(earlier), update({ notif_battle: 'off' })]);
  expect(body()).toMatchObject({ phone: '+33687654321', others_store_pos: [5] });
  expect(auth().data.launch.member?.notifications).toEqual({
    notif_live: 'off',
    notif_battle: 'off',
  });
  // The assistant greets members by their first name.
  expect(auth().data.currentMember).toMatchObject({ firstname: 'Anna' });
  expect(auth().data.profile?.response.member.newsletters).toBe('off');
});

it('uses the language that a member picks, even if the server already had it', async () => {
  const { update, load, spoken } = await setUp(updated, false, { language: 'fr' });
  await load();
  await update({ firstname: 'Anna' });
  expect(spoken()).toBe('en');
  await update({ language: 'fr' });
  expect(spoken()).toBe('fr');
});

it.each([
  ['a taken e-mail leaves the member signed in', 'KO-EMAIL', false, true],
  ['a taken user name completes no account', 'KO-USERNAME', true, false],
  ['a badly formatted phone number still completes it', 'KO-FORMAT-PHONE', true, true],
])('refused: %s', async (_what, message, first_login, isAuthenticated) => {
  const { update, auth } = await setUp(refusal(message), first_login);
  const given: MemberUpdate = first_login ? { completes: true } : {};
  await expect(update(given)).resolves.toEqual({ status: 'refused', message });
  const { currentMember, newcomer } = auth().data;
  expect([auth().data.isAuthenticated, (currentMember ?? newcomer)?.idmember]).toEqual([
    isAuthenticated,
    1,
  ]);
});
