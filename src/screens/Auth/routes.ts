import { type AuthRoute, ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screen } from '@/navigation/screens';
import Code from './Code';
import Onboarding from './Onboarding';

/** `CHANGE_ACCOUNT` belongs to the signed-in app. */
type SignInStep = Exclude<AuthRoute, typeof ROUTES.AUTH.CHANGE_ACCOUNT>;

/** The sign-in steps. One of the first two is always drawn first, so they load with this table. */
export const authScreens: Record<SignInStep, Screen> = {
  [ROUTES.AUTH.ONBOARDING]: { component: Onboarding },
  [ROUTES.AUTH.CODE]: { component: Code },
  [ROUTES.AUTH.LOADINGSSO]: { component: lazyScreen(() => import('./LoadingSSO')) },
  [ROUTES.AUTH.CONNECTION]: { component: lazyScreen(() => import('./Connection')) },
  [ROUTES.AUTH.REGISTRATION]: {
    component: lazyScreen(() => import('@/screens/Registration/Registration')),
  },
  [ROUTES.AUTH.PASSWORD]: { component: lazyScreen(() => import('./Password')) },
  [ROUTES.AUTH.REQUEST_SOCIETY]: { component: lazyScreen(() => import('./RequestSociety')) },
};
