import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';

type ImageProps = Omit<ExpoImageProps, 'source' | 'alt' | 'accessible' | 'accessibilityLabel'> & {
  /** A file of the app, or an address: SVG addresses too. Nothing is drawn without one. */
  source: number | string | null | undefined;
  /** What it tells, where it tells more than the text beside it. */
  label?: string;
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
