import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackOnline } from '@/components/common/useBackOnline';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { colors } from '@/theme/theme';
import { TABS, TabCell } from './TabCell';

export function MainTabBar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const waiting = useAppSelector(({ battle }) => battle.data.battles.waiting.battles.length);
  const announced = useAppSelector((root) => selectLaunch(root).waitingBattlesCount);

  // Count the list itself, so that it agrees with the badge. Reload it when the announced count
  // changes.
  const askForWaiting = () => void dispatch(actions.battle.getBattles({ type: 'waiting' }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another count is another list
  useEffect(askForWaiting, [announced]);
  useBackOnline(askForWaiting);

  function open(route: (typeof state.routes)[number], isFocused: boolean) {
    fanalytics.logEvent('menu_event', { screen: '', id_menu: route.name });
    navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (!isFocused) navigation.navigate(route.name);
  }

  const radius = bottom > 0 ? 40 : 30;
  const corners = { borderTopLeftRadius: radius, borderTopRightRadius: radius };
  return (
    <View
      style={[styles.bar, corners, { height: 60 + bottom, paddingBottom: bottom }]}
      role="tablist"
    >
      {TABS.map((tab, index) => {
        const route = state.routes[index];
        if (!route) return null;
        const isFocused = index === state.index;
        return (
          <TabCell
            key={route.key}
            tab={tab}
            isFocused={isFocused}
            count={tab.countsBattles ? waiting : 0}
            onPress={() => open(route, isFocused)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    bottom: 0,
    boxShadow: '0 -2px 30px rgba(205, 205, 205, 0.5)',
    flexDirection: 'row',
    left: 0,
    overflow: 'hidden',
    position: 'absolute',
    right: 0,
    // In browsers the bar comes before the pages: keep it on top.
    zIndex: 1,
  },
});
