import { Asset } from 'expo-asset';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageProps } from './Image';
import { usePictureFailure } from './usePictureFailure';

/** A plain `img`: the phones' library would be ten times as large. */
export function Image({ source, label, contentFit = 'cover', fallback, style }: ImageProps) {
  const { hasFailed, onError } = usePictureFailure(source);
  const address = typeof source === 'number' ? Asset.fromModule(source).uri : source;
  return (
    <View aria-hidden={!label} style={[{ overflow: 'hidden' }, style as StyleProp<ViewStyle>]}>
      {address && !hasFailed ? (
        <img
          src={address}
          alt={label ?? ''}
          draggable={false}
          onError={onError}
          style={{ height: '100%', objectFit: contentFit, position: 'absolute', width: '100%' }}
        />
      ) : (
        fallback
      )}
    </View>
  );
}
