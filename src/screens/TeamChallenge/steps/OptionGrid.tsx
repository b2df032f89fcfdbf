import { StyleSheet, View } from 'react-native';
import { OptionCard } from '../parts/OptionCard';
import type { ScopeList } from '../wizard/form';
import type { ChoicesMade } from '../wizard/useChoices';

/** All brands, or all categories, to choose from. */
export function OptionGrid({ kind, wizard }: { kind: ScopeList; wizard: ChoicesMade }) {
  return (
    <View style={styles.grid}>
      {wizard.build[kind].map(({ id, title, lessons }) => (
        <OptionCard
          key={id}
          option={{ id, title, lessons }}
          isChosen={wizard.form[kind].includes(id)}
          onPress={() => wizard.choose(kind, id)}
          style={styles.card}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingBottom: 24 },
  card: { flexBasis: '45%', flexGrow: 1 },
});
