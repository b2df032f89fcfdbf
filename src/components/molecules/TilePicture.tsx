/*
 * Draws a picture that covers a rounded tile, cropping what does not fit, and gives the image a
 * tinted book icon as its fallback. The picture fills its box absolutely and so adds no height:
 * the caller's style, or what surrounds the tile, has to give one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/common/Icon';
import { Image, type ImageProps } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type TilePictureProps = Pick<ImageProps, 'source'> & { style?: StyleProp<ViewStyle> };

/** Replaces a missing lesson picture, in a tint of the company's colour. */
function NoPicture() {
  // One colour serves twice: at full strength for the icon and, through the tint layer, at 0.15
  // opacity behind it. The challenge colour is the default.
  const color = useBrand()((s) => s.general.buttons.primary.backgroundColor, colors.challenge);
  return (
    <View style={styles.none}>
      <View style={[StyleSheet.absoluteFill, styles.tint, { backgroundColor: color }]} />
      <Icon name="book" size={32} color={color} />
    </View>
  );
}

/** A picture that fills its tile. */
export function TilePicture({ source, style }: TilePictureProps) {
  return (
    <View style={[styles.background, style]}>
      <Image
        source={source}
        contentFit="cover"
        fallback={<NoPicture />}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * Hidden overflow is what cuts the picture to the rounded corners, as the radius belongs to the
 * box and not to the image.
 */
const styles = StyleSheet.create({
  background: {
    backgroundColor: shades.chip,
    borderRadius: 15,
    overflow: 'hidden',
    width: '100%',
  },
  none: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  tint: { opacity: 0.15 },
});
