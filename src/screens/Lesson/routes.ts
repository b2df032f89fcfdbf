import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

export const lessonScreens: Screens = {
  [ROUTES.APP.LEARNING.DETAILS]: {
    component: lazyScreen(() => import('./LearningDetails')),
    transition: 'modal',
  },
  [ROUTES.APP.LEARNING.DETAILSCOLLECTION]: {
    component: lazyScreen(() => import('./collection/LearningDetailsCollection')),
    transition: 'modal',
  },
  [ROUTES.APP.LEARNING.DETAILS_SEARCH]: {
    component: lazyScreen(() => import('./LearningDetailsSearch')),
  },
  [ROUTES.APP.LEARNING.COMMENTS]: toCome,
  [ROUTES.APP.LEARNING.EVALUATION]: toCome,
  [ROUTES.APP.LEARNING.ANNEXES]: {
    component: lazyScreen(() => import('./documents/LearningAnnexes')),
  },
  [ROUTES.APP.LEARNING.ANNEXESCOLLECTION]: {
    component: lazyScreen(() => import('./documents/LearningAnnexesCollection')),
  },
  [ROUTES.APP.LEARNING.STATISTICS]: {
    component: lazyScreen(() => import('./LearningStatistics')),
  },
};
