import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/common/Text';
import { GUTTER } from '@/components/layout/measures';
import { colors, fonts } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import type { ComparedFeature } from './table';

type ComparedTableProps = {
  label: string;
  features: readonly ComparedFeature[];
  /** The products' names, which screen readers say before each value. */
  names: readonly string[];
};

/** A row for each feature. Those in which the products differ stand out. */
export function ComparedTable({ label, features, names }: ComparedTableProps) {
  const accent = useBrand()((s) => s.toolbox.color.general, colors.challenge);
  return (
    <View role="table" aria-label={label} style={styles.table}>
      {features.map(({ id, name, values, differs }) => (
        <View key={id} role="row" style={styles.row}>
          {differs && (
            <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: accent }]} />
          )}
          <Text role="rowheader" style={styles.name}>
            {name}
          </Text>
          <View role="presentation" style={styles.values}>
            {values.map((value, column) => (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: the columns stay where they are
                key={column}
                role="cell"
                aria-label={[names[column], value].filter(Boolean).join(': ')}
                style={[styles.value, column > 0 && styles.second, differs && styles.differing]}
              >
                {value}
              </Text>
            ))}
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { gap: 6, paddingHorizontal: GUTTER },
  row: { borderRadius: 12, overflow: 'hidden', paddingVertical: 12 },
  tint: { opacity: 0.1 },
  name: { fontSize: 14, lineHeight: 18, marginBottom: 6, textAlign: 'center' },
  values: { flexDirection: 'row' },
  value: {
    color: colors.grey,
    flex: 1,
    lineHeight: 21,
    // A long word breaks instead of taking room from the other column.
    minWidth: 0,
    paddingHorizontal: 10,
    textAlign: 'center',
  },
  second: { borderLeftColor: colors.silver, borderLeftWidth: 1 },
  differing: { color: colors.black, fontFamily: fonts.gilroy.bold },
});
