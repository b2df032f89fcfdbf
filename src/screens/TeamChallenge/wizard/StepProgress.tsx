import { StyleSheet, View } from 'react-native';
import { accessibleOnIos } from '@/components/common/accessibleOnIos';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

const STEPS = [1, 2, 3, 4, 5];

/** The step numbers, with those reached in colour. */
export function StepProgress({ step }: { step: number }) {
  const reached = useBrand()((s) => s.home.challenge_team.teamchallenge_step_progress, colors.defi);
  const place = (to: number) => `${(to - 1) * 25}%` as const;
  return (
    <View
      {...accessibleOnIos}
      role="progressbar"
      aria-label={`${step} / ${STEPS.length}`}
      aria-valuemin={1}
      aria-valuemax={STEPS.length}
      aria-valuenow={step}
      style={styles.bar}
    >
      <View style={[styles.fill, { backgroundColor: reached, width: place(step) }]} />
      {STEPS.map((at) => {
        const backgroundColor = at <= step ? reached : colors.white;
        return (
          <View key={at} style={[styles.mark, { backgroundColor, left: place(at) }]}>
            <Text style={[styles.number, { color: legible(colors.profil, backgroundColor, 4.5) }]}>
              {String(at)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const SIZE = 24;

const styles = StyleSheet.create({
  bar: {
    backgroundColor: colors.white,
    borderRadius: 3,
    height: 5,
    marginBottom: 14,
    marginTop: 10,
    width: '70%',
  },
  fill: { borderRadius: 3, height: 5 },
  mark: {
    alignItems: 'center',
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    marginLeft: -SIZE / 2,
    position: 'absolute',
    top: (5 - SIZE) / 2,
    width: SIZE,
  },
  number: { fontFamily: fonts.gilroy.bold, fontSize: 13 },
});
