import { ROUTES } from '@/constants/routes';
import { type Screens, toCome } from '@/navigation/screens';

/** The sign-in steps, and the change of account that the signed-in app opens. */
export const authScreens: Screens = {
  [ROUTES.AUTH.ONBOARDING]: toCome,
  [ROUTES.AUTH.CODE]: toCome,
  [ROUTES.AUTH.LOADINGSSO]: toCome,
  [ROUTES.AUTH.CONNECTION]: toCome,
  [ROUTES.AUTH.REGISTRATION]: toCome,
  [ROUTES.AUTH.PASSWORD]: toCome,
  [ROUTES.AUTH.REQUEST_SOCIETY]: toCome,
  [ROUTES.AUTH.CHANGE_ACCOUNT]: { ...toCome, transition: 'none' },
};
