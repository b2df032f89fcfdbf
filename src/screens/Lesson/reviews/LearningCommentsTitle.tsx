import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { fonts } from '@/theme/theme';
import type { ReviewedThing } from './useReviewed';

type LearningCommentsTitleProps = { about: ReviewedThing | null; color: string };

/** Says what the reviews are about. */
export function LearningCommentsTitle({ about, color }: LearningCommentsTitleProps) {
  const { t } = useTexts();
  return (
    <View>
      <Title level={1} label={t('learning_comments_title')} color={color} />
      <Text numberOfLines={2} style={[styles.name, { color }]}>
        <Text>{about?.name}</Text>
        {about?.brand && <Text style={styles.brand}> {about.brand}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  name: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 18,
    lineHeight: 23,
    marginHorizontal: TITLE_MARGIN - GUTTER,
    minHeight: 23,
    textAlign: 'center',
  },
  brand: { fontFamily: fonts.gilroy.light },
});
