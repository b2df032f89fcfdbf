import { useOnFocus } from '@/navigation/useOnFocus';
import { fanalytics } from '@/services/analytics';

import { Rankings } from './Rankings';
import { TABS } from './tabs';

/** The fourth tab. */
export default function RankingHome() {
  useOnFocus(() =>
    fanalytics.logEvent('ranking_view', { screen: 'ranking_view', id_section: TABS.member.report }),
  );
  return <Rankings />;
}
