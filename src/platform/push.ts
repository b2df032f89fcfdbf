import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { hasNotificationPermission } from './notificationPermission';

/** What a push message carries beside its words. */
export type PushData = Record<string, unknown>;

/** Push messages as the phone hands them over; the web has a stand-in of the same type. */
export interface Push {
  /** Asks for the permission where the member has not decided yet. */
  isAllowed(): Promise<boolean>;
  /** The address of this device for the server's messages. */
  token(): Promise<string | null>;
  /** Tells of each message that the member taps, also of the one that started the app, once. */
  onTap(listener: (data: PushData) => void): () => void;
}

const CHANNEL = 'default-channel-id';

/** Each system has its own place for the data of a message that was sent. */
function sentDataOf({ request: { trigger } }: Notifications.Notification): PushData | null {
  if (!trigger || !('type' in trigger) || trigger.type !== 'push') return null;
  return { ...trigger.payload, ...trigger.remoteMessage?.data };
}

const dataOf = (notification: Notifications.Notification): PushData => ({
  ...sentDataOf(notification),
  ...notification.request.content.data,
});

/**
 * A message that arrives while the app is open shows up like any other, with all that it carries.
 * Android would give it a channel of its own, "Miscellaneous": there it is posted again, in ours.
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

/** The messages whose tap was told: the phone names the last one again and again. */
const told = new Set<string>();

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
      // A message that takes the place of an older one has its name.
      const message = `${request.identifier} ${date}`;
      if (told.has(message)) return;
      told.add(message);
      listener(dataOf(response.notification));
    }
    tell(Notifications.getLastNotificationResponse());
    const subscription = Notifications.addNotificationResponseReceivedListener(tell);
    return () => subscription.remove();
  },
};
