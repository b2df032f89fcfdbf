/*
 * Draws one statistic as a white tile whose number counts up, with a picture placed at the tile's
 * edge and possibly repeated at a second position. The value's text is split so that just its
 * leading number is animated, and the padding is worked out from the picture's size and position
 * to keep the words beside it.
 */
import { StyleSheet } from 'react-native';
import { Card } from '@/components/common/Card';
import { Image } from '@/components/common/Image';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { Title } from '@/components/common/Title';
import { useCountUp } from '@/components/common/useCountUp';
import type { StatisticsCard } from '@/records/statisticsCards';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { numberWithSpaces } from '@/utils/numbers';

/** Counts up the number at the start of the value: "120 xp", "8.5 / 10". */
function useCounted(value: string | number): string {
  // "8.5 / 10" splits into "8", ".5" and " / 10". A value that doesn't start with a digit gives no
  // match, and the empty array leaves all parts undefined.
  const [text, figure, decimals = '', rest] = /^(\d+)(\.\d+)?(.*)$/.exec(String(value)) ?? [];
  // Runs even without a match, then with 0, because a hook can't be skipped between renders.
  const shown = useCountUp(Number(`${figure ?? 0}${decimals}`), 0);
  if (text === undefined) return String(value);
  // Keeps the value's own precision while counting: ".5" gives one decimal, no decimals give 0 and
  // not -1.
  const digits = Math.max(0, decimals.length - 1);
  return `${numberWithSpaces(shown.toFixed(digits))}${rest}`;
}

const HEIGHT = 160;

/** Padding that keeps the text clear of the picture: above, or at the side of a tall one. */
function besidePicture({ size, top, left, right }: StatisticsCard['image']) {
  if (top === undefined) return undefined;
  // A picture that ends in the upper half gets the text below it: top 10 and size 50 give a
  // padding of 60.
  if (top + size < HEIGHT / 2) return { paddingTop: top + size };
  // A negative offset pushes part of the picture outside, so just the visible width counts: size
  // 100 at left -20 shows 80 and gives 60. Fully outside, it gives 0.
  const room = Math.max(0, size + (left ?? right ?? 0)) * 0.75;
  return left === undefined ? { paddingRight: room } : { paddingLeft: room };
}

/** One figure of a profile, with a picture that runs over the tile's edge. */
export function ProfileStatCard({ value, description, image, mirror }: StatisticsCard) {
  const shown = useCounted(value);
  const color = useBrand()((s) => s.profile.color.info_1, colors.challenge);
  // What remains of the image is its offsets, which go straight into the style. `mirror` holds
  // another set for the same picture, and the offsets also serve as the key.
  const { source, size, ...position } = image;
  return (
    <Card backgroundColor={colors.white} style={[styles.tile, besidePicture(image)]}>
      {[position, mirror].map(
        (at) =>
          at && (
            <Image
              key={JSON.stringify(at)}
              source={pictures.profile[source]}
              contentFit="contain"
              style={[styles.picture, at, { height: size, width: size }]}
            />
          ),
      )}
      <Title
        level={0}
        adjustsFontSizeToFit
        label={shown}
        fontSize={27}
        color={legible(color, colors.white)}
        style={styles.value}
      />
      <Text style={styles.description}>{description}</Text>
    </Card>
  );
}

/**
 * Hidden overflow cuts the pictures off at the tile's edge, and the fixed height is the one
 * `besidePicture` reckons with.
 */
const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    flexBasis: '40%',
    flexGrow: 1,
    gap: 6,
    height: HEIGHT,
    justifyContent: 'center',
    overflow: 'hidden',
    padding: 12,
    width: undefined,
  },
  picture: { position: 'absolute' },
  value: { maxWidth: '100%' },
  description: {
    color: colors.grey,
    fontFamily: fonts.gilroy.bold,
    fontSize: 14.5,
    lineHeight: 18,
    textAlign: 'center',
  },
});
