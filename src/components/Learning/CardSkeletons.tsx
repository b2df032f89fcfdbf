import { StyleSheet, View } from 'react-native';
import { Bone, Pulse } from '@/components/common/Pulse';
import { GUTTER } from '@/components/layout/measures';

/** Placeholders for products that are loading, two to a row as in `ProductRow`. */
export function CardSkeletons({ count }: { count: number }) {
  return (
    <Pulse style={styles.cards}>
      {Array.from({ length: count }, (_, card) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the cards are all alike
        <View key={card} style={styles.card}>
          <Bone height={235} style={styles.bone} />
        </View>
      ))}
    </Pulse>
  );
}

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: GUTTER - 10, rowGap: 24 },
  card: { paddingHorizontal: 10, width: '50%' },
  bone: { borderRadius: 15 },
});
