import { ROUTES } from '@/constants/routes';
import { go } from '@/navigation/navigate';
import { fanalytics } from '@/services/analytics';

/** By the member's picture at the head of a tab. */
export function openOwnProfile(): void {
  fanalytics.logEvent('menu_event', { screen: '', id_menu: 'profil_view' });
  go(ROUTES.APP.PROFILE.HOME);
}
