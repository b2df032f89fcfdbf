import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/theme/theme';
import { Tick } from './field/Tick';
import { HtmlText } from './HtmlText';
import { Pressable, TOUCH_TARGET } from './Pressable';
import { Text } from './Text';

type CheckRowProps = {
  label: string;
  /** The label is Markdown. */
  isMarkdown?: boolean;
  isChecked: boolean;
  onPress: () => void;
  disabled?: boolean;
  color?: string;
  /** Background of the box. */
  backgroundColor?: string;
  /** Puts the box after the label. */
  isReversed?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A checkbox with its label: a press anywhere on the row counts. */
export function CheckRow({ label, isChecked, color = colors.profil, ...props }: CheckRowProps) {
  const { backgroundColor, isMarkdown, isReversed, textStyle, style, ...press } = props;
  const look = [styles.label, { color }, textStyle];
  return (
    <Pressable
      {...press}
      label={isMarkdown ? label.replaceAll('**', '') : label}
      role="checkbox"
      aria-checked={isChecked}
      style={[styles.row, isReversed && styles.reversed, press.disabled && styles.disabled, style]}
    >
      <Tick isChecked={isChecked} size={20} color={color} backgroundColor={backgroundColor} />
      {isMarkdown ? (
        <HtmlText format="markdown" style={look}>
          {label}
        </HtmlText>
      ) : (
        <Text style={look}>{label}</Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 10, minHeight: TOUCH_TARGET },
  reversed: { flexDirection: 'row-reverse' },
  disabled: { opacity: 0.6 },
  label: { flex: 1 },
});
