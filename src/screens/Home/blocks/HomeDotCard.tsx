import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { Icon } from '@/components/common/Icon';
import { Pressable } from '@/components/common/Pressable';
import { shades } from '@/components/common/shades';
import { TilePicture } from '@/components/molecules/TilePicture';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LESSON_TILE } from './lessonTile';
import { TileCaption } from './TileCaption';

type HomeDotCardProps = {
  name: string;
  brand: string;
  picture: string | undefined;
  onPress: () => void;
  /** Opens the lesson's menu. */
  onPressMenu: () => void;
};

/** Tile of a lesson that the member has started. */
export function HomeDotCard({ name, brand, picture, ...props }: HomeDotCardProps) {
  const { t } = useTexts();
  const color = useBrand()((s) => s.home.section.home_section_play_color, colors.white);
  return (
    <View style={styles.tile}>
      <Pressable label={`${name}, ${brand}`} waits onPress={props.onPress}>
        <TilePicture source={picture} style={styles.picture} />
        <View style={styles.middle}>
          <View style={[styles.ring, { borderColor: color }]}>
            <Icon name="play" size={21} color={color} filled style={styles.play} />
          </View>
        </View>
      </Pressable>
      <View style={styles.foot}>
        {/* The label of the button above already says this. */}
        <View aria-hidden style={styles.words}>
          <TileCaption name={name} brand={brand} />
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
  tile: { gap: 8, ...LESSON_TILE },
  picture: { aspectRatio: 1 },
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
    height: 46,
    justifyContent: 'center',
    width: 46,
  },
  // Makes the play triangle look centred.
  play: { marginLeft: 3 },
  foot: { flexDirection: 'row', gap: 2 },
  words: { flex: 1 },
});
