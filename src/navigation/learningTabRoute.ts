import { ROUTES } from '@/constants/routes';
import type { StoreSettings } from '@/records/settings/storeSettings';

/** Companies that group their categories open the Learning tab on the groups. */
export function learningTabRoute(settings: StoreSettings | null) {
  return settings?.general.categories_parent_switch
    ? ROUTES.APP.LEARNING.LEARNINGV3PARENTS
    : ROUTES.APP.LEARNING.LEARNINGV3COLLECTION;
}
