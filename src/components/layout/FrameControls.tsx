import { StyleSheet, View } from 'react-native';
import { useBackground } from '@/components/common/background';
import { FeatherButton } from '@/components/common/FeatherButton';
import type { IconName } from '@/components/common/icons';
import { legible } from '@/components/common/legible';
import { Spinner } from '@/components/common/Spinner';
import { SendingContext } from '@/components/common/sendingContext';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { isColorLight } from '@/utils/isColorLight';

export interface FrameControlsProps {
  /** A cross at the top right. */
  onClose?: (() => void) | undefined;
  /** Colour of the cross, if the company sets one. */
  closeColor?: string | undefined;
  /** A chevron at the top left. */
  onBack?: (() => void) | undefined;
  /** Another button at the top: on the right if there is a Back button, otherwise on the left. */
  tool?: { label: string; iconName: IconName; onPress: () => void } | undefined;
  /** A large spinner at the top, while the screen waits for something. */
  isLoading?: boolean | undefined;
}

/** Background of the buttons: white icons stand out on it over any page, even a white one. */
const DISC = 'rgba(0, 0, 0, 0.45)';
/** What `DISC` looks like over a white and over a black page. */
const DISCS = { light: '#8C8C8C', dark: '#000000' };
const SIZE = 45;
const EDGE = 10;

/** The frame's own buttons and spinner, over the top of the content. */
export function FrameControls({ onClose, onBack, tool, isLoading, ...props }: FrameControlsProps) {
  const { closeColor = colors.white } = props;
  const disc = DISCS[isColorLight(useBackground()) ? 'light' : 'dark'];
  const { t } = useTexts();
  const look = { size: SIZE, iconSize: 30, color: colors.white, backgroundColor: DISC };
  return (
    // Closing and going back always work.
    <SendingContext value={false}>
      {isLoading && (
        <View style={styles.spinner}>
          <Spinner size="large" />
        </View>
      )}
      {onBack && (
        <FeatherButton
          {...look}
          label={t('common_back')}
          iconName="chevron-left"
          onPress={onBack}
          style={[styles.button, { left: EDGE }]}
        />
      )}
      {tool && (
        <FeatherButton
          {...look}
          iconSize={24}
          {...tool}
          style={[styles.button, onBack ? { right: EDGE } : { left: EDGE }]}
        />
      )}
      {onClose && (
        <FeatherButton
          {...look}
          label={t('common_close')}
          color={legible(closeColor, disc)}
          iconName="x"
          onPress={onClose}
          style={[styles.button, { right: EDGE }]}
        />
      )}
    </SendingContext>
  );
}

const styles = StyleSheet.create({
  button: { boxShadow: 'none', position: 'absolute', top: EDGE, zIndex: 10 },
  // Over the Back button, if there is one: the title begins right beside it.
  spinner: {
    alignItems: 'center',
    height: SIZE,
    justifyContent: 'center',
    left: EDGE,
    pointerEvents: 'none',
    position: 'absolute',
    top: EDGE,
    width: SIZE,
    zIndex: 11,
  },
});
