import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '@/theme/theme';
import { Image } from './Image';
import { shades } from './shades';

type RoundedIconProps = {
  source: number | string | null | undefined;
  /** Description for screen readers, if no text beside the picture says it. */
  label?: string;
  size: number;
  /** Makes the picture half as large as the disc. */
  isSmallIcon?: boolean;
  /** Lightens the disc a little under the picture. */
  withFilter?: boolean;
  backgroundColor?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A picture in a coloured disc. */
export function RoundedIcon({ source, label, size, isSmallIcon, ...props }: RoundedIconProps) {
  const { withFilter = true, backgroundColor, style } = props;
  const disc = { borderRadius: size / 2, height: size, width: size };
  const side = isSmallIcon ? size / 2 : size;
  return (
    <View style={[styles.disc, disc, { backgroundColor }, style]}>
      {withFilter && <View style={[styles.glaze, disc]} />}
      <Image
        source={source}
        label={label}
        contentFit="contain"
        style={{ height: side, width: side }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', boxShadow: theme.shadow, justifyContent: 'center' },
  glaze: { backgroundColor: shades.glaze, position: 'absolute' },
});
