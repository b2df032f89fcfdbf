import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TapShield } from '@/platform/TapShield';
import { useHasCome } from '@/utils/useHasCome';
import { useHasRested } from '@/utils/useHasRested';

type ShieldedProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Longer than the pause in a double tap. */
const REST_MS = 400;

/**
 * Takes what is tapped at once on a page that has come, or come back: a nervous finger meant the one
 * before.
 */
export function Shielded(props: ShieldedProps) {
  const hasCome = useHasCome(REST_MS);
  const isBack = !useHasRested(useIsFocused());
  return <TapShield isUp={!hasCome || isBack} {...props} />;
}
