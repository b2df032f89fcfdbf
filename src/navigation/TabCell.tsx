import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import type { IconName } from '@/components/common/icons';
import { legible } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { Text } from '@/components/common/Text';
import { useTextColor } from '@/components/common/useTextColor';
import type { TextKey } from '@/localization/texts/types';
import { useTexts } from '@/localization/useTexts';
import type { StoreSettings } from '@/records/settings/storeSettings';
import { selectLaunch } from '@/state/auth/selectors';
import { useAppSelector } from '@/state/store';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type BottomNav = StoreSettings['general']['bottomNav'];
type Picture = Extract<keyof BottomNav, `icon${string}`>;

export interface Tab {
  label: TextKey;
  /** The company's pictures. */
  on: Picture;
  off: Picture;
  /** Shown until the company's pictures have loaded once, so that tabs are recognisable offline. */
  icon: IconName;
  countsBattles?: boolean;
}

/** The tabs, in the navigator's order. */
export const TABS: Tab[] = [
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

/** Draws both pictures from the start, so that the other one is ready at the first press. */
function TabPicture({ tab, isFocused }: { tab: Tab; isFocused: boolean }) {
  const pictures = useAppSelector((root) => selectLaunch(root).settings?.general.bottomNav);
  const looks = [
    { picture: tab.on, background: pictures?.active ?? colors.white, isShown: isFocused },
    { picture: tab.off, background: colors.white, isShown: !isFocused },
  ];
  return (
    <View style={styles.pictures}>
      {looks.map(({ picture, background, isShown }) => (
        <Image
          key={picture}
          source={pictures?.[picture]}
          contentFit="contain"
          fallback={
            <View style={styles.icon}>
              <Icon name={tab.icon} size={32} color={legible(colors.profil, background, 4.5)} />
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
  const color = useTextColor()(
    (s) => s.general.bottomNav.notification.color,
    colors.black,
    backgroundColor,
  );
  return (
    <View style={[styles.badge, { backgroundColor }]}>
      <Text maxFontSizeMultiplier={1} style={[styles.count, { color }]}>
        {String(count)}
      </Text>
    </View>
  );
}

interface TabCellProps {
  tab: Tab;
  isFocused: boolean;
  count: number;
  onPress: () => void;
}

export function TabCell({ tab, isFocused, count, onPress }: TabCellProps) {
  const { t } = useTexts();
  const active = useAppSelector((root) => selectLaunch(root).settings?.general.bottomNav.active);
  const name = t(tab.label);
  return (
    <Pressable
      role="tab"
      fillsFrame
      label={count ? `${name}: ${count}` : name}
      aria-selected={isFocused}
      onPress={onPress}
      style={[styles.tab, isFocused && { backgroundColor: active ?? undefined }]}
    >
      <TabPicture tab={tab} isFocused={isFocused} />
      {count > 0 && <Badge count={count} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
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
