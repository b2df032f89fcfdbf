import { ROUTES } from '@/constants/routes';
import { lazyScreen } from '@/navigation/lazyScreen';
import type { Screens } from '@/navigation/screens';

export const promotionScreens = {
  [ROUTES.APP.LEARNING.PROMOTION]: { component: lazyScreen(() => import('./LearningPromotion')) },
  [ROUTES.APP.LEARNING.PROMO]: { component: lazyScreen(() => import('./LearningPromo')) },
  [ROUTES.APP.LEARNING.PROMO_QRCode]: {
    component: lazyScreen(() => import('./LearningPromoQRCode')),
  },
  [ROUTES.APP.LEARNING.PROMO_PDF]: { component: lazyScreen(() => import('./LearningPromoPDF')) },
  [ROUTES.APP.LEARNING.PROMO_URL]: { component: lazyScreen(() => import('./LearningPromoURL')) },
} satisfies Screens;
