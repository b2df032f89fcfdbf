import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** For browsers only; see `weightOf.web.ts`. */
export function weightOf(_children: ReactNode, _style: unknown): TextStyle | null {
  return null;
}
