import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Modal as NativeModal,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '@/theme/theme';
import { FormContext } from './Form';
import { shades } from './shades';

type ModalProps = {
  isVisible: boolean;
  /** Asked for by a phone's Back button, by the Escape key and by a press beside the panel. */
  onClose: () => void;
  /** What it is about, for screen readers. */
  label: string;
  children: ReactNode;
  /** `sheet`: at the foot of the screen, as wide as it. */
  placement?: 'center' | 'sheet';
  style?: StyleProp<ViewStyle>;
};

/** A panel over the dimmed screen. */
export function Modal({ isVisible, onClose, label, placement = 'center', ...panel }: ModalProps) {
  return (
    <NativeModal
      visible={isVisible}
      transparent
      animationType="fade"
      onRequestClose={onClose}
      aria-label={label}
    >
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={[styles.screen, placement === 'sheet' && styles.foot]}
      >
        {/* For fingers and mice alone: the keyboard and screen readers have other ways out. */}
        <Pressable
          accessible={false}
          aria-hidden
          tabIndex={-1}
          onPress={onClose}
          style={styles.backdrop}
        />
        <View style={[placement === 'sheet' ? styles.sheet : styles.card, panel.style]}>
          {/* Its fields are no part of the form that it lies over. */}
          <FormContext value={null}>{panel.children}</FormContext>
        </View>
      </KeyboardAvoidingView>
    </NativeModal>
  );
}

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
