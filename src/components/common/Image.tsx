import { Image as ExpoImage } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';

export type ImageProps = {
  /** A file of the app, or an address: SVG addresses too. Nothing is drawn without one. */
  source: number | string | null | undefined;
  /** What it tells, where it tells more than the text beside it. */
  label?: string;
  /** Whether it fills its place or shows whole. */
  contentFit?: 'cover' | 'contain';
  style?: StyleProp<ImageStyle>;
};

export function Image({ source, label, ...rest }: ImageProps) {
  return (
    <ExpoImage
      {...rest}
      source={source || null}
      accessibilityLabel={label ?? ''}
      accessible={Boolean(label)}
      aria-hidden={!label}
    />
  );
}
