import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import { Icon } from './Icon';
import { Image } from './Image';
import type { IconName } from './icons';
import { Text } from './Text';

type IconTextProps = {
  label: string | number;
  name?: IconName;
  source?: number | string | null;
  /** Describes the picture for screen readers. */
  pictureLabel?: string;
  color?: string;
  /** Size of the icon or picture, and of the label if there is no picture. */
  size: number;
  /** Size of the label beside a picture. */
  fontsize?: number;
  iconStart?: boolean;
  noMargin?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A label with an icon or a picture: a date with its calendar, a count with its crown. */
export function IconText({ label, name, source, color, size, ...props }: IconTextProps) {
  const { pictureLabel, fontsize, iconStart = false, noMargin = false, style } = props;
  const margin = noMargin ? 0 : 20;
  return (
    <View
      style={[
        styles.row,
        iconStart ? styles.iconFirst : styles.iconLast,
        source ? styles.centred : undefined,
        style,
      ]}
    >
      {source && (
        <Image
          source={source}
          {...(pictureLabel && { label: pictureLabel })}
          contentFit="contain"
          style={{ height: size, width: size }}
        />
      )}
      {name && (
        <Icon
          name={name}
          size={size}
          color={color}
          style={iconStart ? { marginRight: margin } : { marginLeft: margin }}
        />
      )}
      <Text style={[styles.label, { color, fontSize: source ? fontsize : size }]}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start' },
  iconFirst: { flexDirection: 'row' },
  iconLast: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  centred: { alignItems: 'center' },
  label: { flexShrink: 1, fontFamily: fonts.gilroy.black },
});
