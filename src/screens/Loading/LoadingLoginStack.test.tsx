import { act } from '@testing-library/react-native';
import { showDialog } from '@/components/common/showDialog';
import { RequestFailure } from '@/services/failure';
import { isLargeAnswerArriving } from '@/services/http';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderWithStore } from '@/testing/renderWithStore';
import { linkTo, twoCompanies } from '@/testing/twoCompanies';
import { LoadingLoginStack } from './LoadingLoginStack';
import { START_TIMEOUT } from './startUp';

jest.mock('@/components/common/showDialog', () => ({
  ...jest.requireActual('@/components/common/showDialog'),
  showDialog: jest.fn(),
}));
jest.mock('@/services/http', () => ({
  ...jest.requireActual('@/services/http'),
  isLargeAnswerArriving: jest.fn(() => false),
}));
const dialogs = () => jest.mocked(showDialog).mock.calls.map(([{ text }]) => text);

const silence = () => new Promise(() => {});
const breakdown = () => {
  throw new RequestFailure({ code: 'KO-SQL', status: 500, message: 'The database is away' });
};
/** A large answer that breaks off, while the next attempt's is arriving. */
const stalled = () => {
  jest.mocked(isLargeAnswerArriving).mockReturnValue(true);
  throw new RequestFailure({ status: 408, message: 'No answer in time' });
};
const refused = refusal('KO-AUTH', 'KO-AUTH');

/** Replaces the answer for the other account's profile. */
const without2 = (answer: () => unknown) => ({
  '/Member/profile': (body: Body) =>
    body.authentification_token === 'token-2' ? answer() : twoCompanies['/Member/profile'](body),
});

/** Signs member 1 in to the shop, with the loader of linked accounts open. */
async function setUp() {
  const answers: Record<string, unknown> = { ...twoCompanies };
  const { store, requests } = await renderWithStore(<LoadingLoginStack />, answers);
  const wait = (seconds = 0) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  const send = (action: Parameters<typeof store.dispatch>[0]) =>
    act(async () => void (await store.dispatch(action)));
  await send(actions.auth.getStore({ code_store: 'SHOP' }));
  await send(actions.auth.login({ email: '1', password: 'secret' }));
  return { answers, requests, wait, send, data: () => store.getState().auth.data };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(showDialog).mockClear();
  jest.mocked(isLargeAnswerArriving).mockReturnValue(false);
});
afterEach(() => jest.useRealTimers());

const switchTo = (idmember: number) =>
  actions.auth.loginOtherAccount({ account: linkTo(idmember), from: linkTo(1) });

it('opens another account with the data of its own company', async () => {
  const { wait, send, data } = await setUp();
  await send(switchTo(2));
  await wait();
  const { accountChange, currentMember, launch } = data();
  expect([accountChange, currentMember?.idmember]).toEqual([null, 2]);
  expect(launch).toMatchObject({ store: { code_store: 'BAKERY' }, brands: [{ idbrand: 2 }] });
});

it.each([
  ['refuses the other one, which then needs its password', refused, 0, false, /went wrong/],
  ['does not answer', silence, START_TIMEOUT, true, /took too long/],
  ['reports an error', breakdown, START_TIMEOUT, true, /our server/],
  ['stalls halfway', stalled, START_TIMEOUT, true, /took too long/],
])('returns to the previous account when the server %s', async (_what, answer, ...rest) => {
  const [seconds, connected, words] = rest;
  const { answers, requests, wait, send, data } = await setUp();
  await send(switchTo(2));
  await wait();
  await send(switchTo(1));
  await wait();
  Object.assign(answers, without2(answer));
  const before = data().launch;
  await send(switchTo(2));
  await wait(seconds);
  requests.length = 0;
  await wait(START_TIMEOUT);
  expect(requests).toEqual([]);
  expect(data()).toMatchObject({
    accountChange: null,
    isAuthenticated: true,
    currentMember: { idmember: 1 },
  });
  expect(data().launch).toBe(before);
  const other = data().connectedUsers.find((link) => link.user_id === 2);
  expect(other?.connected).toBe(connected);
  expect(dialogs()).toEqual([expect.stringMatching(words)]);
});

it('waits on while the data of a large company are arriving', async () => {
  const { answers, requests, wait, send, data } = await setUp();
  const late = Promise.withResolvers<void>();
  const profile = () => twoCompanies['/Member/profile']({ authentification_token: 'token-2' });
  Object.assign(
    answers,
    without2(() => late.promise.then(profile)),
  );
  jest.mocked(isLargeAnswerArriving).mockReturnValue(true);
  await send(switchTo(2));
  await wait(2.5 * START_TIMEOUT);
  expect(requests.at(-1)?.isLarge).toBe(true);
  late.resolve();
  await wait();
  expect(data()).toMatchObject({ accountChange: null, currentMember: { idmember: 2 } });
});

it('waits for the network after a log-out, and signs out if the next account is refused', async () => {
  const { answers, wait, send, data } = await setUp();
  Object.assign(answers, without2(silence));
  await send(actions.auth.logout({ next: linkTo(2), left: linkTo(1) }));
  await wait(2 * START_TIMEOUT);
  expect(data()).toMatchObject({ accountChange: { kind: 'switching' }, currentMember: null });
  Object.assign(answers, without2(refused));
  await wait(START_TIMEOUT);
  expect(data()).toMatchObject({ accountChange: null, isAuthenticated: false });
  expect(dialogs()).toEqual([expect.stringMatching(/logged out/)]);
});

it('says whose account a log-out has opened, even after a long wait', async () => {
  const { answers, wait, send } = await setUp();
  const late = Promise.withResolvers<void>();
  Object.assign(
    answers,
    without2(() =>
      late.promise.then(() =>
        twoCompanies['/Member/profile']({ authentification_token: 'token-2' }),
      ),
    ),
  );
  await send(actions.auth.logout({ next: linkTo(2), left: linkTo(1) }));
  await wait(1.5 * START_TIMEOUT);
  expect(dialogs()).toEqual([]);
  late.resolve();
  await wait();
  expect(dialogs()).toEqual(['Member 2 at Bakery is signed in']);
});

it.each([
  ['and links it', undefined],
  ['even if linking is refused', refusal('KO')],
  ['even if the first one has a new password', refused],
])('opens an added account, %s', async (_what, answer) => {
  const { answers, requests, wait, send, data } = await setUp();
  answers['/Member/addMemberGateway'] = answer;
  await send(actions.auth.profileAddOtherAccount({ from: linkTo(1) }));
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
    isLarge: true,
  });
  expect(data()).toMatchObject({ accountChange: null, currentMember: { idmember: 2 } });
});
