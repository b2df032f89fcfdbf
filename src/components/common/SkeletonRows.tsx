import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Bone, Pulse } from './Pulse';

const ROWS = ['70%', '55%', '70%', '55%', '70%', '55%'] as const;
const PICTURE = 47;

/** Placeholder for the rows of a list while the first ones load. */
export const SkeletonRows = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Pulse style={style}>
    {ROWS.map((width, row) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a row is nothing but its place
      <View key={row} style={styles.row}>
        <Bone width={PICTURE} height={PICTURE} style={styles.picture} />
        <View style={styles.words}>
          <Bone width={width} height={15} />
          <Bone width="40%" height={12} />
        </View>
      </View>
    ))}
  </Pulse>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 14, height: 72 },
  picture: { borderRadius: PICTURE / 2 },
  words: { flex: 1, gap: 9 },
});
