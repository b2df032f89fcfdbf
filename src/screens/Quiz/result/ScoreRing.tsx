import { StyleSheet, View } from 'react-native';
import { CircleProgressBar } from '@/components/common/CircleProgressBar';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Title } from '@/components/common/Title';
import { useCountUp } from '@/components/common/useCountUp';
import { AnimatedView, keyframes } from '@/platform/keyframes';
import type { RawQuizMedal } from '@/records/quiz';
import { colors } from '@/theme/theme';
import { medalOf } from '../medalOf';

type ScoreRingProps = {
  /** The score, out of 10. */
  score: number;
  /** The score as a text, such as "7 / 10". */
  label: string;
  /** Colours of the disc and of its text. */
  colors: { backgroundColor: string; color: string };
  /** The medals shown on the ring, each at the score that it needs. */
  medals: readonly RawQuizMedal[];
  isStill: boolean;
};

const RADIUS = 84;
const RING = 10;
const MEDAL = 32;

function placeOf(score: number) {
  const angle = 2 * Math.PI * (score / 10) - Math.PI / 2;
  const middle = RADIUS - RING / 2;
  return {
    left: RADIUS + middle * Math.cos(angle) - MEDAL / 2,
    top: RADIUS + middle * Math.sin(angle) - MEDAL / 2,
  };
}

/** The score as a ring, which also shows how much is missing for the next medal. */
export function ScoreRing({ score, label, colors, medals, isStill }: ScoreRingProps) {
  const reached = useCountUp(score, 0);
  const next = Math.min(...medals.map((medal) => medal.score).filter((needed) => needed > score));
  return (
    <CircleProgressBar
      percent={reached * 10}
      radius={RADIUS}
      borderWidth={RING}
      color={colors.backgroundColor}
      shadowColor={shades.chip}
      style={styles.ring}
    >
      <View style={[styles.disc, { backgroundColor: colors.backgroundColor }]}>
        <Title level={0} fontSize={30} color={colors.color} label={label} />
      </View>
      {medals.map((medal) => {
        const isAway = medal.score > reached;
        return (
          <View
            key={medal.name}
            style={[styles.medal, placeOf(medal.score), isAway && styles.overRing]}
          >
            <AnimatedView
              style={[isAway && styles.away, medal.score === next && !isStill && moves.beckon]}
            >
              <Image
                source={medalOf(medal.name).icon}
                contentFit="contain"
                style={styles.picture}
              />
            </AnimatedView>
          </View>
        );
      })}
    </CircleProgressBar>
  );
}

const styles = StyleSheet.create({
  ring: { marginVertical: MEDAL / 2 - RING / 2 },
  disc: {
    alignItems: 'center',
    borderRadius: 60,
    height: 120,
    justifyContent: 'center',
    width: 120,
  },
  medal: { height: MEDAL, position: 'absolute', width: MEDAL },
  // Keeps the ring from showing through a pale medal.
  overRing: { backgroundColor: colors.white, borderRadius: MEDAL / 2 },
  away: { opacity: 0.45 },
  picture: { height: MEDAL, width: MEDAL },
});

const moves = keyframes({
  beckon: {
    animationDelay: '1.2s',
    animationDuration: '900ms',
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
    animationName: {
      from: { opacity: 0.45, transform: [{ scale: 1 }] },
      to: { opacity: 1, transform: [{ scale: 1.25 }] },
    },
    animationTimingFunction: 'ease-in-out',
  },
});
