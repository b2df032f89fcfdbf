import type { hasNotificationPermission as native } from './notificationPermission';

/** No push messages reach the browser. */
export const hasNotificationPermission: typeof native = async () => false;
