import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { TileRow } from '@/components/molecules/TileRow';
import { toCollection } from '@/navigation/open/catalogue';
import { useOpen } from '@/navigation/open/useOpen';
import type { RawCollection } from '@/records/catalogue';
import { LearningCollectionCard } from './cards/LearningCollectionCard';

/** The collections of a category, above its lessons. */
export function CollectionRow({ collections }: { collections: readonly RawCollection[] }) {
  const open = useOpen('learning_view');
  const { width } = useWindowDimensions();
  if (!collections.length) return null;
  return (
    <View style={styles.row}>
      <TileRow
        data={collections}
        keyOf={({ idcollection }) => idcollection}
        width={Math.min(width, MAX_WIDTH) - 2 * GUTTER}
        height={215}
        renderTile={(item) => (
          <LearningCollectionCard item={item} onPress={() => open(toCollection, item)} />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: 24 } });
