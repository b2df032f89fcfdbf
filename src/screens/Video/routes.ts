import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

export const videoScreens: Screens = {
  [ROUTES.APP.LEARNING.VIDEO]: toCome,
  [ROUTES.APP.LEARNING.VIDEO_PLAYER]: { ...toCome, transition: 'none' },
  [ROUTES.APP.LEARNING.VIDEO_NEW]: toCome,
};
