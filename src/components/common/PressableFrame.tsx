import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

/** Props of a view that may be pressed: with `onPress`, a label for screen readers is required. */
export type MaybePressed =
  | { onPress?: (() => void) | undefined; label: string; namedByContent?: false }
  | { onPress?: undefined; label?: undefined; namedByContent?: false };

/** As `MaybePressed`, for containers whose texts can replace the label. */
export type MaybePressedTexts =
  MaybePressed | { onPress?: (() => void) | undefined; label?: undefined; namedByContent: true };

type PressableFrameProps = MaybePressedTexts & {
  activeOpacity?: number;
  waits?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A plain view, or a button when there is something to press. */
export function PressableFrame({ onPress, label, namedByContent, ...props }: PressableFrameProps) {
  const { activeOpacity, waits, children, ...view } = props;
  if (!onPress) return <View {...view}>{children}</View>;
  const named = namedByContent ? { namedByContent, children } : { label: label ?? '', children };
  return (
    <Pressable onPress={onPress} activeOpacity={activeOpacity} waits={waits} {...view} {...named} />
  );
}
