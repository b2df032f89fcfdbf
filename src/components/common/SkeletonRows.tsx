import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Bone, Pulse } from './Pulse';

type SkeletonRowsProps = {
  count?: number;
  /** Of a row. */
  height?: number;
  /** A round picture stands before the words. */
  hasPicture?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Stands for the rows of a list until the first are there. */
export function SkeletonRows({ count = 6, height = 72, hasPicture, style }: SkeletonRowsProps) {
  const side = height * 0.65;
  return (
    <Pulse style={[styles.rows, style]}>
      {Array.from({ length: count }, (_, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all alike
        <View key={row} style={[styles.row, { height }]}>
          {hasPicture && <Bone width={side} height={side} style={{ borderRadius: side / 2 }} />}
          <View style={styles.words}>
            <Bone width={row % 2 === 0 ? '70%' : '55%'} height={15} />
            <Bone width="40%" height={12} />
          </View>
        </View>
      ))}
    </Pulse>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20 },
  row: { alignItems: 'center', flexDirection: 'row', gap: 14 },
  words: { flex: 1, gap: 9 },
});
