import { ROUTES } from '@/constants/routes';
import type { Screens } from '@/navigation/screens';
import { LoadingApp } from './LoadingApp';
import { LoadingLang } from './LoadingLang';

/**
 * These are small and always needed next, so they load with the app. The loaders of linked accounts
 * must not be here: a new navigator keeps the open screen if it knows its name.
 */
export const loadingScreens = {
  [ROUTES.APP.LOADING]: { component: LoadingApp },
  [ROUTES.APP.LOADING_LANG]: { component: LoadingLang },
  // Nothing in the app leads to these.
  [ROUTES.APP.LOADING_LOGIN]: { component: LoadingApp },
  [ROUTES.APP.PROFILE_ADD_LOADING_STACK]: { component: LoadingApp },
} satisfies Screens;
