import { Image as ExpoImage } from 'expo-image';
import type { ReactElement } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { usePictureFailure } from './usePictureFailure';

export type ImageProps = {
  /** A bundled file or a URL, which may be an SVG. */
  source: number | string | null | undefined;
  /** Description for screen readers, if it adds to the text beside the image. */
  label?: string;
  contentFit?: 'cover' | 'contain';
  /** Shown if there is no picture or it can't be loaded. */
  fallback?: ReactElement;
  style?: StyleProp<ImageStyle>;
};

export function Image({ source, label, fallback, style, ...rest }: ImageProps) {
  const { hasFailed, onError } = usePictureFailure(source);
  if (!source || hasFailed) return <View style={style as StyleProp<ViewStyle>}>{fallback}</View>;
  return (
    <ExpoImage
      {...rest}
      source={source}
      onError={onError}
      accessibilityLabel={label ?? ''}
      accessible={Boolean(label)}
      aria-hidden={!label}
      style={style}
    />
  );
}
