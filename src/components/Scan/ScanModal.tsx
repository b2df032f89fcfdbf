import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/components/common/CloseButton';
import { Modal } from '@/components/common/Modal';
import { shades } from '@/components/common/shades';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';
import { BarcodeReader } from './BarcodeReader';

type ScanModalProps = {
  isVisible: boolean;
  onClose: () => void;
  /** Called for every code; to read only one, close the modal. */
  onBarCodeScanned: (code: string) => void;
};

/** Reads codes of any kind, on the whole screen. */
export function ScanModal({ isVisible, onClose, onBarCodeScanned }: ScanModalProps) {
  const { t } = useTexts();
  const { top } = useSafeAreaInsets();
  return (
    <Modal
      isVisible={isVisible}
      onClose={onClose}
      label={t('scan_title')}
      placement="sheet"
      style={styles.screen}
    >
      <BarcodeReader anyKind onRead={onBarCodeScanned} style={styles.reader} />
      <CloseButton
        size={50}
        color={colors.white}
        backgroundColor={shades.veil}
        onPress={onClose}
        style={[styles.close, { top: top + 20 }]}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: {
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    height: '100%',
    maxHeight: '100%',
    maxWidth: '100%',
    paddingTop: 0,
  },
  reader: { flex: 1 },
  close: { position: 'absolute', right: 20 },
});
