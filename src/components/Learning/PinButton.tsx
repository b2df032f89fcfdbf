/*
 * Places a paperclip button over the top right corner of its parent and hands it the caller's
 * asynchronous handler.
 */
import { StyleSheet } from 'react-native';
import { FeatherButton } from '@/components/common/FeatherButton';
import { legible } from '@/components/common/legible';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { useBrand } from '@/theme/useBrand';

type PinButtonProps = {
  /** The lesson's name. */
  name: string;
  onUnpin: () => Promise<void>;
};

/** Takes a lesson off the member's list, in the corner of its card. */
export function PinButton({ name, onUnpin }: PinButtonProps) {
  const { t } = useTexts();
  // The button is white, so the brand's colour is checked against white before use.
  const color = useBrand()((s) => s.learning.learning_networkBt_color, colors.profil);
  return (
    <FeatherButton
      label={`${t('home_popup_lesson_resume_bt')}: ${name}`}
      iconName="paperclip"
      size={SIZE}
      color={legible(color, colors.white)}
      backgroundColor={colors.white}
      waits
      onPress={onUnpin}
      style={styles.pin}
    />
  );
}

/**
 * The component reads this only when it renders, but `styles` reads it while the module loads, so
 * it must stay above `styles`.
 */
const SIZE = 30;

const styles = StyleSheet.create({
  pin: { height: SIZE, position: 'absolute', right: 6, top: 6, width: SIZE },
});
