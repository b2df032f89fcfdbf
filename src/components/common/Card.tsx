import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { type MaybePressedTexts, PressableFrame } from './PressableFrame';
import { shades } from './shades';

type CardProps = MaybePressedTexts & {
  children?: ReactNode;
  backgroundColor?: string | undefined;
  width?: number;
  height?: number;
  minHeight?: number;
  padding?: number;
  horizontal?: boolean;
  waits?: boolean;
  /** Gives no visual feedback to a press, but still calls `onPress`. */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The rounded, shadowed container of most tiles and panels. */
export function Card({ backgroundColor, width, height, minHeight, padding, ...props }: CardProps) {
  const { horizontal, disabled, style, ...frame } = props;
  return (
    <PressableFrame
      {...frame}
      activeOpacity={disabled ? 1 : 0.7}
      style={[
        styles.card,
        { backgroundColor, height, minHeight, padding, width: width ?? '100%' },
        horizontal && styles.horizontal,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 15, boxShadow: shades.cardShadow },
  horizontal: { flexDirection: 'row' },
});
