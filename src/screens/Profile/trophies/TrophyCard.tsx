import { StyleSheet, View } from 'react-native';
import { Gleam } from '@/components/Celebration/Gleam';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import type { Trophy } from '@/records/trophy';
import { colors } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';

type TrophyCardProps = {
  trophy: Trophy;
  /** Draws the trophy smaller, to go beside a description. */
  isDetail?: boolean;
  /** A won trophy shines; others show a lock. */
  isWon: boolean;
  /** Position in the list: trophies shine one after the other. */
  index?: number;
};

export const SIZE = 118;
const RADIUS = 15;
/** Background of a won trophy. */
const GLOW = '#FFF1C2';

/** The picture of a trophy. */
export function TrophyCard({ trophy, isDetail = false, isWon, index = 0 }: TrophyCardProps) {
  const isStill = useReducedMotion();
  const size = isDetail ? 80 : SIZE;
  return (
    <View style={[styles.box, isWon && styles.won, { height: size, width: size }]}>
      <Image
        source={trophy.illustration}
        contentFit="contain"
        style={[{ height: size * 0.74, width: size * 0.74 }, !isWon && styles.faded]}
      />
      {isWon && !isStill && <Gleam size={size} radius={RADIUS} delay={400 + index * 250} />}
      {!isWon && (
        <View style={styles.lock}>
          <Icon name="lock" size={14} color={colors.grey} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    backgroundColor: colors.inactive,
    borderRadius: RADIUS,
    justifyContent: 'center',
  },
  won: { backgroundColor: GLOW },
  faded: { opacity: 0.7 },
  lock: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 13,
    bottom: 6,
    height: 26,
    justifyContent: 'center',
    position: 'absolute',
    right: 6,
    width: 26,
  },
});
