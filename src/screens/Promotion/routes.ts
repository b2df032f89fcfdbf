import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const promotionScreens: Screens = {
  [ROUTES.APP.LEARNING.PROMOTION]: toCome,
  [ROUTES.APP.LEARNING.PROMO]: toCome,
  [ROUTES.APP.LEARNING.PROMO_QRCode]: toCome,
  [ROUTES.APP.LEARNING.PROMO_PDF]: toCome,
  [ROUTES.APP.LEARNING.PROMO_URL]: toCome,
};
