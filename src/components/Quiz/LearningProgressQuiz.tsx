import { StyleSheet, View } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { useBackground } from '@/components/common/background';
import { isAlike, legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { useCountUp } from '@/components/common/useCountUp';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { isColorLight } from '@/utils/isColorLight';

type LearningProgressQuizProps = {
  /** Number of the question shown, from 1. */
  currentStep: number;
  steps: number;
};

/** A bar that fills from question to question, and a bubble on its end that counts them. */
export function LearningProgressQuiz({ currentStep, steps }: LearningProgressQuizProps) {
  const own = useBrand()((s) => s.general.progressBar, colors.defi);
  const background = useBackground();
  // The bar must stand out from its white track and from the page, which is black in a lesson.
  const isDark = !isColorLight(background) && legible(own, background) !== own;
  const color = isDark || isAlike(own, colors.white) ? colors.defi : own;
  const share = (step: number) => (100 * step) / steps;
  const progress = useCountUp(share(currentStep), share(currentStep - 1));
  const end = `${progress}%` as const;
  const count = `${currentStep}/${steps}`;
  return (
    <View
      {...accessibleOnIos}
      role="progressbar"
      aria-label={count}
      aria-valuenow={Math.round(share(currentStep))}
      style={styles.room}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { backgroundColor: color, width: end }]} />
      </View>
      <View style={[styles.end, { left: end }]}>
        <View style={styles.bubble}>
          <Text style={styles.count}>{count}</Text>
        </View>
        <View style={styles.tip} />
      </View>
    </View>
  );
}

const BUBBLE = 50;
const BAR = 6;

const styles = StyleSheet.create({
  room: { alignSelf: 'center', justifyContent: 'flex-end', paddingTop: 34, width: 220 },
  track: { backgroundColor: colors.white, borderRadius: BAR, height: BAR, overflow: 'hidden' },
  fill: { borderRadius: BAR, height: BAR },
  end: {
    alignItems: 'center',
    marginLeft: -BUBBLE / 2,
    position: 'absolute',
    top: 0,
    width: BUBBLE,
  },
  bubble: { backgroundColor: colors.white, borderRadius: 13, minWidth: 44, padding: 5 },
  count: {
    color: colors.profil,
    fontFamily: fonts.montserrat,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
  },
  tip: {
    backgroundColor: colors.white,
    height: 8,
    marginTop: -5,
    transform: [{ rotate: '45deg' }],
    width: 8,
  },
});
