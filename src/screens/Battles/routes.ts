import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

const { BATTLES } = ROUTES.APP;

export const battlesScreens: Screens = {
  [BATTLES.HOME]: { component: lazyScreen(() => import('./BattleList')) },
  [BATTLES.CHOICES]: toCome,
  [BATTLES.PLAYERS]: toCome,
  [BATTLES.SEARCH]: { component: lazyScreen(() => import('./BattleOpponentsSearch')) },
  [BATTLES.CHALLENGE]: { component: lazyScreen(() => import('./BattleSelectedOpponent')) },
  [BATTLES.SELECTED]: { component: lazyScreen(() => import('./BattleSelected')) },
  [BATTLES.QUIZ]: { component: lazyScreen(() => import('./BattleQuiz')) },
  [BATTLES.REQUEST]: { component: lazyScreen(() => import('./BattleRequest')) },
};
