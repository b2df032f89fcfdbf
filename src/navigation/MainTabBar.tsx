import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import type { IconName } from '@/components/common/icons';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useBackOnline } from '@/components/common/useBackOnline';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { fanalytics } from '@/services/analytics';
import { selectLaunch } from '@/state/auth/selectors';
import { actions } from '@/state/domains';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type BottomNav = StoreSettings['general']['bottomNav'];
type Picture = Extract<keyof BottomNav, `icon${string}`>;

interface Tab {
  label: TextKey;
  /** The company's pictures. */
  on: Picture;
  off: Picture;
  /** Until they are loaded once: a tab must be known without a connection too. */
  icon: IconName;
  countsBattles?: boolean;
}

/** In the navigator's order. */
const TABS: Tab[] = [
  { label: 'onboarding_bubbles_home_title', on: 'iconHomeOn', off: 'iconHomeOff', icon: 'home' },
  {
    label: 'onboarding_bubbles_learning_title',
    on: 'iconLearningOn',
    off: 'iconLearningOff',
    icon: 'book',
  },
  {
    label: 'onboarding_bubbles_battles_title',
    on: 'iconBattleOn',
    off: 'iconBattleOff',
    icon: 'zap',
    countsBattles: true,
  },
  {
    label: 'onboarding_bubbles_ranking_title',
    on: 'iconRankingOn',
    off: 'iconRankingOff',
    icon: 'bar-chart',
  },
  {
    label: 'onboarding_bubbles_toolbox_title',
    on: 'iconToolsOn',
    off: 'iconToolsOff',
    icon: 'grid',
  },
];

/** Both pictures are there from the start: at the first press of a tab the other one has come. */
function TabPicture({ tab, isFocused }: { tab: Tab; isFocused: boolean }) {
  const pictures = useAppSelector((root) => selectLaunch(root).settings?.general.bottomNav);
  const looks = [
    { picture: tab.on, ground: pictures?.active ?? colors.white, isShown: isFocused },
    { picture: tab.off, ground: colors.white, isShown: !isFocused },
  ];
  return (
    <View style={styles.pictures}>
      {looks.map(({ picture, ground, isShown }) => (
        <Image
          key={picture}
          source={pictures?.[picture]}
          contentFit="contain"
          fallback={
            <View style={styles.icon}>
              <Icon name={tab.icon} size={32} color={legible(colors.profil, ground)} />
            </View>
          }
          style={[StyleSheet.absoluteFill, !isShown && styles.hidden]}
        />
      ))}
    </View>
  );
}

function Badge({ count }: { count: number }) {
  const brand = useBrand();
  const backgroundColor = brand(
    (s) => s.general.bottomNav.notification.backgroundColor,
    colors.defi,
  );
  const color = brand((s) => s.general.bottomNav.notification.color, colors.black);
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text
        maxFontSizeMultiplier={1}
        style={[styles.count, { color: legible(color, backgroundColor) }]}
      >
        {String(count)}
      </Text>
    </View>
  );
}

export function MainTabBar({ state, navigation }: BottomTabBarProps) {
  const { t } = useTexts();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const active = useAppSelector((root) => selectLaunch(root).settings?.general.bottomNav.active);
  const waiting = useAppSelector(({ battle }) => battle.data.battles.waiting.battles.length);
  const announced = useAppSelector((root) => selectLaunch(root).waitingBattlesCount);

  // The list itself is counted, so that the two agree: it is read again when the count has changed.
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
        const count = tab.countsBattles ? waiting : null;
        const name = t(tab.label);
        return (
          <Pressable
            key={route.key}
            role="tab"
            fillsFrame
            label={count ? `${name}: ${count}` : name}
            aria-selected={isFocused}
            onPress={() => open(route, isFocused)}
            style={[styles.tab, isFocused && { backgroundColor: active ?? undefined }]}
          >
            <TabPicture tab={tab} isFocused={isFocused} />
            {count ? <Badge count={count} /> : null}
          </Pressable>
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
    // Browsers get it before the pages.
    zIndex: 1,
  },
  tab: { flex: 1, paddingHorizontal: 15 },
  pictures: { height: 60 },
  hidden: { opacity: 0 },
  icon: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  badge: {
    alignItems: 'center',
    borderRadius: 40,
    height: 22,
    justifyContent: 'center',
    // At the picture's corner, however wide the tab is.
    left: '50%',
    marginLeft: 9,
    position: 'absolute',
    top: 5,
    width: 22,
  },
  count: { fontFamily: fonts.gilroy.bold, fontSize: 12 },
});
