import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GUTTER, MAX_WIDTH } from '@/components/layout/measures';
import { OptionCard } from '../parts/OptionCard';
import type { ScopeList } from '../wizard/form';
import type { ChoicesMade } from '../wizard/useChoices';

/** All brands, or all categories, to choose from. */
export function OptionGrid({ kind, wizard }: { kind: ScopeList; wizard: ChoicesMade }) {
  const column = Math.min(useWindowDimensions().width, MAX_WIDTH) - 2 * GUTTER;
  return (
    <View style={styles.grid}>
      {wizard.build[kind].map(({ id, title, lessons }) => (
        <OptionCard
          key={id}
          option={{ id, title, lessons }}
          width={(column - GAP) / 2}
          isChosen={wizard.form[kind].includes(id)}
          onPress={() => wizard.choose(kind, id)}
          style={styles.card}
        />
      ))}
    </View>
  );
}

const GAP = 12;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingBottom: 24 },
  card: { flexBasis: '45%', flexGrow: 1 },
});
