import { ROUTES } from '@/constants/routes';
import type { Screens } from '@/navigation/screens';
import { LoadingApp } from './LoadingApp';
import { LoadingLang } from './LoadingLang';
import { LoadingLoginStack } from './LoadingLoginStack';
import { ProfileLoadingStack } from './ProfileLoadingStack';

/** Small and always next: these load with the app. */
export const loadingScreens: Screens = {
  [ROUTES.APP.LOADING]: { component: LoadingApp },
  [ROUTES.APP.LOADING_LANG]: { component: LoadingLang },
  [ROUTES.APP.LOADING_LOGIN]: { component: LoadingLoginStack },
  [ROUTES.APP.LOADING_LOGIN_STACK]: { component: LoadingLoginStack },
  [ROUTES.APP.PROFILE_LOADING_STACK]: { component: ProfileLoadingStack },
  [ROUTES.APP.PROFILE_ADD_LOADING_STACK]: { component: ProfileLoadingStack },
};
