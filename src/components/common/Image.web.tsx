import { Asset } from 'expo-asset';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { ImageProps } from './Image';

/** The browser's own way to show a picture, a tenth of the size of the phones' library. */
export function Image({ source, label, contentFit = 'cover', style }: ImageProps) {
  const address = typeof source === 'number' ? Asset.fromModule(source).uri : source;
  return (
    <View aria-hidden={!label} style={[{ overflow: 'hidden' }, style as StyleProp<ViewStyle>]}>
      {address && (
        <img
          src={address}
          alt={label ?? ''}
          draggable={false}
          style={{ height: '100%', objectFit: contentFit, position: 'absolute', width: '100%' }}
        />
      )}
    </View>
  );
}
