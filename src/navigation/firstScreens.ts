import { ROUTES } from '@/constants/routes';
import { hasSavedData, refusalOf } from '@/screens/Loading/startUp';
import { stageSelector } from '@/state/auth/stage';
import type { RootState } from '@/state/rootReducer';

/**
 * Opens the tabs at once, above their loader, if the member's data are saved. Undefined: the app
 * begins at the first screen of its navigator.
 */
export function firstScreens(state: RootState) {
  const { auth } = state;
  const isOpen = stageSelector(state) === 'app' && !refusalOf(auth);
  if (!isOpen || !hasSavedData(auth, auth.data.currentMember?.idmember)) return undefined;
  return { index: 1, routes: [{ name: ROUTES.APP.LOADING }, { name: ROUTES.APP.HOME.HOME }] };
}
