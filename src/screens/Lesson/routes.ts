import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

export const lessonScreens: Screens = {
  [ROUTES.APP.LEARNING.DETAILS]: {
    component: lazyScreen(() => import('./LearningDetails')),
    transition: 'modal',
  },
  [ROUTES.APP.LEARNING.DETAILSCOLLECTION]: { ...toCome, transition: 'modal' },
  [ROUTES.APP.LEARNING.DETAILS_SEARCH]: toCome,
  [ROUTES.APP.LEARNING.COMMENTS]: toCome,
  [ROUTES.APP.LEARNING.EVALUATION]: toCome,
  [ROUTES.APP.LEARNING.ANNEXES]: toCome,
  [ROUTES.APP.LEARNING.ANNEXESCOLLECTION]: toCome,
  [ROUTES.APP.LEARNING.STATISTICS]: toCome,
};
