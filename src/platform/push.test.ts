import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { push } from './push';

jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  scheduleNotificationAsync: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(() => ({ remove() {} })),
}));

const tapOn = (identifier: string, date: number, idlesson: string) =>
  ({
    notification: { date, request: { identifier, content: { data: { idlesson } }, trigger: null } },
  }) as unknown as Notifications.NotificationResponse;

it('reports each tapped message once, even one that has replaced another', () => {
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

it("on Android, shows messages in the app's own channel while the app is open", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const [handler] = jest.mocked(Notifications.setNotificationHandler).mock.lastCall ?? [];
  const arrive = (content: object, trigger: object) =>
    handler?.handleNotification({ request: { content, trigger } } as Notifications.Notification);
  const words = { title: 'New lesson', body: 'Beam' };
  const data = { context: 'category', idcategory_store: '23' };

  const sent = await arrive({ ...words, data: null }, { type: 'push', remoteMessage: { data } });
  expect(sent).toMatchObject({ shouldShowBanner: false, shouldShowList: false });
  const [posted] = jest.mocked(Notifications.scheduleNotificationAsync).mock.lastCall ?? [];
  expect(posted).toEqual({
    content: { ...words, data },
    trigger: { channelId: 'default-channel-id' },
  });
  expect(await arrive({ ...words, data }, { type: 'channel' })).toMatchObject({
    shouldShowBanner: true,
  });
});
