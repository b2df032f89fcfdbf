import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

const { HOME, CREATE, DETAILS } = ROUTES.APP.TOOLBOX.CHALLENGE;
const { MANAGER, STEP, VALIDATE, RANKING } = ROUTES.APP.TOOLBOX.CHALLENGE_MANAGER;

export const teamChallengeScreens = {
  [MANAGER]: { component: lazyScreen(() => import('./ToolboxChallengeManager')) },
  [STEP]: { component: lazyScreen(() => import('./ToolboxChallengeStep')) },
  [VALIDATE]: { component: lazyScreen(() => import('./ToolboxChallengeValidate')) },
  [RANKING]: { component: lazyScreen(() => import('./ToolboxChallengeRanking')) },

  // Nothing in the app leads to these: an earlier form of the pages above.
  [HOME]: { component: lazyScreen(() => import('./earlier/ToolboxChallenge')) },
  [CREATE]: { component: lazyScreen(() => import('./earlier/ToolboxChallengeCreate')) },
  [DETAILS]: { component: lazyScreen(() => import('./earlier/ToolboxChallengeDetails')) },
} satisfies Screens;
