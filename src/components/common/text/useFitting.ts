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
 * Enables `minimumFontSize`: without it, long names shrink to 4 points. The phones' text layout
 * reads only this, but React Native (0.88) passes on only `minimumFontScale`.
 */
try {
  ReactNativeViewConfigRegistry.get(NativeText).validAttributes.minimumFontSize = true;
} catch (error) {
  // Another version of React Native may have moved this registry: the app must still start.
  recordError(error);
}

/**
 * Scales a text with the phone's text size setting. A text with a line limit shrinks to fit, down
 * to 70 % of its size.
 */
export function useFitting(on: boolean, _content: unknown, style: StyleProp<TextStyle>): object {
  const { fontSize } = StyleSheet.flatten(style) ?? {};
  // A nested text scales with the outer one.
  if (fontSize === undefined) return {};
  const minSize = 0.7 * fontSize;
  return {
    maxFontSizeMultiplier: maxFontScale(fontSize),
    adjustsFontSizeToFit: on,
    // Android expects physical pixels.
    minimumFontSize:
      Platform.OS === 'android' ? PixelRatio.getPixelSizeForLayoutSize(minSize) : minSize,
  };
}
