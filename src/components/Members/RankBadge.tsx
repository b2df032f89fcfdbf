import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

/** The number of a place in a ranking, on a disc of that colour if it has one. */
export function RankBadge({ ranking, color }: { ranking: number; color: string | undefined }) {
  const text = `# ${ranking}`;
  // Three figures fit the disc, more have to be smaller; it does not grow with them.
  const fontSize = Math.min(15, 64 / text.length);
  const textColor = color ? legible(colors.white, color, 4.5) : colors.grey;
  return (
    <View style={[styles.place, { backgroundColor: color }]}>
      <Text maxFontSizeMultiplier={1} style={[styles.rank, { color: textColor, fontSize }]}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    alignItems: 'center',
    borderRadius: 19,
    height: 38,
    justifyContent: 'center',
    width: 38,
  },
  rank: { fontFamily: fonts.gilroy.bold },
});
