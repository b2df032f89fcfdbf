import { type ComponentProps, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  AccessibilityInfo,
  Platform,
  type Role,
  type StyleProp,
  type TextStyle,
  View,
} from 'react-native';
import { Text } from './Text';
import { useIsInFront } from './useIsInFront';

type LiveRegionProps = Omit<ComponentProps<typeof View>, 'aria-live' | 'role'> & {
  /** Text that screen readers read out as soon as it changes. */
  text: string | undefined;
  /** What is shown, if it is more than the text. */
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
};

/** Makes a phone's screen reader say something, after what it is saying now. */
export function announce(words: string) {
  // Browsers read out live regions themselves.
  if (Platform.OS === 'web') return;
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
}

/** Text on the open page that is read out when it changes, such as a result or an error. */
export function LiveRegion({ text, textStyle, ...props }: LiveRegionProps) {
  const { children = text && <Text style={textStyle}>{text}</Text>, ...view } = props;
  const isInFront = useIsInFront();
  // Browsers read out later changes. A text that is there from the start must be an alert.
  const [role] = useState<Role | undefined>(text ? 'alert' : undefined);

  const tell = useEffectEvent((words: string) => {
    if (isInFront) announce(words);
  });
  useEffect(() => {
    // iOS has no live regions, and Android ignores new ones.
    if (text) tell(text);
  }, [text]);

  return (
    <View role={role} {...(Platform.OS === 'web' && { 'aria-live': 'polite' })} {...view}>
      {children}
    </View>
  );
}
