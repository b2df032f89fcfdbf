import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { colors, fonts } from '@/theme/theme';
import { Select } from './Select';
import { Text } from './Text';

type Value = string | number;

/** The fields of a record with its value and label. */
type Schema<Item> = {
  value: keyof Item;
  label: keyof Item;
  icon?: (item: Item) => ReactNode;
};

type ImprovedSelectInputProps<Item> = {
  items: readonly Item[];
  schema: Schema<Item>;
  /** Called with the value of the chosen record. */
  getValue: (value: Value) => void;
  /** The initial choice. The component keeps later ones itself. */
  defaultValue?: Item | null | undefined;
  label?: { content: string; color?: string };
  placeholder?: string;
  color?: string;
  backgroundColor?: string;
  events?: { onOpen?: () => void; onClose?: () => void };
  unselectable?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A drop-down of any records, such as the languages of a company. */
export function ImprovedSelectInput<Item>(props: ImprovedSelectInputProps<Item>) {
  const { schema, label, color = colors.grey, backgroundColor = colors.tags, events } = props;
  const { t } = useTexts();
  const [value, setValue] = useState(props.defaultValue?.[schema.value] as Value | undefined);
  const options = props.items.map((item) => ({
    item,
    label: String(item[schema.label] ?? ''),
    value: item[schema.value] as Value,
  }));
  return (
    <View style={props.style}>
      {label && (
        <Text style={[styles.title, { color: label.color ?? color }]}>{label.content}</Text>
      )}
      <Select
        items={options}
        value={value}
        onSelectItem={(option) => {
          setValue(option.value);
          props.getValue(option.value);
        }}
        placeholder={props.placeholder ?? t('common_select')}
        icon={(option) => schema.icon?.(option.item)}
        disabled={props.unselectable}
        onOpen={events?.onOpen}
        onClose={events?.onClose}
        textColor={color}
        backgroundColor={backgroundColor}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontFamily: fonts.gilroy.bold, fontSize: 16, marginBottom: 10 },
});
