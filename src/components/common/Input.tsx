import { useContext, useEffect, useState } from 'react';
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { useTexts } from '@/localization/useTexts';
import { isComputer } from '@/platform/isComputer';
import { colors, fonts } from '@/theme/theme';
import { isColorLight } from '@/utils/isColorLight';
import { type InputKind, inputKinds } from './field/inputKinds';
import { useFormField } from './field/useFormField';
import { Icon } from './Icon';
import type { IconName } from './icons';
import { Outcome } from './Outcome';
import { Pressable, TOUCH_TARGET } from './Pressable';
import { SendingContext } from './sendingContext';
import { shades } from './shades';
import { Text } from './Text';
import { maxFontScale } from './text/fontScale';
import { useCurrentFault } from './useCurrentFault';

export type InputProps = Omit<TextInputProps, 'style' | 'autoCorrect' | 'multiline'> & {
  /** What the field is for: see `inputKinds`. */
  kind?: InputKind;
  label?: string;
  labelColor?: string;
  color?: string;
  backgroundColor?: string;
  width?: number;
  isTextarea?: boolean;
  /** A text area for a few short lines. */
  isLow?: boolean;
  /** `true`: accepted; absent or `null`: not judged yet; anything else: refused. */
  isValid?: boolean | string | null | undefined;
  /** Focuses the field when it is refused, as it may be off-screen. */
  focusOnFault?: boolean;
  /** Why the text was refused, or that it was accepted. Hidden until the text is judged. */
  feedback?: string | undefined;
  /** Called by a press on the tick or cross of a judged field; usually empties it. */
  onReset?: (() => void) | undefined;
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
};

/** A text field that shows whether its text was accepted. */
export function Input({ kind, label, labelColor, width, style, ...others }: InputProps) {
  const { feedback: newFeedback, ...props } = others;
  const { isValid, color = colors.white } = props;
  const feedback = useCurrentFault(newFeedback);
  const isJudged =
    isValid !== null && isValid !== undefined && (!newFeedback || feedback !== undefined);
  const resultColor = isJudged ? (isValid === true ? colors.battle : colors.live) : undefined;
  return (
    <View style={[styles.wrapper, width !== undefined && { width }, style]}>
      {label && <Text style={[styles.label, { color: labelColor ?? color }]}>{label}</Text>}
      <Field
        aria-label={label ?? props.placeholder}
        {...(kind && inputKinds[kind])}
        {...props}
        resultColor={resultColor}
      />
      <Outcome
        text={resultColor && feedback}
        isGood={isValid === true}
        style={[styles.feedback, resultColor && feedback ? styles.apart : undefined]}
      />
    </View>
  );
}

/** The box with the text and its icons. `resultColor`: for "accepted" or "refused". */
function Field({ resultColor, isValid, onReset, icon, focusOnFault, ...props }: FieldProps) {
  const { isTextarea, isLow, secureTextEntry, ...others } = props;
  const { color = colors.white, backgroundColor = colors.input, ...field } = others;
  const [focused, setFocused] = useState(false);
  const [revealed, setRevealed] = useState(false);
  const { ref, inForm } = useFormField();
  const isSending = useContext(SendingContext);
  const needsFocus = focusOnFault && resultColor === colors.live;
  useEffect(() => {
    if (needsFocus) ref.current?.focus();
  }, [needsFocus, ref]);
  const { t } = useTexts();
  // Dark text means a white page, on which only a border shows the field.
  const isOnWhite = !isColorLight(color);
  const edge = isOnWhite ? colors.silver : 'transparent';
  const dark = resultColor === colors.live ? shades.refused : shades.accepted;
  const markColor = resultColor && (isOnWhite ? dark : resultColor);
  const borderColor = markColor ?? (focused ? color : edge);
  return (
    <View
      style={[
        styles.field,
        {
          backgroundColor: resultColor && !isOnWhite ? shades.judged : backgroundColor,
          borderColor,
        },
      ]}
    >
      <TextInput
        aria-invalid={resultColor === colors.live}
        maxFontSizeMultiplier={maxFontScale(16)}
        placeholderTextColor={isOnWhite ? colors.grey : shades.hint}
        multiline={isTextarea}
        numberOfLines={isTextarea ? 4 : undefined}
        // On a computer, keep the focus after Enter.
        {...(isComputer && { blurOnSubmit: false })}
        {...(!isTextarea && inForm)}
        {...field}
        readOnly={isSending || undefined}
        ref={ref}
        autoCorrect={false}
        secureTextEntry={secureTextEntry && !revealed}
        onFocus={(event) => {
          setFocused(true);
          inForm?.onFocus?.(event);
          field.onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          field.onBlur?.(event);
        }}
        style={[
          styles.text,
          isTextarea && [styles.textarea, isLow && styles.low],
          { color: isOnWhite ? color : (resultColor ?? color) },
          isSending && styles.sending,
        ]}
      />
      {secureTextEntry && (
        <Pressable
          label={revealed ? t('common_hide_password') : t('common_show_password')}
          onPress={() => setRevealed(!revealed)}
          style={styles.sign}
        >
          <Icon name={revealed ? 'eye-off' : 'eye'} size={20} color={markColor ?? color} />
        </Pressable>
      )}
      {icon && <Icon name={icon} size={20} color={color} style={styles.icon} />}
      {resultColor && (
        <Pressable label={t('common_clear')} onPress={onReset} style={styles.sign}>
          <Icon name={isValid === true ? 'check' : 'x'} size={20} color={markColor} />
        </Pressable>
      )}
    </View>
  );
}

type FieldProps = { resultColor: string | undefined } & Omit<
  InputProps,
  'kind' | 'label' | 'labelColor' | 'feedback' | 'width' | 'style'
>;

const styles = StyleSheet.create({
  wrapper: { width: '100%' },
  label: { fontFamily: fonts.gilroy.bold, fontSize: 16, marginBottom: 10 },
  field: {
    borderRadius: 15,
    borderWidth: 2,
    flexDirection: 'row',
    minHeight: 50,
  },
  text: {
    alignSelf: 'stretch',
    flex: 1,
    fontFamily: fonts.gilroy.regular,
    fontSize: 16,
    minWidth: 0,
    paddingHorizontal: 18,
    paddingVertical: 0,
  },
  textarea: { minHeight: 146, paddingVertical: 18, textAlignVertical: 'top' },
  low: { minHeight: 112, paddingVertical: 12 },
  sending: { opacity: 0.6 },
  icon: { alignSelf: 'center', marginRight: 18 },
  sign: { alignItems: 'center', height: 46, justifyContent: 'center', width: TOUCH_TARGET },
  feedback: { alignItems: 'flex-start' },
  apart: { marginTop: 10 },
});
