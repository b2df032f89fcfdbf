import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const appLinksScreens: Screens = {
  [ROUTES.APP.LINKS.BATTLE]: toCome,
  [ROUTES.APP.LINKS.BRAND]: toCome,
  [ROUTES.APP.LINKS.PRODUCT]: toCome,
  [ROUTES.APP.LINKS.TROPHEE]: toCome,
};
