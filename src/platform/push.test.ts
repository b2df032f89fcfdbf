import * as Notifications from 'expo-notifications';
import { push } from './push';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
}));

const tapOn = (identifier: string, date: number, idlesson: string) =>
  ({
    notification: { date, request: { identifier, content: { data: { idlesson } }, trigger: null } },
  }) as unknown as Notifications.NotificationResponse;

it('tells once of each tapped message, also of one that has replaced an older one', () => {
  const first = tapOn('lessons', 1, '7');
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(first);
  const listener = jest.fn();
  push.onTap(listener);
  const [tell] =
    jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall ?? [];
  tell?.(first);
  tell?.(tapOn('lessons', 2, '8'));
  expect(listener.mock.calls).toEqual([[{ idlesson: '7' }], [{ idlesson: '8' }]]);
});
