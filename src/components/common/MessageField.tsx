import type { Ref } from 'react';
import {
  StyleSheet,
  TextInput,
  type TextInputInstance,
  type TextInputProps,
  View,
} from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { FeatherButton } from './FeatherButton';
import { sendOnEnter } from './keyboard/sendOnEnter';
import { TOUCH_TARGET } from './Pressable';
import { shades } from './shades';
import { maxFontScale } from './text/fontScale';

type MessageFieldProps = Pick<TextInputProps, 'value' | 'onChangeText'> & {
  /** Doubles as the label for screen readers. */
  placeholder: string;
  /** Lets the parent focus the field. */
  ref?: Ref<TextInputInstance>;
  /** What the button does, for screen readers. */
  sendLabel: string;
  onSend: () => void;
  /** Blocks sending, not typing. */
  cannotSend?: boolean;
};

/** A message field that grows with its text, up to a few lines. The return key sends. */
export function MessageField({
  sendLabel,
  onSend,
  cannotSend = false,
  ...field
}: MessageFieldProps) {
  return (
    <View style={styles.row}>
      <TextInput
        maxFontSizeMultiplier={maxFontScale(16)}
        aria-label={field.placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        enterKeyHint="send"
        multiline
        placeholderTextColor={colors.grey}
        spellCheck={false}
        {...sendOnEnter(() => !cannotSend && onSend())}
        {...field}
        style={[styles.field, GROWS]}
      />
      <FeatherButton
        label={sendLabel}
        iconName="arrow-up"
        iconSize={30}
        size={TOUCH_TARGET}
        color={cannotSend ? colors.silver : colors.black}
        disabled={cannotSend}
        onPress={onSend}
        style={styles.button}
      />
    </View>
  );
}

/** Makes the field grow in browsers. On phones, all multiline fields do. */
const GROWS: object = { fieldSizing: 'content' };

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', flexDirection: 'row', gap: 6 },
  field: {
    backgroundColor: shades.chip,
    borderRadius: 20,
    color: colors.profil,
    flex: 1,
    fontFamily: fonts.gilroy.regular,
    fontSize: 16,
    lineHeight: 22,
    maxHeight: 126,
    minHeight: 60,
    minWidth: 0,
    paddingHorizontal: 18,
    paddingVertical: 19,
    textAlignVertical: 'top',
  },
  button: { backgroundColor: shades.chip, marginBottom: 8 },
});
