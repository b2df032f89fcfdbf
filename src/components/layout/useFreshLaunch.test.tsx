import { act } from '@testing-library/react-native';
import { View } from 'react-native';
import { hasNotificationPermission } from '@/platform/notificationPermission';
import { actions } from '@/state/domains';
import { renderWithStore } from '@/testing/renderWithStore';
import { useFreshLaunch } from './useFreshLaunch';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));
jest.mock('@/platform/notificationPermission', () => ({ hasNotificationPermission: jest.fn() }));

function Screen({ atOpening = true }) {
  useFreshLaunch({ atOpening });
  return null;
}

/** A member is signed in and opens a screen. */
async function open(screen = <Screen />) {
  const drawn = await renderWithStore(<View />, {
    '/Members/loginV2': { response: { member: { idmember: 1 }, first_login: false } },
    '/Notifications/view': {},
  });
  const { store, requests } = drawn;
  await act(async () => {
    await store.dispatch(actions.auth.login({ email: 'ada', password: 'secret', idstore: 1 }));
  });
  await drawn.rerender(screen);
  await act(async () => undefined);
  return {
    store,
    launches: () => requests.filter(({ route }) => route === '/Home/launchV2').length,
  };
}

beforeEach(() => {
  mockIsFocused = true;
  jest.mocked(hasNotificationPermission).mockResolvedValue(true);
});

it('asks for the launch data when a screen opens, and when notifications have been read', async () => {
  const { store, launches } = await open();
  expect(launches()).toBe(1);
  await act(async () => {
    await store.dispatch(actions.notifications.notificationsViewed({ idnotification: 1 }));
  });
  expect(launches()).toBe(2);
});

it.each<[string, () => React.JSX.Element | undefined]>([
  ['a screen that wants none', () => <Screen atOpening={false} />],
  [
    'a screen prepared behind another',
    () => {
      mockIsFocused = false;
      return undefined;
    },
  ],
  [
    'a phone that cannot tell the permission',
    () => {
      jest.mocked(hasNotificationPermission).mockRejectedValue(new Error('No answer'));
      return undefined;
    },
  ],
])('asks for nothing on %s', async (_case, prepare) => {
  const { launches } = await open(prepare());
  expect(launches()).toBe(0);
});
