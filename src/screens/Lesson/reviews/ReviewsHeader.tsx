import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { column, GUTTER } from '@/components/layout/measures';
import type { RawScore } from '@/records/comment';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { LearningCommentsCounter } from './LearningCommentsCounter';
import { LearningCommentsScore } from './LearningCommentsScore';
import { LearningCommentsTitle } from './LearningCommentsTitle';
import type { ReviewedThing } from './useReviewed';

type ReviewsHeaderProps = { about: ReviewedThing; score: Partial<RawScore> };

/** What is reviewed, and how it was rated. */
export function ReviewsHeader({ about, score }: ReviewsHeaderProps) {
  const background = useBackground();
  const color = legible(colors.white, background, 3);
  const { count_5, count_4, count_3, count_2, count_1, count_total: total = 0 } = score;
  const counters = [count_5, count_4, count_3, count_2, count_1];
  return (
    <View style={[styles.head, { backgroundColor: background }]}>
      <Image source={flashes.light} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={styles.content}>
        <LearningCommentsTitle about={about} color={color} />
        <View style={styles.score}>
          <LearningCommentsScore score={score} color={color} />
          <LearningCommentsCounter counters={counters} total={total} color={color} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Continues behind the round corners of the sheet below.
  head: { marginBottom: -50, paddingBottom: 50 + 16 },
  content: {
    ...column,
    gap: 16,
    paddingHorizontal: GUTTER,
    paddingTop: 20,
  },
  score: { alignItems: 'center', flexDirection: 'row', gap: 12, justifyContent: 'center' },
});
