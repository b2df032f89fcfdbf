import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

export const homeScreens = {
  [ROUTES.APP.HOME.BONUS]: { component: lazyScreen(() => import('./HomeBonus')) },
  [ROUTES.APP.HOME.WHEEL]: { component: lazyScreen(() => import('./HomeWheel')) },
  [ROUTES.APP.HOME.SELECTION_PRODUCTS]: {
    component: lazyScreen(() => import('./HomeSelectionProducts')),
  },
  [ROUTES.APP.HOME.NEWSLETTER]: { component: lazyScreen(() => import('./HomeNewsletter')) },
  [ROUTES.APP.HOME.NEWS_BANNER]: { component: lazyScreen(() => import('./HomeNewsBanner')) },
} satisfies Screens;

/** The first tab; it shares its route's name with the stack screen that holds the tabs. */
export const HomeNewDashboard = lazyScreen(() => import('./HomeNewDashboard'));
