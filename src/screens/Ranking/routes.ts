import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const rankingScreens: Screens = {
  [ROUTES.APP.RANKING.HOME]: toCome,
  [ROUTES.APP.RANKING.FILTERS]: toCome,
  [ROUTES.APP.RANKING.ARCHIVED]: toCome,
  [ROUTES.APP.RANKING.ARCHIVED_DETAIL]: toCome,
};
