import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';
import { landing } from './landings/routes';

export const notificationsScreens = {
  [ROUTES.APP.NOTIFICATIONS.NEW_LESSON]: landing,
  [ROUTES.APP.NOTIFICATIONS.NEW_PRODUCT]: landing,
  [ROUTES.APP.NOTIFICATIONS.NEW_CATEGORY]: landing,
  [ROUTES.APP.NOTIFICATIONS.NEW_COLLECTION]: landing,
  [ROUTES.APP.NOTIFICATIONS.NEW_VIDEO]: landing,
  [ROUTES.APP.NOTIFICATIONS.NEW_TOOLBOX]: landing,
  [ROUTES.APP.NOTIFICATIONS.BATTLE]: landing,
  [ROUTES.APP.NOTIFICATIONS.PLAY_BATTLE]: landing,
  [ROUTES.APP.NOTIFICATIONS.LOST_BATTLE]: landing,
  [ROUTES.APP.NOTIFICATIONS.WIN_BATTLE]: landing,
  [ROUTES.APP.NOTIFICATIONS.NOTIFICATION_LIST]: {
    component: lazyScreen(() => import('./NotificationList')),
  },
} satisfies Screens;
