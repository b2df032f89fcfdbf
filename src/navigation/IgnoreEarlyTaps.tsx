import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TapShield } from '@/platform/TapShield';
import { useIsStable } from '@/utils/useIsStable';

type IgnoreEarlyTapsProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * Takes what is tapped at once on a page that has come, or come back: a nervous finger meant the one
 * before.
 */
export function IgnoreEarlyTaps(props: IgnoreEarlyTapsProps) {
  return <TapShield isUp={!useIsStable(useIsFocused())} {...props} />;
}
