import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

const { MANAGER, STEP, VALIDATE, RANKING } = ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER;

export const teamChallengeScreens: Screens = {
  [MANAGER]: { component: lazyScreen(() => import('./ToolboxChallengeManager')) },
  [STEP]: { component: lazyScreen(() => import('./ToolboxChallengeStep')) },
  [VALIDATE]: { component: lazyScreen(() => import('./ToolboxChallengeValidate')) },
  [RANKING]: { component: lazyScreen(() => import('./ToolboxChallengeRanking')) },
};
