import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

export const videoScreens = {
  [ROUTES.APP.LEARNING.VIDEO]: { component: lazyScreen(() => import('./LearningVideo')) },
  [ROUTES.APP.LEARNING.VIDEO_PLAYER]: {
    component: lazyScreen(() => import('./LearningVideoPlayer')),
    transition: 'none',
  },
  [ROUTES.APP.LEARNING.VIDEO_NEW]: { component: lazyScreen(() => import('./LearningVideoNEW')) },
} satisfies Screens;
