import { type ComponentProps, type ReactNode, useContext } from 'react';
import {
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { colors, theme } from '@/theme/theme';
import './press/byKeyboard';
import './press/webLook';
import { Spinner } from './Spinner';
import { SendingContext } from './sendingContext';
import { Text } from './Text';
import { useWaiting } from './useWaiting';

/** The smallest size that a finger hits reliably. */
export const TOUCH_TARGET = 44;

/**
 * The name for screen readers: a visible text or a `label`. `namedByContent` is for cards and rows
 * whose texts say it all, and are read out one by one.
 */
type AccessibleName =
  | { label: string; namedByContent?: false; children?: ReactNode }
  | { label?: undefined; namedByContent: true; children: ReactNode }
  | { label?: string; namedByContent?: false; children: string };

type Passed =
  | 'role'
  | 'disabled'
  | 'hitSlop'
  | 'onLayout'
  | 'onLongPress'
  | 'testID'
  | 'aria-busy'
  | 'aria-checked'
  | 'aria-expanded'
  | 'aria-selected';

type PressableProps = AccessibleName &
  Pick<NativePressableProps, Passed> & {
    onPress?: (() => void) | undefined;
    /** Shows a spinner until the promise of `onPress` settles. */
    waits?: boolean;
    activeOpacity?: number;
    /** Drawn size. Below `TOUCH_TARGET`, presses right beside the button count too. */
    size?: number;
    /** Draws the focus ring inside: around the button it would be cut off. */
    fillsFrame?: boolean;
    style?: StyleProp<ViewStyle>;
    pressedStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    ref?: ComponentProps<typeof NativePressable>['ref'];
  };

/** Draws the focus ring inside the button, in browsers only; see `webLook`. */
const RING_INSIDE: object = { dataSet: { ring: 'inside' } };

export function Pressable(props: PressableProps) {
  const {
    label,
    children,
    activeOpacity = 0.6,
    size = TOUCH_TARGET,
    fillsFrame,
    ...others
  } = props;
  const { style, pressedStyle, textStyle, role = 'button', namedByContent: _, ...more } = others;
  const { waits, onPress, ...rest } = more;
  const [isWaiting, press] = useWaiting(onPress);
  const isSending = useContext(SendingContext);
  const reach = Math.max(0, (TOUCH_TARGET - size) / 2);
  return (
    <NativePressable
      hitSlop={reach}
      {...rest}
      disabled={isSending || rest.disabled}
      // Don't pass on the event: the handler may take an argument of its own.
      onPress={onPress && (() => onPress())}
      {...(fillsFrame && RING_INSIDE)}
      {...(waits && { onPress: press, 'aria-busy': isWaiting })}
      role={role}
      aria-label={label}
      style={({ pressed }) => [
        style,
        pressed && [{ opacity: activeOpacity }, pressedStyle],
        isSending && styles.sending,
      ]}
    >
      {reach > 0 && <View style={{ position: 'absolute', inset: -reach }} />}
      {typeof children === 'string' ? <Text style={textStyle}>{children}</Text> : children}
      {waits && isWaiting && (
        <View style={styles.waiting}>
          <Spinner on={colors.white} style={styles.ring} />
        </View>
      )}
    </NativePressable>
  );
}

const styles = StyleSheet.create({
  sending: { opacity: 0.6 },
  waiting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  ring: { backgroundColor: colors.white, borderRadius: 20, boxShadow: theme.shadow, padding: 8 },
});
