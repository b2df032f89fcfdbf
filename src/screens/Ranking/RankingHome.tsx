import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';
import { useBrand } from '@/theme/useBrand';
import { HiddenRanking } from './HiddenRanking';
import { Rankings } from './Rankings';
import { TABS } from './tabs';

/** The Ranking tab. */
export default function RankingHome() {
  const isHidden = useBrand()((s) => s.ranking.is_ranking_hide, false);
  useOnFocus(() =>
    fanalytics.logEvent('ranking_view', { screen: 'ranking_view', id_section: TABS.member.report }),
  );
  return isHidden ? <HiddenRanking /> : <Rankings />;
}
