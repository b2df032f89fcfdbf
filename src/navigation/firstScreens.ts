import { ROUTES } from '@/constants/routes';
import { hasSavedData, refusalOf } from '@/screens/Loading/startUp';
import { stageSelector } from '@/state/auth/stage';
import type { RootState } from '@/state/rootReducer';

/**
 * The tabs at once, on top of their loader, for a member whose app the device holds. Anybody else
 * begins at the first screen of their navigator.
 */
export function firstScreens(state: RootState) {
  const { auth } = state;
  const isOpen = stageSelector(state) === 'app' && !refusalOf(auth);
  if (!isOpen || !hasSavedData(auth, auth.data.currentMember?.idmember)) return undefined;
  return { index: 1, routes: [{ name: ROUTES.APP.LOADING }, { name: ROUTES.APP.HOME.HOME }] };
}
