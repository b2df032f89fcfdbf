import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { Pressable } from '@/components/common/Pressable';
import { Spinner } from '@/components/common/Spinner';
import { LessonMedal } from '@/components/molecules/LessonMedal';
import { TilePicture } from '@/components/molecules/TilePicture';
import { useTexts } from '@/localization/useTexts';
import type { MedalCode } from '@/records/medal';
import { colors, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';
import { LESSON_TILE } from './lessonTile';
import { TileWords } from './TileWords';

type HomeCatCardProps = {
  name: string;
  brand: string | null | undefined;
  picture: string | null | undefined;
  onPress: () => void;
  medal?: MedalCode | undefined;
  /** Takes the lesson off the member's list; offered in the place of the medal. */
  onUnpin?: (() => Promise<void>) | undefined;
};

function PinButton({ name, onUnpin }: { name: string; onUnpin: () => Promise<void> }) {
  const { t } = useTexts();
  const brand = useBrand();
  const [isWaiting, setIsWaiting] = useState(false);

  async function unpin() {
    setIsWaiting(true);
    await onUnpin();
    setIsWaiting(false);
  }

  if (isWaiting) return <Spinner style={[styles.pin, styles.waiting]} />;
  return (
    <FeatherButton
      label={`${t('home_popup_lesson_resume_bt')}: ${name}`}
      iconName="paperclip"
      size={PIN}
      color={brand((s) => s.learning.learning_networkBt_color, colors.profil)}
      backgroundColor={colors.white}
      onPress={unpin}
      style={styles.pin}
    />
  );
}

/** A lesson to open. */
export function HomeCatCard({ onPress, medal, onUnpin, ...lesson }: HomeCatCardProps) {
  return (
    <View>
      <Pressable namedByContent waits onPress={onPress} style={styles.tile}>
        <TilePicture source={lesson.picture} style={styles.picture} />
        <TileWords name={lesson.name} brand={lesson.brand} />
        {!onUnpin && <LessonMedal medal={medal} size={28} top={6} right={6} />}
      </Pressable>
      {onUnpin && <PinButton name={lesson.name} onUnpin={onUnpin} />}
    </View>
  );
}

const PIN = 30;

const styles = StyleSheet.create({
  tile: { gap: 8, height: LESSON_TILE.height },
  picture: { aspectRatio: 1 },
  pin: { height: PIN, position: 'absolute', right: 6, top: 6, width: PIN },
  waiting: { backgroundColor: colors.white, borderRadius: PIN, boxShadow: theme.shadow },
});
