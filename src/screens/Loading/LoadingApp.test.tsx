import { act } from '@testing-library/react-native';
import { ROUTES } from '@/constants/routes';
import type { Body } from '@/services/wire';
import { actions } from '@/state/domains';
import { refusal } from '@/testing/fakeServer';
import { renderScreen } from '@/testing/renderScreen';
import { twoCompanies } from '@/testing/twoCompanies';
import { LoadingApp } from './LoadingApp';

const { LOADING, HOME } = ROUTES.APP;

/** Member 1 has just signed in. */
const currentMember = { idmember: 1, idstore: 7, idstore_pos: 10 };
const held = {
  userToken: 'token-1',
  'persist:root': JSON.stringify({ auth: { data: { isAuthenticated: true, currentMember } } }),
};

const mockNotice = jest.fn();
jest.mock('@/components/common/useNotice', () => ({ useNotice: () => mockNotice }));

beforeEach(() => {
  jest.useFakeTimers();
  mockNotice.mockClear();
});
afterEach(() => jest.useRealTimers());

it.each(['/Home/launchV2', '/Member/profile'] as const)(
  'opens the app once %s has succeeded, and retries nothing else',
  async (route) => {
    const others = { ...twoCompanies, '/Pos/getV2': { response: {} } };
    const answers: Record<string, unknown> = { ...others, [route]: refusal('busy', '') };
    const { requests, opened } = await renderScreen(LOADING, LoadingApp, answers, held);
    const wait = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    await wait(2.5);
    expect(opened()?.name).toBe(LOADING);
    answers[route] = twoCompanies[route];
    await wait(1);
    expect(opened()?.name).toBe(HOME.HOME);
    const times = (asked: string) => requests.filter((request) => request.route === asked).length;
    expect([times(route), times('/Pos/getV2')]).toEqual([4, 1]);
  },
);

it.each([
  ['opens', 'is slow', 0, ''],
  ['opens', 'breaks off once', 1, ''],
  ['signs out', 'breaks off again and again', 2, ''],
  ['signs out', 'has failed for good', 1, 'KO-BUSY'],
])('%s if the launch %s', async (ending, _what, breaks, code) => {
  const opens = ending === 'opens';
  let attempts = 0;
  const launch = async (body: Body) => {
    attempts += 1;
    const isWhole = attempts > breaks;
    await new Promise((resolve) => setTimeout(resolve, isWhole ? 25_000 : 8000));
    return isWhole ? twoCompanies['/Home/launchV2'](body) : refusal('', code)();
  };
  const answers = { ...twoCompanies, '/Home/launchV2': launch };
  const { opened, store } = await renderScreen(LOADING, LoadingApp, answers, held);
  await act(() => jest.advanceTimersByTimeAsync(35_000));
  expect(store.getState().auth.data.isAuthenticated).toBe(opens);
  expect(opened()?.name).toBe(opens ? HOME.HOME : LOADING);
});

it('opens for a member whose company has become part of another', async () => {
  const auth = { data: { isAuthenticated: true, currentMember: { ...currentMember, idstore: 9 } } };
  const device = { ...held, 'persist:root': JSON.stringify({ auth }) };
  const { opened } = await renderScreen(LOADING, LoadingApp, twoCompanies, device);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(opened()?.name).toBe(HOME.HOME);
});

const silence = Object.fromEntries(
  Object.keys(twoCompanies).map((route) => [route, new Promise(() => {})]),
);

it.each<[string, object, object, string]>([
  ['the member is unknown', {}, {}, 'common_logged_out'],
  ['the server does not answer', { currentMember }, silence, 'common_timeout'],
  [
    'the profile is refused',
    { currentMember },
    { '/Member/profile': refusal('KO') },
    'common_error',
  ],
])('signs out if %s, and says so', async (_what, member, others, words) => {
  const auth = { data: { isAuthenticated: true, ...member } };
  const device = { ...held, 'persist:root': JSON.stringify({ auth }) };
  const answers = { ...twoCompanies, ...others };
  const { store } = await renderScreen(LOADING, LoadingApp, answers, device);
  await act(() => jest.advanceTimersByTimeAsync(13_000));
  expect(store.getState().auth.data.isAuthenticated).toBe(false);
  expect(mockNotice).toHaveBeenNthCalledWith(1, words);
});

it.each([
  ['another request', actions.feeds.getFeeds()],
  ['the launch alone', actions.auth.launch()],
])(
  'notices from %s that the session has ended, even after an earlier refusal',
  async (_by, request) => {
    const over = refusal('KO-AUTH', 'KO-AUTH');
    const answers: Record<string, unknown> = {
      ...twoCompanies,
      '/Feeds/getListV3': over,
      '/Member/profile': over,
    };
    const { store } = await renderScreen(LOADING, LoadingApp, answers, held);
    const ask = (asked: typeof request) =>
      act(async () => {
        await store.dispatch(asked);
        await jest.advanceTimersByTimeAsync(100);
      });
    await ask(actions.feeds.getFeeds());
    expect(store.getState().auth.data.isAuthenticated).toBe(true);
    answers['/Home/launchV2'] = over;
    await ask(request);
    expect(store.getState().auth.data.isAuthenticated).toBe(false);
  },
);
