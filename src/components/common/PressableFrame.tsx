import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Pressable } from './Pressable';

/** What may be pressed or not. Once it can be, it needs words for screen readers. */
export type MaybePressed =
  | { onPress?: (() => void) | undefined; label: string }
  | { onPress?: undefined; label?: undefined };

type PressableFrameProps = MaybePressed & {
  activeOpacity?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A plain view, or a button when there is something to press. */
export function PressableFrame({ onPress, label, activeOpacity, ...view }: PressableFrameProps) {
  if (!onPress) return <View {...view} />;
  return <Pressable onPress={onPress} label={label} activeOpacity={activeOpacity} {...view} />;
}
