import { Animated, StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { TilePicture } from '@/components/molecules/TilePicture';
import { type CollapsingHeader, keepCentered } from './collapse';

type PicturePageProps = {
  source: string;
  /** Picture to show until `source` has loaded. */
  before: string | undefined;
  header: CollapsingHeader;
};

/** One of the product's pictures, from edge to edge. */
export function PicturePage({ source, before, header }: PicturePageProps) {
  const translateY = keepCentered(header);
  return (
    <View style={{ height: header.height, width: header.width }}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
        <Image source={before} style={StyleSheet.absoluteFill} />
        <Image
          source={source}
          fallback={<TilePicture source={before} style={styles.none} />}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ none: { borderRadius: 0, height: '100%' } });
