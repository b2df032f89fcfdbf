import type { RankedMember } from '@/records/ranking';
import { fanalytics } from '@/services/analytics';

/** Reports whose profile was opened from a ranking. */
export function reportOpened({ id }: RankedMember) {
  fanalytics.logEvent('ranking_user_event', {
    screen: 'ranking_view_globale',
    id_user: String(id),
  });
}
