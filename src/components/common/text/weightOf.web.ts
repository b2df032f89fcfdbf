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

/** The scripts of East Asia, which our faces lack. */
const OTHERS = /[\u2e80-\ud7ff\uf900-\uffef]/;

/**
 * For a script that the face lacks, a browser takes one of its own. It picks a bold one by the
 * weight alone: the name of our face tells it nothing.
 */
export const weightOf: typeof native = (children, style) => {
  if (typeof children === 'string' && !OTHERS.test(children)) return null;
  const { fontFamily } = StyleSheet.flatten(style as StyleProp<TextStyle>) ?? {};
  return weights[fontFamily ?? ''] ?? null;
};
