import { StyleSheet, View } from 'react-native';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { Text } from '@/components/common/Text';
import { colorGenerator } from '@/records/values';
import { colors, fonts } from '@/theme/theme';

type NamedPictureProps = {
  name: string;
  logo: string | undefined;
  color?: string | undefined;
  /** It heads the screen. */
  isTitle?: boolean;
};

/** The picture of a group of categories, with its name over it. */
export function NamedPicture({ name, logo, color, isTitle = false }: NamedPictureProps) {
  return (
    <View
      style={[StyleSheet.absoluteFill, { backgroundColor: colorGenerator(color) ?? colors.profil }]}
    >
      <Image source={logo} style={StyleSheet.absoluteFill} />
      <View style={styles.veil}>
        <Text {...(isTitle && { role: 'heading', 'aria-level': 1 })} style={styles.name}>
          {name}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: shades.tint, flex: 1, justifyContent: 'center', padding: 16 },
  name: {
    color: colors.white,
    fontFamily: fonts.gilroy.bold,
    fontSize: 25,
    lineHeight: 30,
    textAlign: 'center',
    textShadowColor: shades.veil,
    textShadowOffset: { height: 2, width: 0 },
    textShadowRadius: 10,
  },
});
