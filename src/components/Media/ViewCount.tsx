import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';

const MILLION = 1_000_000;

type ViewCountProps = { views: number | undefined; style?: StyleProp<ViewStyle> };

/** How often a video was watched, over its picture. */
export function ViewCount({ views = 0, style }: ViewCountProps) {
  const { t } = useTexts();
  const count = views < MILLION ? views : `${Math.round(views / MILLION)} M`;
  return (
    <View style={[styles.badge, style]}>
      <Icon name="eye" size={23} color={colors.white} />
      <Text style={styles.words}>
        {views === 0 ? t('learning_video_nbvue_zero') : t('learning_video_nbvue_plr', { count })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', gap: 2 },
  words: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 11,
    lineHeight: 14,
    textAlign: 'center',
  },
});
