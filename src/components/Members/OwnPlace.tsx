import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Spoken } from '@/components/common/Spoken';
import { Text } from '@/components/common/Text';
import { useCountUp } from '@/components/common/useCountUp';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { useOnFocus } from '@/navigation/useOnFocus';
import { vibrate } from '@/platform/vibrate';
import { colors, fonts, theme } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { RankingCard, type RankingCardProps } from './RankingCard';

/** How many places up it went the last time that the place changed. */
function useClimb(ranking: number): number {
  const [seen, setSeen] = useState({ ranking, climb: 0 });
  // Old news at the next visit.
  useOnFocus(() => () => setSeen((last) => ({ ...last, climb: 0 })));
  if (seen.ranking === ranking) return seen.climb;
  const climb = seen.ranking && ranking ? Math.max(0, seen.ranking - ranking) : 0;
  setSeen({ ranking, climb });
  return climb;
}

type OwnPlaceProps = Pick<RankingCardProps, 'entry' | 'isOfSponsors' | 'onPress'>;

/**
 * The member's own row, always in sight. Points and place count to their new values, and a row that
 * has climbed comes up and says how far.
 */
export function OwnPlace({ entry, ...props }: OwnPlaceProps) {
  const isStill = useReducedMotion();
  const climb = useClimb(entry.ranking);
  const ranking = Math.round(useCountUp(entry.ranking));
  const points = Math.round(useCountUp(entry.rank_xp ?? 0));
  const rank_xp = entry.rank_xp === null ? null : points;
  const [down] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!climb) return;
    vibrate('success');
    if (isStill) return;
    down.setValue(40);
    const way = Animated.timing(down, {
      duration: 600,
      easing: Easing.out(Easing.back(2)),
      toValue: 0,
      useNativeDriver: Platform.OS !== 'web',
    });
    way.start();
    return () => way.stop();
  }, [climb, down, isStill]);

  return (
    <View style={styles.foot}>
      <View style={styles.ground} />
      <Animated.View style={{ transform: [{ translateY: down }] }}>
        <RankingCard isCurrent entry={{ ...entry, ranking, rank_xp }} {...props} />
        {climb > 0 && (
          <Spoken text={`↑ ${climb}`} style={styles.climb}>
            <Icon name="arrow-up" size={14} color={colors.black} />
            <Text style={styles.places}>{String(climb)}</Text>
          </Spoken>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: {
    maxWidth: WIDEST,
    paddingHorizontal: GUTTER,
    pointerEvents: 'box-none',
    width: '100%',
  },
  // Rows go under it, and don't come out again above the tab bar.
  ground: {
    backgroundColor: colors.white,
    bottom: -20,
    left: 0,
    position: 'absolute',
    right: 0,
    top: '50%',
  },
  climb: {
    alignItems: 'center',
    backgroundColor: colors.win,
    borderRadius: 12,
    boxShadow: theme.shadow,
    flexDirection: 'row',
    gap: 2,
    paddingHorizontal: 8,
    paddingVertical: 3,
    position: 'absolute',
    right: -6,
    top: -6,
  },
  places: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 13 },
});
