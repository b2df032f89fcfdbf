import { StyleSheet, View } from 'react-native';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useTexts } from '@/localization/useTexts';
import type { RawScore } from '@/records/comment';
import { colors, fonts } from '@/theme/theme';
import { Stars } from './Stars';

type LearningCommentsScoreProps = { score: Partial<RawScore>; color: string };

/** Average and number of ratings, with room kept until they are known. */
export function LearningCommentsScore({ score, color }: LearningCommentsScoreProps) {
  const { t } = useTexts();
  const { total_average: average, count_total: count } = score;
  return (
    <View style={styles.score}>
      <View style={styles.disc}>
        {average !== undefined && (
          <>
            <Title level={0} fontSize={30} color={color} label={String(average ?? 0)} />
            <Stars value={average ?? 0} restColor={colors.white} />
          </>
        )}
      </View>
      <Text oneLine style={[styles.count, { color }]}>
        {count === undefined ? '' : t('learning_comments_score_counter', { count })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  score: { alignItems: 'center', gap: 6, width: 120 },
  disc: {
    alignItems: 'center',
    backgroundColor: shades.tint,
    borderRadius: 60,
    gap: 4,
    height: 120,
    justifyContent: 'center',
    width: 120,
  },
  count: { fontFamily: fonts.gilroy.bold, height: 22, opacity: 0.8, textAlign: 'center' },
});
