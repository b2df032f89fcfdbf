import { ROUTES } from '@/constants/routes';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { LEARNING_TAB } from './deepLink';
import type { Destination } from './destination';
import { learningTabRoute } from './learningTabRoute';
import { go, goToTab } from './navigate';

/** Opens what a message or a link names, in the tab that this company has for it. */
export function goToDestination(
  { name, params }: Destination,
  settings: StoreSettings | null,
): void {
  if (name === LEARNING_TAB) goToTab(learningTabRoute(settings), params);
  else if (name === ROUTES.APP.HOME.HOME) goToTab(name);
  else go(name, params as never);
}
