import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Icon } from '@/components/common/Icon';
import { isAlike } from '@/components/common/legible';
import { Progress } from '@/components/common/Progress';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type LearningCommentsCounterProps = {
  /** Number of ratings from five stars down to one; undefined until they are known. */
  counters: readonly (number | undefined)[];
  /** Number of all ratings. */
  total: number;
  color: string;
};

const TRACK = 'rgba(246, 246, 246, 0.2)';

/** Bar chart of the ratings by number of stars. */
export function LearningCommentsCounter({ counters, total, color }: LearningCommentsCounterProps) {
  const own = useBrand()((s) => s.general.progressBar, colors.white);
  const fill = isAlike(own, useBackground()) ? color : own;
  return (
    <View style={styles.rows}>
      {counters.map((count, at) => {
        const stars = counters.length - at;
        return (
          <View key={stars} style={styles.row}>
            <View style={styles.stars}>
              <Title level={0} fontSize={16} color={color} label={String(stars)} />
              <Icon name="star" filled size={16} color={colors.defi} />
            </View>
            <View style={styles.bar}>
              <Progress
                noTooltip
                height={12}
                progress={total ? (100 * (count ?? 0)) / total : 0}
                backgroundColor={color === colors.white ? TRACK : shades.tint}
                progressColor={fill}
              />
            </View>
            <Text style={[styles.count, { color }]}>{count ?? ' '}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { flexShrink: 1, gap: 5 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
  stars: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between', width: 35 },
  bar: { flexShrink: 1, width: 145 },
  count: { fontFamily: fonts.gilroy.bold, fontSize: 12, minWidth: 16 },
});
