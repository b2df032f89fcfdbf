import { type ComponentRef, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { column } from '@/components/layout/measures';
import { RefreshControl } from '@/components/layout/RefreshControl';
import { PROFILE_MODE } from '@/constants/enums';
import { toMember } from '@/navigation/open/others';
import { useOpen } from '@/navigation/open/useOpen';
import type { ManagerStats } from '@/records/managerStats';
import { fanalytics } from '@/services/analytics';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { DashboardHeader } from './DashboardHeader';
import { ShopFigures } from './figures/ShopFigures';
import { YearChart } from './figures/YearChart';
import { VIEW } from './reports';
import { StaleNote } from './StaleNote';
import { Activity } from './team/Activity';
import { TeamRow } from './team/TeamRow';
import type { useDashboard } from './useDashboard';

type ShopPageProps = {
  stats: ManagerStats;
  dashboard: Omit<ReturnType<typeof useDashboard>, 'stats'>;
};

/** The shop's figures, its team, and the activity of one colleague. The team sticks to the top. */
export function ShopPage({ stats, dashboard }: ShopPageProps) {
  const open = useOpen(VIEW);
  const isStill = useReducedMotion();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  const [teamTop, setTeamTop] = useState(0);
  const [chosen, setChosen] = useState(0);
  const color = legible(
    useBrand()((s) => s.profile.color.info_1, colors.challenge),
    colors.white,
  );
  const { team, months } = stats;
  // If the team has become smaller, select the last colleague.
  const selected = Math.min(chosen, team.length - 1);

  function select(at: number) {
    setChosen(at);
    page.current?.scrollTo({ y: teamTop, animated: !isStill });
  }

  function swipe(to: number) {
    fanalytics.logEvent('dashmanager_event', { screen: VIEW, smallCard_event: '1' });
    select(to);
  }

  function tap(at: number) {
    const member = team[at];
    if (at !== selected || member?.type !== PROFILE_MODE.PUBLIC) return select(at);
    fanalytics.logEvent('dashmanager_event', { screen: VIEW, bigCard_event: '1' });
    return open(toMember, member);
  }

  return (
    <ScrollView
      ref={page}
      refreshControl={
        <RefreshControl refreshing={dashboard.isRefreshing} onRefresh={dashboard.refresh} />
      }
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={[1]}
      contentContainerStyle={styles.page}
    >
      <View onLayout={({ nativeEvent }) => setTeamTop(nativeEvent.layout.height)}>
        <DashboardHeader since={stats.since} />
        {dashboard.fault && <StaleNote fault={dashboard.fault} onRetry={dashboard.load} />}
        <ShopFigures pos={stats.pos} color={color} />
        {months.length > 0 && <YearChart months={months} color={color} />}
      </View>
      <View style={styles.team}>
        {team.length > 0 && <TeamRow team={team} selected={selected} onSwipe={swipe} onTap={tap} />}
      </View>
      <View style={styles.activity}>
        <Activity member={team[selected]} />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 40 },
  team: {
    ...column,
    backgroundColor: colors.white,
    paddingBottom: 14,
    paddingTop: 18,
  },
  // High enough to scroll the team to the top of the screen.
  activity: {
    ...column,
    minHeight: 500,
    paddingTop: 14,
  },
});
