import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { List, type ListHandle } from '@/components/common/List';
import { GUTTER } from '@/components/layout/measures';
import type { ScopeOption } from '@/records/challengeBuild';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { OptionCard } from './OptionCard';

type Option = ScopeOption & { isAvailable?: boolean };

type OptionRowProps = {
  options: readonly Option[];
  chosen: readonly number[];
  onChoose: (id: number) => void;
};

/** A horizontal list of categories or brands to choose from. */
export function OptionRow({ options, chosen, onChoose }: OptionRowProps) {
  const row = useRef<ListHandle<Option>>(null);
  const isStill = useReducedMotion();
  // Scroll to the first available option: other choices can disable the visible ones.
  const first = options.findIndex(({ isAvailable = true }) => isAvailable);
  useEffect(() => {
    const offset = Math.max(0, first) * (WIDTH + GAP);
    row.current?.scrollToOffset({ animated: !isStill, offset });
  }, [first, isStill]);

  return (
    <List
      ref={row}
      horizontal
      data={options}
      extraData={chosen}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <OptionCard
          option={item}
          width={WIDTH}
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

const WIDTH = 170;
const GAP = 10;

const styles = StyleSheet.create({
  // From edge to edge, so that a card cut off at the side shows that there are more.
  row: { flexGrow: 0, marginBottom: -10, marginHorizontal: -GUTTER },
  // Room for the shadows of the cards.
  cards: { gap: GAP, paddingBottom: 10, paddingHorizontal: GUTTER },
  card: { width: WIDTH },
});
