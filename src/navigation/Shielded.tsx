import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TapShield } from '@/platform/TapShield';
import { useHasRested } from '@/utils/useHasRested';

type ShieldedProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * Takes what is tapped at once on a page that has come, or come back: a nervous finger meant the one
 * before.
 */
export function Shielded(props: ShieldedProps) {
  return <TapShield isUp={!useHasRested(useIsFocused())} {...props} />;
}
