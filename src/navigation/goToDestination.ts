import { ROUTES } from '@/constants/routes';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { LEARNING_TAB } from './deepLink';
import type { Destination } from './destination';
import { learningTabRoute } from './learningTabRoute';
import { go, goToTab } from './navigate';

/**
 * Opens the destination of a message or link. The route of the Learning tab depends on the company.
 */
export function goToDestination(
  { name, params }: Destination,
  settings: StoreSettings | null,
): void {
  if (name === LEARNING_TAB) goToTab(learningTabRoute(settings), params);
  else if (name === ROUTES.APP.HOME.HOME) goToTab(name);
  else go(name, params as never);
}
