import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** Only browsers have to be told how heavy a face is; see there. */
export function weightOf(_children: ReactNode, _style: unknown): TextStyle | null {
  return null;
}
