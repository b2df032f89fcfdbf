import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

export const rankingScreens: Screens = {
  [ROUTES.APP.RANKING.HOME]: { component: lazyScreen(() => import('./RankingHome')) },
  [ROUTES.APP.RANKING.FILTERS]: { component: lazyScreen(() => import('./RankingFilters')) },
  [ROUTES.APP.RANKING.ARCHIVED]: toCome,
  [ROUTES.APP.RANKING.ARCHIVED_DETAIL]: toCome,
};
