import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { fonts, theme } from '@/theme/theme';
import { isAlike, legible } from './legible';
import { Pressable, TOUCH_TARGET } from './Pressable';

type TagColors = { backgroundColor: string; color: string; withShadow?: boolean };

type ButtonTagProps = {
  label: string;
  onPress: () => void;
  activeColor: TagColors;
  inactiveColor: TagColors;
  fontSize?: number;
  /** Uses `externalStatus` instead of a state of its own. */
  useExternalStatus?: boolean;
  externalStatus?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A filter chip that is on or off. */
export function ButtonTag({ label, onPress, fontSize = 15, style, ...props }: ButtonTagProps) {
  const [pressedOn, setPressedOn] = useState(false);
  const isOn = props.useExternalStatus ? props.externalStatus === true : pressedOn;
  const { activeColor, inactiveColor } = props;
  const { backgroundColor, color, withShadow } = isOn ? activeColor : inactiveColor;
  const textColor = legible(color, backgroundColor);
  const needsFrame = isOn && isAlike(backgroundColor, inactiveColor.backgroundColor);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isOn}
      onPress={() => {
        onPress();
        setPressedOn(!pressedOn);
      }}
      style={[
        styles.chip,
        { backgroundColor },
        withShadow && styles.raised,
        style,
        needsFrame && { boxShadow: `inset 0 0 0 2px ${textColor}` },
      ]}
      textStyle={[styles.label, { color: textColor, fontSize }]}
    >
      {label}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    borderRadius: 15,
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: TOUCH_TARGET,
    minWidth: 100,
    paddingHorizontal: 15,
    paddingVertical: 10,
  },
  raised: { boxShadow: theme.shadow },
  label: { fontFamily: fonts.gilroy.bold, textAlign: 'center' },
});
