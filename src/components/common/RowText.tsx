import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { formatNewLine } from '@/utils/text';
import { Text } from './Text';

type Entry = { name?: string | null; content?: string | null };

type RowTextProps = {
  data?: readonly (Entry | null)[] | null;
  width?: number;
  /** Called with the list's height whenever it changes. */
  setHeight?: (height: number) => void;
  style?: StyleProp<ViewStyle>;
};

/** A list of names and values, such as the technical data of a product. */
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
