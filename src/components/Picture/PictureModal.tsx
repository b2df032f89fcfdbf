import { BlurView } from 'expo-blur';
import { useEffect, useRef, useState } from 'react';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/common/Button';
import { CloseButton } from '@/components/common/CloseButton';
import { LiveRegion } from '@/components/common/LiveRegion';
import { Modal } from '@/components/common/Modal';
import { shades } from '@/components/common/shades';
import { useTexts } from '@/localization/useTexts';
import { recordError } from '@/services/crashReports';
import { colors, fonts } from '@/theme/theme';
import { type Picture, type PictureSource, pickPicture } from './pickPicture';

export type { Picture };

type PictureModalProps = {
  isVisible: boolean;
  onPictureEdit: (picture: Picture) => void;
  onClose: () => void;
};

/** Takes a member's picture from the photo library or with the camera. */
export function PictureModal({ isVisible, onPictureEdit, onClose }: PictureModalProps) {
  const { t } = useTexts();
  const { top } = useSafeAreaInsets();
  const [problem, setProblem] = useState<'refused' | 'failed' | null>(null);

  /** False if the member closes the page while a picture is being read: it is then ignored. */
  const isWanted = useRef(isVisible);
  useEffect(() => {
    isWanted.current = isVisible;
  }, [isVisible]);

  function close() {
    setProblem(null);
    onClose();
  }

  async function pick(source: PictureSource) {
    setProblem(null);
    try {
      const picture = await pickPicture(source);
      if (picture === 'refused') setProblem('refused');
      else if (picture && isWanted.current) {
        onPictureEdit(picture);
        close();
      }
    } catch (error) {
      recordError(error);
      setProblem('failed');
    }
  }

  const isRefused = problem === 'refused';
  return (
    <Modal
      isVisible={isVisible}
      onClose={close}
      label={t('picture_modal_button_library')}
      style={styles.panel}
    >
      <View style={styles.background}>
        <BlurView intensity={40} tint="dark" style={StyleSheet.absoluteFill} />
        <View style={[StyleSheet.absoluteFill, styles.layer]} />
      </View>
      <CloseButton
        size={45}
        color={colors.white}
        backgroundColor={shades.veil}
        onPress={close}
        style={[styles.close, { top: EDGE + top }]}
      />
      {problem && (
        <LiveRegion
          text={t(isRefused ? 'picture_modal_authorize_description' : 'common_error')}
          textStyle={styles.news}
        />
      )}
      {isRefused && Platform.OS !== 'web' && (
        <Button
          kind="secondary"
          label={t('picture_modal_authorize_button')}
          onPress={() => void Linking.openSettings()}
        />
      )}
      <Button
        icon="image"
        label={t('picture_modal_button_library')}
        onPress={() => pick('library')}
        style={styles.choice}
      />
      <Button
        icon="camera"
        label={t('picture_modal_button_camera')}
        onPress={() => pick('camera')}
        style={styles.choice}
      />
    </Modal>
  );
}

const CLEAR = 'transparent';

/** Puts the close button exactly over the page's own. */
const EDGE = 10;

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    backgroundColor: CLEAR,
    borderRadius: 0,
    gap: 20,
    height: '100%',
    justifyContent: 'center',
    maxHeight: '100%',
    maxWidth: '100%',
    // A press beside the buttons closes the modal.
    pointerEvents: 'box-none',
    width: '100%',
  },
  background: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  layer: { backgroundColor: colors.profil, opacity: 0.9 },
  close: { position: 'absolute', right: EDGE },
  news: { color: colors.white, fontFamily: fonts.gilroy.bold, fontSize: 16, textAlign: 'center' },
  choice: { width: '80%' },
});
