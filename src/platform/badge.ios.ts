import { setBadgeCountAsync } from 'expo-notifications';
import type { badge as other } from './badge';

export const badge: typeof other = {
  /** An iPhone keeps what the last message has set. None also takes the app's messages off its list. */
  show: (count) => void setBadgeCountAsync(count).catch(() => undefined),
};
