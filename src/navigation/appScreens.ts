import { ROUTES } from '@/constants/routes';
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
import type { Screens } from './screens';

/** Every screen that a signed-in member can reach, tabs included. */
export const appScreens: Screens = {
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
  [ROUTES.AUTH.CHANGE_ACCOUNT]: {
    component: lazyScreen(() => import('@/screens/Auth/ChangeAccount')),
    transition: 'none',
  },
};
