import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { formatNewLine } from '@/utils/text';
import { Text } from './Text';

type Entry = { name?: string | null; content?: string | null };

type RowTextProps = {
  data?: readonly (Entry | null)[] | null;
  width?: number;
  /** Told the height at which the list ended up, at each change of it. */
  setHeight?: (height: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** Names with what belongs to each, one under the other: the technical sheet of a product. */
export function RowText({ data, width, setHeight, style }: RowTextProps) {
  const entries = (data ?? []).filter((entry) => entry !== null);
  return (
    <View
      onLayout={(event) => setHeight?.(event.nativeEvent.layout.height)}
      style={[styles.list, { width }, style]}
    >
      {entries.map(({ name, content }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a sheet is shown as it comes
        <View key={index}>
          {name && <Text style={styles.name}>{name}</Text>}
          {content && <Text style={styles.content}>{formatNewLine(content)}</Text>}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 20, minHeight: 200 },
  name: { fontFamily: fonts.gilroy.bold, lineHeight: 19, marginBottom: 10 },
  content: { fontFamily: fonts.gilroy.light, lineHeight: 18 },
});
