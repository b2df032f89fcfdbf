import {
  unstable_NativeText as NativeText,
  PixelRatio,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
} from 'react-native';
// biome-ignore lint/suspicious/noReactNativeDeepImports: nothing else gives a text its smallest size
import { ReactNativeViewConfigRegistry } from 'react-native/react-private-interface';
import { recordError } from '@/services/crashReports';
import { maxFontScale } from './fontScale';

/**
 * Without a smallest size a long name shrinks to 4 points. The phones' text layout knows this one alone,
 * while React Native lets only `minimumFontScale` through to it (0.88).
 */
try {
  ReactNativeViewConfigRegistry.get(NativeText).validAttributes.minimumFontSize = true;
} catch (error) {
  // Another version may keep this elsewhere: small names are better than no app.
  recordError(error);
}

/**
 * How a text's size adapts to the phone: it grows with the letters that the member has chosen, and with
 * a line limit it shrinks, down to 70 % of what is written, until it fits.
 */
export function useFitting(on: boolean, _content: unknown, style: StyleProp<TextStyle>): object {
  const { fontSize } = StyleSheet.flatten(style) ?? {};
  // A text within a text grows with it.
  if (fontSize === undefined) return {};
  const least = 0.7 * fontSize;
  return {
    maxFontSizeMultiplier: maxFontScale(fontSize),
    adjustsFontSizeToFit: on,
    // Android takes it in pixels of the screen.
    minimumFontSize:
      Platform.OS === 'android' ? PixelRatio.getPixelSizeForLayoutSize(least) : least,
  };
}
