import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { colors } from '@/theme/theme';

type TilePictureProps = { source: string | null | undefined; style?: StyleProp<ViewStyle> };

/** A picture that fills its place; a quiet ground with a sign where there is none. */
export function TilePicture({ source, style }: TilePictureProps) {
  return (
    <View style={[styles.ground, style]}>
      {source ? (
        <Image source={source} contentFit="cover" style={styles.picture} />
      ) : (
        <Icon name="book" size={28} color={colors.silver} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    backgroundColor: shades.chip,
    borderRadius: 15,
    justifyContent: 'center',
    overflow: 'hidden',
    width: '100%',
  },
  picture: { height: '100%', width: '100%' },
});
