import { type AppRoute, ROUTES } from '@/constants/routes';
import { appLinksScreens } from '@/screens/AppLinks/routes';
import { battlesScreens } from '@/screens/Battles/routes';
import { catalogueScreens } from '@/screens/Catalogue/routes';
import { dashboardScreens } from '@/screens/Dashboard/routes';
import { homeScreens } from '@/screens/Home/routes';
import { lessonScreens } from '@/screens/Lesson/routes';
import { loadingScreens } from '@/screens/Loading/routes';
import { notificationsScreens } from '@/screens/Notifications/routes';
import { profileScreens } from '@/screens/Profile/routes';
import { promotionScreens } from '@/screens/Promotion/routes';
import { quizScreens } from '@/screens/Quiz/routes';
import { rankingScreens } from '@/screens/Ranking/routes';
import { teamChallengeScreens } from '@/screens/TeamChallenge/routes';
import { toolboxScreens } from '@/screens/Toolbox/routes';
import { videoScreens } from '@/screens/Video/routes';
import { lazyScreen } from './lazyScreen';
import type { Screen } from './screens';

const { CHANGE_ACCOUNT } = ROUTES.AUTH;
const { HOME, LEARNING, LOADING_LOGIN_STACK, PROFILE_LOADING_STACK } = ROUTES.APP;

type WithoutScreen =
  // Holds the tabs, which take their screens from here: see `AppNavigator`.
  | typeof HOME.HOME
  // Only used in links, for the catalogue's tab, which has two names.
  | typeof LEARNING.HOME
  // These have navigators of their own.
  | typeof LOADING_LOGIN_STACK
  | typeof PROFILE_LOADING_STACK;

type AppScreens = Record<Exclude<AppRoute, WithoutScreen> | typeof CHANGE_ACCOUNT, Screen>;

/** Every screen that a signed-in member can reach, tabs included. */
export const appScreens: AppScreens = {
  ...loadingScreens,
  ...appLinksScreens,
  ...notificationsScreens,
  ...homeScreens,
  ...profileScreens,
  ...catalogueScreens,
  ...lessonScreens,
  ...quizScreens,
  ...videoScreens,
  ...promotionScreens,
  ...battlesScreens,
  ...rankingScreens,
  ...toolboxScreens,
  ...teamChallengeScreens,
  ...dashboardScreens,
  [CHANGE_ACCOUNT]: {
    component: lazyScreen(() => import('@/screens/Auth/ChangeAccount')),
    transition: 'none',
  },
};
