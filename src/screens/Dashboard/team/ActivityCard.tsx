import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Progress } from '@/components/common/Progress';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { TeamMember } from '@/records/managerStats';
import { pictures } from '@/theme/pictures';
import { colors, fonts, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const MEDALS = {
  GOLD: { picture: pictures.medals.gold, label: 'common_medal_gold', glow: '#FBEC86' },
  SILVER: { picture: pictures.medals.silver, label: 'common_medal_silver', glow: '#E7E7E7' },
  BRONZE: { picture: pictures.medals.bronze, label: 'common_medal_bronze', glow: '#FFC37E' },
} as const;

/** One group of the catalogue: the medal, and the share of its lessons done. */
export function ActivityCard({ name, medal, percent }: TeamMember['activity'][number]) {
  const { t } = useTexts();
  const { width } = useWindowDimensions();
  const color = useBrand()((s) => s.general.progressBar, colors.defi);
  const won = medal === 'NONE' ? undefined : MEDALS[medal];
  return (
    <View style={styles.card}>
      <View style={styles.content}>
        {won ? (
          <Image
            source={won.picture}
            label={t(won.label)}
            contentFit="contain"
            style={[styles.medal, { boxShadow: `0 0 18px ${won.glow}` }]}
          />
        ) : (
          <View style={[styles.medal, styles.none]} />
        )}
        <Title
          level={3}
          fontSize={16}
          room={Math.min(width, MAX_WIDTH) - 2 * GUTTER - BESIDE}
          textAlign="left"
          label={name}
          style={styles.name}
        />
        <Text style={styles.percent}>{`${percent}%`}</Text>
      </View>
      <Progress
        noTooltip
        progress={percent}
        height={12}
        backgroundColor={TRACK}
        progressColor={color}
        radiusConfig={FOOT}
      />
    </View>
  );
}

const TRACK = '#F7F7F7';
const NO_MEDAL = '#DDDDDD';
const RADIUS = 12;
const FOOT = {
  borderBottomLeftRadius: RADIUS,
  borderBottomRightRadius: RADIUS,
  borderTopLeftRadius: 0,
  borderTopRightRadius: 0,
};
const MEDAL = 60;
const PADDING = 14;
const GAP = 16;
/** Width of everything beside the name: medal, percentage and gaps. */
const BESIDE = MEDAL + 46 + 2 * (PADDING + GAP);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white, borderRadius: RADIUS, boxShadow: theme.shadow },
  content: { alignItems: 'center', flexDirection: 'row', gap: GAP, padding: PADDING },
  medal: { borderRadius: MEDAL / 2, height: MEDAL, width: MEDAL },
  none: { borderColor: NO_MEDAL, borderWidth: 3 },
  name: { flex: 1 },
  percent: { fontFamily: fonts.gilroy.black, fontSize: 18 },
});
