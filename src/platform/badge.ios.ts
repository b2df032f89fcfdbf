import { setBadgeCountAsync } from 'expo-notifications';
import type { badge as other } from './badge';

export const badge: typeof other = {
  /** 0 also clears the app's messages from the notification centre. */
  show: (count) => void setBadgeCountAsync(count).catch(() => undefined),
};
