import { ROUTES } from '@/constants/routes';
import type { Screens } from '@/navigation/screens';
import { landing } from '@/screens/Notifications/landings/routes';

const { LINKS } = ROUTES.APP;

export const appLinksScreens = {
  [LINKS.BATTLE]: landing,
  [LINKS.BRAND]: landing,
  [LINKS.PRODUCT]: landing,
  [LINKS.TROPHEE]: landing,
} satisfies Screens;
