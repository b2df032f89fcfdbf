import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Card } from '@/components/common/Card';
import { BOLD_LETTER, fittingFontSize } from '@/components/common/fittingFontSize';
import { HtmlText } from '@/components/common/HtmlText';
import { Icon } from '@/components/common/Icon';
import type { ImageProps } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { LessonMedal } from '@/components/molecules/LessonMedal';
import { RatingTextStar } from '@/components/molecules/RatingTextStar';
import { TilePicture } from '@/components/molecules/TilePicture';
import { useTexts } from '@/localization/useTexts';
import type { MedalCode } from '@/records/medal';
import { colors, fonts } from '@/theme/theme';
import { CardTags } from './CardTags';
import { PinButton } from './PinButton';

type LearningLessonCardProps = {
  name: string;
  brand?: string | null | undefined;
  picture: ImageProps['source'];
  /** If the handler returns a promise, the card shows a spinner meanwhile. */
  onPress?: (() => unknown) | undefined;
  /** A row with the picture at its left, instead of a tile under its picture. */
  isHorizontal?: boolean;
  medal?: MedalCode | undefined;
  isCompleted?: boolean;
  /** The label of the promotion that the product is part of. */
  promo?: string | undefined;
  /** Average rating, out of 5. */
  rating?: number | null | undefined;
  /** The first and the last day of an offer. */
  period?: { startAt: string; endAt: string } | undefined;
  /** Takes the lesson off the member's list; offered in the place of the medal. */
  onUnpin?: (() => Promise<void>) | undefined;
};

/** Formats 2026-03-31 as 31/03/2026. */
const dayText = (date: string) => date.slice(0, 10).split('-').reverse().join('/');

function Period({ startAt, endAt }: { startAt: string; endAt: string }) {
  const { t } = useTexts();
  const days = { date_start: dayText(startAt), end_date: dayText(endAt) };
  return (
    <View style={styles.period}>
      <Icon name="calendar" size={14} color={colors.profil} />
      <HtmlText format="markdown" style={styles.days}>
        {t('toolbox_promo_product_date', days)}
      </HtmlText>
    </View>
  );
}

function PinnedCard({
  onUnpin,
  ...lesson
}: LearningLessonCardProps & { onUnpin: () => Promise<void> }) {
  return (
    <View style={styles.pinned}>
      <LearningLessonCard {...lesson} />
      <PinButton name={lesson.name} onUnpin={onUnpin} />
    </View>
  );
}

/** A product of the catalogue, with the member's progress in its lesson. */
export function LearningLessonCard(props: LearningLessonCardProps) {
  const { name, brand, picture, onPress, isHorizontal, medal, isCompleted, promo, rating } = props;
  const { period, onUnpin } = props;
  const { width } = useWindowDimensions();
  if (onUnpin) return <PinnedCard {...props} medal={undefined} onUnpin={onUnpin} />;
  // The row holds two tiles.
  const room = (Math.min(width, MAX_WIDTH) - 3 * GUTTER) / 2 - 2 * PADDING;
  const fontSize = isHorizontal ? 16 : Math.max(fittingFontSize(name, 16, room, BOLD_LETTER), 13);
  return (
    <Card
      namedByContent
      waits
      onPress={onPress}
      backgroundColor={colors.white}
      style={isHorizontal ? styles.row : styles.tile}
    >
      <TilePicture source={picture} style={isHorizontal ? styles.left : styles.top} />
      <View style={[styles.foot, isHorizontal && styles.middle]}>
        <View style={styles.words}>
          <Text style={[styles.name, { fontSize }]}>{name}</Text>
          {brand ? <Text style={styles.brand}>{brand}</Text> : null}
          {period && <Period {...period} />}
        </View>
        {rating ? <RatingTextStar>{rating.toFixed(1)}</RatingTextStar> : null}
      </View>
      <LessonMedal medal={medal} size={28} />
      <CardTags
        promo={promo}
        isCompleted={isCompleted}
        isNarrow={!isHorizontal && room < ROOM_OF_TAGS}
      />
    </Card>
  );
}

const PICTURE = 100;
const PADDING = 12;
/** In narrower cards, a tag of ten letters would break. */
const ROOM_OF_TAGS = 140;

const styles = StyleSheet.create({
  tile: { flex: 1, minHeight: 215 },
  row: { alignItems: 'stretch', flexDirection: 'row', minHeight: PICTURE },
  top: { aspectRatio: 1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  left: { borderBottomRightRadius: 0, borderTopRightRadius: 0, width: PICTURE },
  foot: { flex: 1, flexDirection: 'row', gap: 8, padding: PADDING },
  middle: { alignItems: 'center' },
  words: { flex: 1, gap: 2 },
  name: { color: colors.black, fontFamily: fonts.gilroy.bold, lineHeight: 20 },
  brand: { color: colors.grey, fontFamily: fonts.gilroy.light, fontSize: 14, lineHeight: 18 },
  period: { alignItems: 'center', flexDirection: 'row', gap: 4, marginTop: 4 },
  days: { flexShrink: 1, fontFamily: fonts.gilroy.light, fontSize: 11, lineHeight: 15 },
  pinned: { flex: 1 },
});
