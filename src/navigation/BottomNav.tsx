import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BATTLE_STATUS } from '@/constants/enums';
import { ROUTES, type RouteName } from '@/constants/routes';
import { fanalytics } from '@/services/analytics';
import { newsSelector, selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, theme } from '@/theme/theme';
import { learningTabRoute } from './learningTabRoute';
import { goToTab } from './navigate';
import { TABS, TabCell } from './TabCell';

const { HOME, LEARNING, BATTLES, RANKING, TOOLBOX } = ROUTES.APP;

/** The tabs' pages in order, by their names in the analytics. */
const PAGES: RouteName[] = [HOME.HOME, LEARNING.HOME, BATTLES.HOME, RANKING.HOME, TOOLBOX.HOME];

/** Number of this week's new lessons, counted once. 0 after the member has seen the catalogue. */
function useNewsCount(): number {
  const news = useAppSelector(newsSelector);
  const [count] = useState(
    () => news.filter(({ categoryName }) => /^(Semaine|Week)$/.test(categoryName)).length,
  );
  const isSeen = useAppSelector(({ auth }) => auth.data.removeNewsNotifs);
  return isSeen ? 0 : count;
}

/** Number of battles to play. 0 after the member has seen them. */
function useBattlesToPlay(): number {
  return useAppSelector(({ battle: { data } }) => {
    const waiting = data.battles.all.battles.filter(({ status }) => status === BATTLE_STATUS.TODO);
    return data.removeNotification ? 0 : waiting.length;
  });
}

/** The tab bar for a page that draws its own. The app's pages use `MainTabBar` instead. */
export function BottomNav({ currentRoute }: { currentRoute: { name: string } }) {
  const learning = useAppSelector((state) => learningTabRoute(selectLaunch(state).settings));
  const counts = [0, useNewsCount(), useBattlesToPlay(), 0, 0];

  function open(page: RouteName) {
    goToTab(page === LEARNING.HOME ? learning : page);
    fanalytics.logEvent('menu_event', { screen: '', id_menu: page });
  }

  return (
    <View role="tablist" style={styles.bar}>
      {PAGES.map((page, at) => {
        const tab = TABS[at];
        const isFocused = currentRoute.name.includes(page);
        return (
          tab && (
            <TabCell
              key={page}
              tab={tab}
              isFocused={isFocused}
              count={counts[at] ?? 0}
              onPress={() => !isFocused && open(page)}
            />
          )
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderTopLeftRadius: 35,
    borderTopRightRadius: 35,
    bottom: 0,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    left: 0,
    minHeight: 75,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
    zIndex: 1,
  },
});
