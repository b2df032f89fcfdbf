import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import { PinButton } from '@/components/Learning/PinButton';
import { LessonMedal } from '@/components/molecules/LessonMedal';
import { TilePicture } from '@/components/molecules/TilePicture';
import type { MedalCode } from '@/records/medal';
import { LESSON_TILE } from './lessonTile';
import { TileCaption } from './TileCaption';

type HomeCatCardProps = {
  name: string;
  brand: string | null | undefined;
  picture: string | null | undefined;
  onPress: () => void;
  medal?: MedalCode | undefined;
  /** Removes the lesson from the member's list. Its button replaces the medal. */
  onUnpin?: (() => Promise<void>) | undefined;
};

/** Tile that opens a lesson. */
export function HomeCatCard({ onPress, medal, onUnpin, ...lesson }: HomeCatCardProps) {
  return (
    <View>
      <Pressable namedByContent waits onPress={onPress} style={styles.tile}>
        <TilePicture source={lesson.picture} style={styles.picture} />
        <TileCaption name={lesson.name} brand={lesson.brand} />
        {!onUnpin && <LessonMedal medal={medal} size={28} top={6} right={6} />}
      </Pressable>
      {onUnpin && <PinButton name={lesson.name} onUnpin={onUnpin} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { gap: 8, height: LESSON_TILE.height },
  picture: { aspectRatio: 1 },
});
