import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { Text } from '@/components/common/Text';
import { useTexts } from '@/localization/useTexts';
import { pictures } from '@/theme/pictures';
import { colors, fonts } from '@/theme/theme';

const { first, others } = pictures.ranking.podium;

/** Placeholder figures, from left to right. */
const PLACES = [
  { place: 2, xp: 500, color: colors.defi, size: 45, step: first },
  { place: 1, xp: 800, color: colors.battle, size: 55, step: others },
  { place: 3, xp: 100, color: colors.live, size: 45, step: first },
];

/** A podium of made-up points, to show what one looks like. */
export function HomePodium() {
  const { t } = useTexts();
  const nth = (place: number) =>
    t(
      place === 1
        ? 'home_challenge_popup_podium_first'
        : 'home_challenge_popup_podium_second_third',
    );
  return (
    <View style={styles.podium}>
      {PLACES.map(({ place, xp, color, size, step }) => (
        <View key={place} style={styles.column}>
          <View
            style={[
              styles.disc,
              { backgroundColor: color, borderRadius: size, height: size, width: size },
            ]}
          >
            <Text style={styles.points}>{`${xp}\nXP`}</Text>
          </View>
          <Image source={step} contentFit="contain" style={styles.step} />
          <Text style={styles.label}>{`${place}${nth(place)}`}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  podium: { alignItems: 'flex-end', flexDirection: 'row' },
  column: { alignItems: 'center', flex: 1 },
  disc: { alignItems: 'center', justifyContent: 'center' },
  points: {
    color: colors.black,
    fontFamily: fonts.gilroy.bold,
    fontSize: 13,
    lineHeight: 15,
    textAlign: 'center',
  },
  step: { height: 125, marginBottom: -20, opacity: 0.4, width: '100%' },
  label: { fontFamily: fonts.gilroy.bold, fontSize: 18 },
});
