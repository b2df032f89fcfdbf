import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Title } from '@/components/common/Title';
import { flashes } from '@/theme/firstPictures';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

function NoPicture({ title }: { title: string }) {
  const brand = useBrand();
  const backgroundColor = brand((s) => s.general.buttons.primary.backgroundColor, colors.challenge);
  const color = brand((s) => s.general.buttons.primary.color, colors.white);
  return (
    <View style={[styles.none, { backgroundColor }]}>
      <Image source={flashes.light} contentFit="cover" style={StyleSheet.absoluteFill} />
      <Title label={title} level={0} fontSize={26} color={color} numberOfLines={4} />
    </View>
  );
}

type BannerPictureProps = {
  source: string | null | undefined;
  /** Shown if there is no picture. */
  title: string;
  style?: StyleProp<ViewStyle>;
};

export function BannerPicture({ source, title, style }: BannerPictureProps) {
  return (
    <View style={[styles.background, style]}>
      <Image
        source={source}
        contentFit="cover"
        fallback={<NoPicture title={title} />}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Visible while the picture loads.
  background: { backgroundColor: shades.bone, overflow: 'hidden' },
  none: { alignItems: 'center', flex: 1, justifyContent: 'center', padding: 30 },
});
