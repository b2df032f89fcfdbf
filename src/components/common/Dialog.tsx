import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { Button } from './Button';
import { BareModal } from './modal/BareModal';
import { Pressable, TOUCH_TARGET } from './Pressable';
import { Text } from './Text';

type DialogProps = {
  isVisible: boolean;
  title: string;
  /** A text under the title, or other content. */
  children?: ReactNode;
  confirm: string;
  onConfirm: () => void;
  /** Undefined: nothing to decide, so there is only the confirm button. */
  cancel?: string | undefined;
  onCancel: () => void;
  /** Replaces `onCancel` for Back, Escape and a press beside the dialog. */
  onClose?: () => void;
};

/** Asks the member to confirm something, or tells them something. */
export function Dialog({ isVisible, title, children, confirm, cancel, ...props }: DialogProps) {
  return (
    <BareModal
      isVisible={isVisible}
      onClose={props.onClose ?? props.onCancel}
      label={title || confirm}
    >
      {title !== '' && (
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      )}
      <ScrollView style={styles.body}>
        {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
      </ScrollView>
      <View style={styles.buttons}>
        {cancel && (
          <Pressable onPress={props.onCancel} style={styles.cancel} textStyle={styles.cancelText}>
            {cancel}
          </Pressable>
        )}
        <Button label={confirm} onPress={props.onConfirm} style={styles.confirm} />
      </View>
    </BareModal>
  );
}

const styles = StyleSheet.create({
  title: { color: colors.black, fontFamily: fonts.gilroy.bold, fontSize: 22, marginBottom: 20 },
  body: { flexGrow: 0, flexShrink: 1 },
  text: { color: colors.grey, fontSize: 15, lineHeight: 22 },
  buttons: {
    alignItems: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    justifyContent: 'space-evenly',
    marginTop: 20,
  },
  cancel: {
    justifyContent: 'center',
    maxWidth: '100%',
    minHeight: TOUCH_TARGET,
    paddingHorizontal: 15,
  },
  cancelText: { fontFamily: fonts.gilroy.bold, fontSize: 17, textAlign: 'center' },
  confirm: { flexShrink: 1 },
});
