import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

const { HOME, FILTERS, ARCHIVED, ARCHIVED_DETAIL } = ROUTES.APP.RANKING;

export const rankingScreens = {
  [HOME]: { component: lazyScreen(() => import('./RankingHome')) },
  [FILTERS]: { component: lazyScreen(() => import('./RankingFilters')) },
  [ARCHIVED]: { component: lazyScreen(() => import('./RankingArchived')) },
  [ARCHIVED_DETAIL]: { component: lazyScreen(() => import('./RankingArchivedDetail')) },
} satisfies Screens;
