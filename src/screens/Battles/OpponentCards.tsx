import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BattleOpponentCard } from '@/components/Battles/BattleOpponentCard';
import { List } from '@/components/common/List';
import { GUTTER } from '@/components/layout/measures';
import type { Opponent } from '@/records/opponent';
import type { Pos } from '@/records/pos';

const MAX_CARD_WIDTH = 340;

/** The opponents of a battle: one card, or several side by side. */
export function OpponentCards({ opponents }: { opponents: readonly (Opponent | Pos)[] }) {
  const window = useWindowDimensions().width;
  const [first] = opponents;
  if (!first) return null;
  if (opponents.length === 1) {
    return (
      <View style={styles.one}>
        <BattleOpponentCard item={first} />
      </View>
    );
  }
  // A part of the next card shows that there are more.
  const width = Math.min(window - 3 * GUTTER, MAX_CARD_WIDTH);
  return (
    <List
      horizontal
      // Stops at each card: `pagingEnabled` in browsers, `snapToInterval` on phones.
      pagingEnabled
      snapToInterval={GUTTER + width}
      decelerationRate="fast"
      data={opponents}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={styles.place}>
          <BattleOpponentCard item={item} style={{ width }} />
        </View>
      )}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  one: { alignSelf: 'center', maxWidth: MAX_CARD_WIDTH, paddingHorizontal: GUTTER, width: '100%' },
  list: { flexGrow: 0 },
  row: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingBottom: 10,
    // Room for the edge of a next card, so that the last one stops like the others.
    paddingRight: 2 * GUTTER,
  },
  place: { paddingLeft: GUTTER },
});
