import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

export const lessonScreens = {
  [ROUTES.APP.LEARNING.DETAILS]: {
    component: lazyScreen(() => import('./LearningDetails')),
    transition: 'rise',
  },
  [ROUTES.APP.LEARNING.DETAILSCOLLECTION]: {
    component: lazyScreen(() => import('./collection/LearningDetailsCollection')),
    transition: 'rise',
  },
  [ROUTES.APP.LEARNING.DETAILS_SEARCH]: {
    component: lazyScreen(() => import('./LearningDetailsSearch')),
  },
  [ROUTES.APP.LEARNING.COMMENTS]: {
    component: lazyScreen(() => import('./reviews/LearningComments')),
  },
  [ROUTES.APP.LEARNING.EVALUATION]: {
    component: lazyScreen(() => import('./reviews/LearningEvaluation')),
  },
  [ROUTES.APP.LEARNING.ANNEXES]: {
    component: lazyScreen(() => import('./documents/LearningAnnexes')),
  },
  [ROUTES.APP.LEARNING.ANNEXESCOLLECTION]: {
    component: lazyScreen(() => import('./documents/LearningAnnexesCollection')),
  },
  [ROUTES.APP.LEARNING.STATISTICS]: {
    component: lazyScreen(() => import('./LearningStatistics')),
  },
} satisfies Screens;
