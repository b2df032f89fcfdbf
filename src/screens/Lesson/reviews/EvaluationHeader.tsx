import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { GUTTER, TITLE_MARGIN } from '@/components/layout/measures';
import { flashes } from '@/theme/firstPictures';
import { colors, fonts } from '@/theme/theme';
import { Stars } from './Stars';
import type { ReviewedThing } from './useReviewed';

type EvaluationHeaderProps = {
  about: ReviewedThing;
  /** The rating given, shown on the second step. */
  rate?: number | undefined;
};

/** Height that the form below needs. */
const FORM = 460;
/** On headers lower than this, the name is beside the close button. */
const LOW = 240;
/** Minimum height, in landscape or with the keyboard open: leaves room for the close button. */
const MIN_HEIGHT = 120;

/** Name of what the member rates, on its picture. */
export function EvaluationHeader({ about, rate }: EvaluationHeaderProps) {
  const { name, brand, picture } = about;
  const { height: screen } = useWindowDimensions();
  const height = Math.max(MIN_HEIGHT, Math.min(screen * 0.4, screen - FORM));
  const isLow = height < LOW;
  const color = legible(colors.white, useBackground(), 3);
  return (
    <View style={[styles.head, { height }]}>
      <Image
        source={picture ?? flashes.light}
        contentFit="cover"
        style={[StyleSheet.absoluteFill, picture ? styles.picture : undefined]}
      />
      {picture && <View style={styles.shade} />}
      <Text
        role="heading"
        aria-level={1}
        numberOfLines={3}
        style={[styles.name, isLow && styles.besideCross, { color }]}
      >
        <Text>{name}</Text>
        {brand && <Text style={styles.brand}>{` - ${brand}`}</Text>}
      </Text>
      <View style={styles.stars}>{rate ? <Stars value={rate} size={30} /> : null}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Continues behind the round corners of the sheet below.
  head: {
    alignItems: 'center',
    gap: 12,
    justifyContent: 'center',
    marginBottom: -50,
    paddingBottom: 50,
    paddingHorizontal: GUTTER,
  },
  picture: { opacity: 0.5 },
  shade: {
    backgroundImage: 'linear-gradient(to bottom, transparent, black)',
    bottom: 0,
    height: 200,
    left: 0,
    position: 'absolute',
    right: 0,
  },
  name: {
    fontFamily: fonts.gilroy.bold,
    fontSize: 26,
    lineHeight: 32,
    maxWidth: '100%',
    textAlign: 'center',
  },
  besideCross: { fontSize: 17, lineHeight: 22, marginHorizontal: TITLE_MARGIN - GUTTER },
  brand: { fontFamily: fonts.gilroy.light },
  stars: { height: 30 },
});
