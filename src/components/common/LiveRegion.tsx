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
  /** What is read out to who can't see it, as soon as it comes. */
  text: string | undefined;
  /** What is seen, where that is more than the text. */
  children?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
};

/** Has a phone say it, after what is being said of the button that was pressed. */
export function announce(words: string) {
  // Browsers read out what changes in the page.
  if (Platform.OS === 'web') return;
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
}

/** News on the page that is open: what an answer was worth, what has failed, what was found. */
export function LiveRegion({ text, textStyle, ...props }: LiveRegionProps) {
  const { children = text && <Text style={textStyle}>{text}</Text>, ...view } = props;
  const isInFront = useIsInFront();
  // Browsers read out what changes in here, and what comes together with its frame only as an alert.
  const [role] = useState<Role | undefined>(text ? 'alert' : undefined);

  const tell = useEffectEvent((words: string) => {
    if (isInFront) announce(words);
  });
  useEffect(() => {
    // iPhones know no such frames, and Android is silent about new ones.
    if (text) tell(text);
  }, [text]);

  return (
    <View role={role} {...(Platform.OS === 'web' && { 'aria-live': 'polite' })} {...view}>
      {children}
    </View>
  );
}
