import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { hasNotificationPermission } from './notificationPermission';

/** The data of a push message, without its title and text. */
export type PushData = Record<string, unknown>;

/** The phone's push messages. Browsers get none, only those of tests. */
export interface Push {
  /** Asks for permission if the member hasn't decided yet. */
  isAllowed(): Promise<boolean>;
  /** The push token, to which the server sends this device's messages. */
  token(): Promise<string | null>;
  /** Calls `listener` once for each tapped message, including the one that started the app. */
  onTap(listener: (data: PushData) => void): () => void;
}

const CHANNEL = 'default-channel-id';

/** Data of a message from the server, wherever iOS or Android puts it. Null: the app posted it. */
function sentDataOf({ request: { trigger } }: Notifications.Notification): PushData | null {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return null;
  return { ...trigger.payload, ...trigger.remoteMessage?.data };
}

const dataOf = (notification: Notifications.Notification): PushData => ({
  ...sentDataOf(notification),
  ...notification.request.content.data,
});

/**
 * Shows messages that arrive while the app is open. Android would put them into a "Miscellaneous"
 * channel, so there the app posts them again in its own.
 */
Notifications.setNotificationHandler({
  async handleNotification(notification) {
    const isShown = Platform.OS !== 'android' || sentDataOf(notification) === null;
    if (!isShown) {
      const { title, body } = notification.request.content;
      await Notifications.scheduleNotificationAsync({
        content: { title, body, data: dataOf(notification) },
        trigger: { channelId: CHANNEL },
      });
    }
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: isShown,
    };
  },
});

async function prepareChannel(): Promise<void> {
  if (Platform.OS !== 'android') return;
  await Notifications.setNotificationChannelAsync(CHANNEL, {
    name: 'Default channel',
    description: 'A default channel',
    sound: 'default',
    importance: Notifications.AndroidImportance.HIGH,
    enableVibrate: true,
  });
}

/** Taps already reported: `getLastNotificationResponse` keeps returning the last one. */
const reported = new Set<string>();

export const push: Push = {
  async isAllowed() {
    await prepareChannel();
    if (await hasNotificationPermission()) return true;
    await Notifications.requestPermissionsAsync();
    return hasNotificationPermission();
  },

  async token() {
    const { data } = await Notifications.getDevicePushTokenAsync();
    return typeof data === 'string' ? data : null;
  },

  onTap(listener) {
    function tell(response: Notifications.NotificationResponse | null) {
      if (!response) return;
      const { date, request } = response.notification;
      // A message that replaces another has the same identifier, but a new date.
      const message = `${request.identifier} ${date}`;
      if (reported.has(message)) return;
      reported.add(message);
      listener(dataOf(response.notification));
    }
    tell(Notifications.getLastNotificationResponse());
    const subscription = Notifications.addNotificationResponseReceivedListener(tell);
    return () => subscription.remove();
  },
};
