import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { type Option, type SelectSearch, SelectSheet } from './SelectSheet';
import { Text } from './Text';

type Choice<Item extends Option> =
  | {
      multiple?: false;
      value: Item['value'] | null | undefined;
      onSelectItem: (item: Item) => void;
    }
  | {
      multiple: true;
      value: readonly Item['value'][] | null | undefined;
      onSelectItem: (items: Item[]) => void;
    };

type SelectProps<Item extends Option> = Choice<Item> &
  SelectSearch & {
    items: readonly Item[];
    /** Choices from the start, which a search may drop from `items`. */
    known?: readonly Item[];
    /** Shown while nothing is chosen, and always with `multiple`. */
    placeholder: string;
    disabled?: boolean;
    /** Drawn before an item's label, such as a flag. */
    icon?: (item: Item) => ReactNode;
    onOpen?: (() => void) | undefined;
    onClose?: (() => void) | undefined;
    backgroundColor?: string;
    textColor?: string;
    placeholderTextColor?: string;
    style?: StyleProp<ViewStyle>;
  };

/** A drop-down for one choice or several. The caller holds the value. */
export function Select<Item extends Option>(props: SelectProps<Item>) {
  const { items, placeholder, icon, textColor = colors.white, disabled, style } = props;
  const [isOpen, setIsOpen] = useState(false);
  // A new search may drop earlier choices from `items`.
  const [known, setKnown] = useState(props.known ?? []);
  const values = props.multiple ? (props.value ?? []) : [props.value];
  const chosen = [...(props.known ?? []), ...known, ...items].filter(
    ({ value }, at, all) =>
      values.includes(value) && all.findIndex((other) => other.value === value) === at,
  );
  const shown = props.multiple ? undefined : chosen[0];

  function close() {
    setIsOpen(false);
    props.onClose?.();
  }
  function choose(item: Item) {
    if (!props.multiple) {
      setKnown([item]);
      props.onSelectItem(item);
      return close();
    }
    const others = chosen.filter(({ value }) => value !== item.value);
    const next = others.length < chosen.length ? others : [...chosen, item];
    setKnown(next);
    props.onSelectItem(next);
  }

  return (
    <>
      <Pressable
        aria-expanded={isOpen}
        label={shown ? `${placeholder}: ${shown.label}` : placeholder}
        disabled={disabled}
        onPress={() => {
          setIsOpen(true);
          props.onOpen?.();
        }}
        style={[styles.control, { backgroundColor: props.backgroundColor ?? colors.grey }, style]}
      >
        {shown && icon?.(shown)}
        <Text
          oneLine
          style={[
            styles.label,
            { color: shown ? textColor : (props.placeholderTextColor ?? textColor) },
          ]}
        >
          {shown?.label ?? placeholder}
        </Text>
        <Icon name="chevron-down" size={20} color={textColor} />
      </Pressable>
      <SelectSheet
        {...props}
        isOpen={isOpen}
        onClose={close}
        title={placeholder}
        isChosen={({ value }) => values.includes(value)}
        choose={choose}
        multiple={props.multiple === true}
      />
    </>
  );
}

const styles = StyleSheet.create({
  control: {
    alignItems: 'center',
    borderRadius: 15,
    flexDirection: 'row',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 20,
    width: '100%',
  },
  label: { flex: 1, fontFamily: fonts.gilroy.bold },
});
