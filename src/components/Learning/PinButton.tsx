import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { legible } from '@/components/common/legible';
import { Spinner } from '@/components/common/Spinner';
import { useTexts } from '@/localization/useTexts';
import { colors, theme } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type PinButtonProps = {
  /** Of the lesson. */
  name: string;
  onUnpin: () => Promise<void>;
};

/** Takes a lesson off the member's list: in the corner of its card, beside what opens it. */
export function PinButton({ name, onUnpin }: PinButtonProps) {
  const { t } = useTexts();
  const color = useBrand()((s) => s.learning.learning_networkBt_color, colors.profil);
  const [isWaiting, setIsWaiting] = useState(false);

  async function unpin() {
    setIsWaiting(true);
    await onUnpin();
    setIsWaiting(false);
  }

  if (isWaiting) return <Spinner on={colors.white} style={[styles.pin, styles.waiting]} />;
  return (
    <FeatherButton
      label={`${t('home_popup_lesson_resume_bt')}: ${name}`}
      iconName="paperclip"
      size={SIZE}
      color={legible(color, colors.white)}
      backgroundColor={colors.white}
      onPress={unpin}
      style={styles.pin}
    />
  );
}

const SIZE = 30;

const styles = StyleSheet.create({
  pin: { height: SIZE, position: 'absolute', right: 6, top: 6, width: SIZE },
  waiting: { backgroundColor: colors.white, borderRadius: SIZE, boxShadow: theme.shadow },
});
