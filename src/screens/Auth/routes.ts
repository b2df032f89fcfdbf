import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

/** The sign-in steps, and the change of account that the signed-in app opens. */
export const authScreens: Screens = {
  [ROUTES.AUTH.ONBOARDING]: { component: lazyScreen(() => import('./Onboarding')) },
  [ROUTES.AUTH.CODE]: { component: lazyScreen(() => import('./Code')) },
  [ROUTES.AUTH.LOADINGSSO]: { component: lazyScreen(() => import('./LoadingSSO')) },
  [ROUTES.AUTH.CONNECTION]: { component: lazyScreen(() => import('./Connection')) },
  [ROUTES.AUTH.REGISTRATION]: {
    component: lazyScreen(() => import('@/screens/Registration/Registration')),
  },
  [ROUTES.AUTH.PASSWORD]: { component: lazyScreen(() => import('./Password')) },
  [ROUTES.AUTH.REQUEST_SOCIETY]: { component: lazyScreen(() => import('./RequestSociety')) },
  [ROUTES.AUTH.CHANGE_ACCOUNT]: {
    component: lazyScreen(() => import('./ChangeAccount')),
    transition: 'none',
  },
};
