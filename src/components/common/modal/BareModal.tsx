import type { ReactNode } from 'react';
import {
  type FocusEvent,
  Modal as NativeModal,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useBackPress } from '@/platform/useBackPress';
import { usePageFocus } from '@/platform/usePageFocus';
import { colors } from '@/theme/theme';
import { useIgnoreEarlyPress } from '@/utils/useIgnoreEarlyPress';
import { useIsStable } from '@/utils/useIsStable';
import { BackgroundContext } from '../background';
import { FormContext } from '../Form';
import { KeyboardRoom } from '../keyboard/KeyboardRoom';
import { PageStatusBar } from '../PageStatusBar';
import { shades } from '../shades';
import { useIsInFront } from '../useIsInFront';
import { ModalQueue } from './ModalQueue';
import { useCountModal } from './openModals';
import { SlideUp } from './SlideUp';

export type ModalProps = {
  isVisible: boolean;
  /** Called by Back, by Escape and by a press beside the panel. */
  onClose: () => void;
  /** What the modal is about, for screen readers. */
  label: string;
  children: ReactNode;
  /** `sheet`: at the bottom of the screen, over the whole width. */
  placement?: 'center' | 'sheet';
  /** A press beside the panel does not close it. */
  staysOpen?: boolean | undefined;
  style?: StyleProp<ViewStyle>;
};

function Panel({
  isVisible,
  placement,
  children,
  style,
}: Omit<ModalProps, 'onClose' | 'label' | 'staysOpen'>) {
  const content = (
    <BackgroundContext value={colors.white}>
      <FormContext value={null}>{children}</FormContext>
    </BackgroundContext>
  );
  // Hide the focus of the modal's fields from the page below, which would scroll to them.
  const onFocus = (event: FocusEvent) => event.stopPropagation();
  return placement === 'sheet' ? (
    <SlideUp isVisible={isVisible} onFocus={onFocus} style={[styles.sheet, style]}>
      {content}
    </SlideUp>
  ) : (
    <View onFocus={onFocus} style={[styles.card, style]}>
      {content}
    </View>
  );
}

/** For touch and mouse only: keyboards and screen readers close the modal in other ways. */
function Backdrop({ onPress }: { onPress: (() => void) | undefined }) {
  // The second half of a double tap must not close the modal that the first has opened.
  const unlessEarly = useIgnoreEarlyPress(useIsStable(true));
  return (
    <Pressable
      accessible={false}
      aria-hidden
      {...UNREACHED}
      onPress={onPress && unlessEarly(onPress)}
      style={styles.backdrop}
    />
  );
}

/**
 * The frame of `Modal` and `Dialog`. It hides while another page is in front, as a tapped
 * notification may open one: phones would show that page under the modal.
 */
export function BareModal({ onClose, label, staysOpen, ...panel }: ModalProps) {
  const isInFront = useIsInFront();
  const isWanted = panel.isVisible && isInFront;
  useCountModal(isWanted);
  const frame = usePageFocus(isWanted);
  // In browsers, `onRequestClose` only reports Escape, not Back.
  useBackPress(isWanted ? onClose : undefined);
  return (
    <ModalQueue isWanted={isWanted}>
      {(turn) => (
        <NativeModal
          {...turn}
          transparent
          animationType="fade"
          onRequestClose={onClose}
          aria-label={label}
        >
          <PageStatusBar on={colors.black} />
          <KeyboardRoom>
            <View ref={frame} style={[styles.screen, panel.placement === 'sheet' && styles.foot]}>
              <Backdrop onPress={staysOpen ? undefined : onClose} />
              <Panel {...panel} />
            </View>
          </KeyboardRoom>
        </NativeModal>
      )}
    </ModalQueue>
  );
}

/**
 * Takes the backdrop out of the tab order. In browsers, -1 would give it the modal's first focus,
 * and screen readers would say nothing.
 */
const UNREACHED: object = { tabIndex: Platform.OS === 'web' ? null : -1 };

const styles = StyleSheet.create({
  screen: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  foot: { justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: shades.backdrop },
  card: {
    backgroundColor: colors.white,
    borderRadius: 20,
    maxHeight: '90%',
    maxWidth: 480,
    padding: 25,
    width: '90%',
  },
  sheet: {
    backgroundColor: colors.white,
    borderTopLeftRadius: 25,
    borderTopRightRadius: 25,
    maxHeight: '80%',
    maxWidth: 600,
    paddingTop: 20,
    width: '100%',
  },
});
