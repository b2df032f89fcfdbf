import { Image as ExpoImage } from 'expo-image';
import type { ReactElement } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { usePictureFailure } from './usePictureFailure';

export type ImageProps = {
  /** A file of the app, or an address: SVG addresses too. */
  source: number | string | null | undefined;
  /** What it tells, where it tells more than the text beside it. */
  label?: string;
  /** Whether it fills its place or shows whole. */
  contentFit?: 'cover' | 'contain';
  /** Fills its place when there is no picture or it can't be loaded; else nothing does. */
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
