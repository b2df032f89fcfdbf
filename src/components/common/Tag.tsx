import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { fonts, theme } from '@/theme/theme';
import { legible } from './legible';
import { Text } from './Text';

type TagProps = {
  label: string;
  color?: string | undefined;
  backgroundColor?: string | undefined;
  fontSize?: number;
  /** A long label runs over several lines. */
  wraps?: boolean;
  tagStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A label over the edge of a card, such as a promotion or a bonus. */
export function Tag({ label, color, backgroundColor, fontSize = 15, ...props }: TagProps) {
  const { wraps = false } = props;
  const readable = color && legible(color, backgroundColor);
  return (
    <View style={[styles.tag, { backgroundColor }, props.tagStyle]}>
      <Text
        oneLine={!wraps}
        maxFontSizeMultiplier={1.2}
        style={[styles.label, { color: readable, fontSize }, props.textStyle]}
      >
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignItems: 'center',
    borderRadius: 15,
    boxShadow: theme.shadow,
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 15,
  },
  label: {
    fontFamily: fonts.montserrat,
    lineHeight: 17,
    maxWidth: '100%',
    textTransform: 'uppercase',
  },
});
