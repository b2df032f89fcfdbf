import { StyleSheet, View } from 'react-native';
import { Bone, Pulse } from '@/components/common/Pulse';
import { column, GUTTER, TILE_GAP } from '@/components/layout/measures';

/** The dashboard's shape until the first figures come. */
export function DashboardSkeleton() {
  return (
    <Pulse style={styles.page}>
      <View style={styles.figures}>
        <Bone height={190} style={styles.figure} />
        <Bone height={190} style={styles.figure} />
      </View>
      <Bone height={210} />
      <Bone height={180} width="45%" />
    </Pulse>
  );
}

const styles = StyleSheet.create({
  page: { ...column, gap: 28, padding: GUTTER },
  figures: { flexDirection: 'row', gap: TILE_GAP },
  figure: { flex: 1 },
});
