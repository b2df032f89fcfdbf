import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { TilePicture } from './TilePicture';
import { TileWords } from './TileWords';

type HomeDotCardProps = {
  name: string;
  brand: string;
  picture: string | undefined;
  width: number;
  height: number;
  onPress: () => void;
  /** Asks for what else can be done with the lesson. */
  onPressMenu: () => void;
};

/** A lesson that has been begun. */
export function HomeDotCard({ name, brand, picture, width, height, ...props }: HomeDotCardProps) {
  const { t } = useTexts();
  const color = useBrand()((s) => s.home.section.home_section_play_color, colors.white);
  const ring = width * 0.36;
  return (
    <View style={[styles.tile, { height, width }]}>
      <Pressable label={`${name}, ${brand}`} onPress={props.onPress}>
        <TilePicture source={picture} style={{ height: height * 0.65 }} />
        <View style={styles.middle}>
          <View style={[styles.ring, { borderColor: color, height: ring, width: ring }]}>
            <Icon name="play" size={ring * 0.45} color={color} filled style={styles.play} />
          </View>
        </View>
      </Pressable>
      <View style={styles.foot}>
        <View style={styles.words}>
          <TileWords name={name} brand={brand} />
        </View>
        <FeatherButton
          label={`${t('common_more')}: ${name}`}
          iconName="more-vertical"
          size={24}
          iconSize={20}
          color={colors.grey}
          onPress={props.onPressMenu}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { gap: 8 },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ring: {
    alignItems: 'center',
    backgroundColor: shades.veil,
    borderRadius: 100,
    borderWidth: 2,
    justifyContent: 'center',
  },
  // The triangle's weight lies left of its middle.
  play: { marginLeft: 3 },
  foot: { flexDirection: 'row', gap: 2 },
  words: { flex: 1 },
});
