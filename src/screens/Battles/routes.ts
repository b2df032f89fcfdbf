import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

const { BATTLES } = ROUTES.APP;

const confirmation = { component: lazyScreen(() => import('./BattleSelectedOpponent')) };

export const battlesScreens = {
  [BATTLES.HOME]: { component: lazyScreen(() => import('./BattleList')) },
  [BATTLES.SEARCH]: { component: lazyScreen(() => import('./BattleOpponentsSearch')) },
  [BATTLES.CHALLENGE]: confirmation,
  [BATTLES.REQUEST]: { component: lazyScreen(() => import('./BattleRequest')) },
  [BATTLES.QUIZ]: { component: lazyScreen(() => import('./BattleQuiz')) },
  [BATTLES.SELECTED]: { component: lazyScreen(() => import('./BattleSelected')) },
  // Nothing in the app leads to these.
  [BATTLES.CHOICES]: { component: lazyScreen(() => import('./BattleChoices')) },
  [BATTLES.PLAYERS]: { component: lazyScreen(() => import('./BattleOpponents')) },
  [BATTLES.RANDOMOPPONENTS]: confirmation,
} satisfies Screens;
