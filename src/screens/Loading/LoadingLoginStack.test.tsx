import { act } from '@testing-library/react-native';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { draw } from '@/testing/draw';
import { refusal } from '@/testing/fakeServer';
import { linkTo, twoCompanies } from '@/testing/twoCompanies';
import { LoadingLoginStack } from './LoadingLoginStack';
import { PATIENCE } from './startUp';

const silence = () => new Promise(() => {});
const refused = refusal('KO-AUTH', 'KO-AUTH');

/** Only the other account's profile is not given. */
const without2 = (answer: () => unknown) => ({
  '/Member/profile': (body: Body) =>
    body.authentification_token === 'token-2' ? answer() : twoCompanies['/Member/profile'](body),
});

/** Member 1 works at the shop and has the loader of linked accounts open. */
async function setUp() {
  const answers: Record<string, unknown> = { ...twoCompanies };
  const { store, requests } = await draw(<LoadingLoginStack />, answers);
  const wait = (seconds = 0) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const send = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => void (await store.dispatch(action)));
  await send(actions.auth.getStore({ code_store: 'SHOP' }));
  await send(actions.auth.login({ email: '1', password: 'secret' }));
  return { answers, requests, wait, send, data: () => store.getState().auth.data };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('opens another account with the data of its own company', async () => {
  const { wait, send, data } = await setUp();
  await send(actions.auth.addOtherAccount({ mainUser: linkTo(2) }));
  await wait();
  const { mainUser, currentMember, launch } = data();
  expect([mainUser, currentMember?.idmember]).toEqual([null, 2]);
  expect([launch.store?.code_store, launch.brands?.map(({ id }) => id)]).toEqual(['BAKERY', [2]]);
});

it.each([
  ['refuses the other one, which then asks for its password', without2(refused), 0, false],
  ['does not answer', without2(silence), PATIENCE, true],
])('returns to the account that was left when the server %s', async (_what, later, ...rest) => {
  const [seconds, connected] = rest;
  const { answers, wait, send, data } = await setUp();
  Object.assign(answers, later);
  await send(actions.auth.addOtherAccount({ mainUser: linkTo(2) }));
  await wait(seconds);
  const { mainUser, isAuthenticated, currentMember, launch, connectedUsers } = data();
  expect([mainUser, isAuthenticated, currentMember?.idmember]).toEqual([null, true, 1]);
  expect(launch.store?.code_store).toBe('SHOP');
  expect(connectedUsers.map((link) => [link.user_id, link.connected])).toContainEqual([
    2,
    connected,
  ]);
});

it('signs the member out when the way back fails too', async () => {
  const { answers, wait, send, data } = await setUp();
  answers['/Member/profile'] = silence;
  await send(actions.auth.addOtherAccount({ mainUser: linkTo(2) }));
  await wait(2 * PATIENCE);
  expect(data()).toMatchObject({ mainUser: null, isAuthenticated: false, currentMember: null });
});

it.each([
  ['links', undefined],
  ['opens, though it may not link,', refusal('KO')],
  ['opens, though the other one has a new password,', refused],
])('%s an account that was added to the one that added it', async (_what, answer) => {
  const { answers, requests, wait, send, data } = await setUp();
  answers['/Member/addMemberGateway'] = answer;
  await send(actions.auth.profileAddOtherAccount({ profileAddMainUser: linkTo(1) }));
  await send(actions.auth.getStore({ code_store: 'BAKERY' }));
  await send(actions.auth.login({ email: '2', password: 'secret' }));
  await wait();
  expect(requests).toContainEqual({
    route: '/Member/addMemberGateway',
    body: {
      authentification_token: 'token-1',
      autologin_hash: 'token-2',
      code_store: 'BAKERY',
    },
  });
  expect(data()).toMatchObject({
    mainUser: null,
    profileAddMainUser: null,
    currentMember: { idmember: 2 },
  });
});

it('asks nothing again of a member who only steps back from adding an account', async () => {
  const { requests, wait, send, data } = await setUp();
  await send(actions.auth.getProfile({ idmember: 1 }));
  await send(actions.auth.launch({}));
  await send(actions.auth.profileAddOtherAccount({ profileAddMainUser: linkTo(1) }));
  requests.length = 0;
  await send(actions.auth.addOtherAccount({ mainUser: linkTo(1), reset: true }));
  await wait();
  expect(requests).toEqual([]);
  expect(data()).toMatchObject({ mainUser: null, isAuthenticated: true });
});
