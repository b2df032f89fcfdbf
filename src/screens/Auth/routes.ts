import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

/** The sign-in steps, and the change of account that the signed-in app opens. */
export const authScreens: Screens = {
  [ROUTES.AUTH.ONBOARDING]: toCome,
  [ROUTES.AUTH.CODE]: { component: lazyScreen(() => import('./Code')) },
  [ROUTES.AUTH.LOADINGSSO]: toCome,
  [ROUTES.AUTH.CONNECTION]: { component: lazyScreen(() => import('./Connection')) },
  [ROUTES.AUTH.REGISTRATION]: toCome,
  [ROUTES.AUTH.PASSWORD]: { component: lazyScreen(() => import('./Password')) },
  [ROUTES.AUTH.REQUEST_SOCIETY]: toCome,
  [ROUTES.AUTH.CHANGE_ACCOUNT]: { ...toCome, transition: 'none' },
};
