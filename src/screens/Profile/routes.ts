import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

export const profileScreens = {
  [ROUTES.APP.PROFILE.HOME]: {
    component: lazyScreen(() => import('./ProfileHome')),
    transition: 'none',
  },
  [ROUTES.APP.PROFILE.TROPHIES]: {
    component: lazyScreen(() => import('./ProfileTrophies')),
    transition: 'none',
  },
  [ROUTES.APP.PROFILE.RULES]: {
    component: lazyScreen(() => import('./settings/ProfileRules')),
  },
  [ROUTES.APP.PROFILE.LEVEL]: { component: lazyScreen(() => import('./ProfileLevelDetails')) },
  [ROUTES.APP.PROFILE.NOTIFICATIONS]: {
    component: lazyScreen(() => import('./settings/ProfileNotifications')),
  },
  [ROUTES.APP.PROFILE.SETTINGS]: {
    component: lazyScreen(() => import('./settings/ProfileSettings')),
    transition: 'none',
  },
  [ROUTES.APP.PROFILE.MANAGE]: { component: lazyScreen(() => import('./requests/ProfileManage')) },
  [ROUTES.APP.PROFILE.ADD]: { component: lazyScreen(() => import('./requests/ProfileManageAdd')) },
  [ROUTES.APP.PROFILE.REMOVE]: {
    component: lazyScreen(() => import('./requests/ProfileManageRemove')),
  },
  [ROUTES.APP.PROFILE.SELECTED]: {
    component: lazyScreen(() => import('./ProfileSelected')),
    transition: 'none',
  },
} satisfies Screens;
