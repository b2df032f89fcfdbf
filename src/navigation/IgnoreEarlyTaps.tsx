import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TapShield } from '@/platform/TapShield';
import { useIsStable } from '@/utils/useIsStable';

type IgnoreEarlyTapsProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Ignores taps on a page that has just appeared: a double tap was meant for the previous page. */
export function IgnoreEarlyTaps(props: IgnoreEarlyTapsProps) {
  return <TapShield isUp={!useIsStable(useIsFocused())} {...props} />;
}
