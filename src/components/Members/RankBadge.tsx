import { StyleSheet, View } from 'react-native';
import { legible } from '@/components/common/legible';
import { Text } from '@/components/common/Text';
import { colors, fonts } from '@/theme/theme';

/** A rank, on a disc if `color` is given. */
export function RankBadge({ ranking, color }: { ranking: number; color: string | undefined }) {
  const text = `# ${ranking}`;
  // Ranks from 100 on need smaller text, as the disc has a fixed size.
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
