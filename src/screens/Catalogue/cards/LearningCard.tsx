import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import type { RawCatalogueCategory } from '@/records/catalogue';
import { colorGenerator } from '@/records/values';
import { colors, fonts } from '@/theme/theme';
import { CardProgress } from './CardProgress';
import { lessonsOf, percentDone } from './figures';

type LearningCardProps = {
  item: RawCatalogueCategory;
  onPress: () => void;
  /** True: counts only lessons with a quiz, as in catalogues with collections. */
  typeCollection?: boolean;
};

/** A category or a brand, with what it holds and how much of it is done. */
export function LearningCard({ item, onPress, typeCollection = false }: LearningCardProps) {
  const { t } = useTexts();
  const width = Math.min(useWindowDimensions().width, MAX_WIDTH) - 2 * GUTTER;
  // Narrower if the member has enlarged the page: the text needs the room.
  const panel = Math.min(120, 0.45 * width);
  const room = width - panel - 2 * PADDING;
  const fontSize = Math.max(fittingFontSize(item.name, 18, room, BOLD_LETTER), 14);
  const backgroundColor = colorGenerator(item.color) ?? colors.white;
  const lessons = lessonsOf(item, typeCollection);
  const products = item.products_available ?? 0;
  const counts = [
    lessons || !typeCollection ? t('learning_cards_lesson_counter', { count: lessons }) : '',
    lessons || products || !typeCollection
      ? t('learning_cards_product_counter', { count: products })
      : '',
  ].flatMap((count) => count.replaceAll(' ', NO_BREAK) || []);
  return (
    <Card namedByContent onPress={onPress} backgroundColor={colors.white} style={styles.card}>
      <View style={[styles.panel, { backgroundColor, width: panel }]}>
        <Image source={item.logo} contentFit="contain" style={styles.logo} />
      </View>
      <View style={styles.words}>
        <Text style={[styles.name, { fontSize }]}>{item.name}</Text>
        <Text style={styles.counts}>{counts.join(' - ')}</Text>
      </View>
      {lessons > 0 && <CardProgress percent={percentDone(item.lessons_complete, lessons)} />}
    </Card>
  );
}

/** Keeps a number and its noun on one line. */
const NO_BREAK = '\u00a0';

const PADDING = 14;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 115, overflow: 'hidden' },
  panel: { alignItems: 'center', justifyContent: 'center' },
  logo: { height: '100%', width: '100%' },
  // Leaves room at the bottom for the progress bubble.
  words: { flex: 1, gap: 2, justifyContent: 'center', padding: PADDING, paddingBottom: 44 },
  name: { color: colors.black, fontFamily: fonts.gilroy.bold, lineHeight: 22 },
  counts: { color: colors.grey, fontSize: 14, lineHeight: 18 },
});
