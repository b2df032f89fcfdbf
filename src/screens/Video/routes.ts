import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import { type Screens, toCome } from '@/navigation/screens';

export const videoScreens: Screens = {
  [ROUTES.APP.LEARNING.VIDEO]: { component: lazyScreen(() => import('./LearningVideo')) },
  [ROUTES.APP.LEARNING.VIDEO_PLAYER]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.VIDEO_NEW]: toCome,
};
