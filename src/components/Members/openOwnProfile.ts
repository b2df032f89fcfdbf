import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';

/** Called by the member's picture in a tab's header. */
export function openOwnProfile(): void {
  fanalytics.logEvent('menu_event', { screen: '', id_menu: 'profil_view' });
  go(ROUTES.APP.PROFILE.HOME);
}
