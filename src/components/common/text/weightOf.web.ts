import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { fonts } from '@/theme/theme';
import type { weightOf as native } from './weightOf';

const { gilroy, montserrat } = fonts;

const weights: Record<string, TextStyle> = StyleSheet.create({
  [gilroy.light]: { fontWeight: '300' },
  [gilroy.regular]: { fontWeight: '400' },
  [gilroy.bold]: { fontWeight: '700' },
  [gilroy.black]: { fontWeight: '800' },
  [montserrat]: { fontWeight: '800' },
});

/** East Asian scripts, which our fonts lack. */
const OTHERS = /[\u2e80-\ud7ff\uf900-\uffef]/;

/**
 * Browsers replace a font that lacks a script by one of their own. They only pick a bold one if
 * `fontWeight` is set.
 */
export const weightOf: typeof native = (children, style) => {
  if (typeof children === 'string' && !OTHERS.test(children)) return null;
  const { fontFamily } = StyleSheet.flatten(style as StyleProp<TextStyle>) ?? {};
  return weights[fontFamily ?? ''] ?? null;
};
