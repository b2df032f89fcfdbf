import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const battlesScreens: Screens = {
  [ROUTES.APP.BATTLES.HOME]: toCome,
  [ROUTES.APP.BATTLES.CHOICES]: toCome,
  [ROUTES.APP.BATTLES.PLAYERS]: toCome,
  [ROUTES.APP.BATTLES.SEARCH]: toCome,
  [ROUTES.APP.BATTLES.CHALLENGE]: toCome,
  [ROUTES.APP.BATTLES.SELECTED]: toCome,
  [ROUTES.APP.BATTLES.QUIZ]: toCome,
  [ROUTES.APP.BATTLES.REQUEST]: toCome,
};
