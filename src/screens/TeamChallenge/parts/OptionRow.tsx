import { StyleSheet } from 'react-native';
import { List } from '@/components/common/List';
import { GUTTER } from '@/components/layout/measures';
import type { ScopeOption } from '@/records/challengeBuild';
import { OptionCard } from './OptionCard';

type OptionRowProps = {
  options: readonly (ScopeOption & { isAvailable?: boolean })[];
  chosen: readonly number[];
  onChoose: (id: number) => void;
};

/** Categories or brands to choose from, sideways; they may be many. */
export function OptionRow({ options, chosen, onChoose }: OptionRowProps) {
  return (
    <List
      horizontal
      data={options}
      extraData={chosen}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <OptionCard
          option={item}
          isChosen={chosen.includes(item.id)}
          onPress={() => onChoose(item.id)}
          style={styles.card}
        />
      )}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  // From edge to edge: the last card in sight shows that there are more.
  row: { flexGrow: 0, marginBottom: -10, marginHorizontal: -GUTTER },
  // The cards throw a shadow.
  cards: { gap: 10, paddingBottom: 10, paddingHorizontal: GUTTER },
  card: { width: 170 },
});
