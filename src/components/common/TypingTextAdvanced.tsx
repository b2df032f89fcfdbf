import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { colors, fonts } from '@/theme/theme';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { Text } from './Text';

type TypingTextProps = {
  fullText: string;
  /** How long typing rests after a punctuation mark, in milliseconds. */
  pauseDuration?: number;
  /** The list that holds the text; it is kept scrolled to its end while the text grows. */
  flatListRef?: RefObject<{ scrollToEnd(options: { animated: boolean }): void } | null>;
};

/** Shows a text as if it were being typed; at once to members who want things still. */
export function TypingTextAdvanced(props: TypingTextProps) {
  const isStill = useReducedMotion();
  if (!isStill) return <Typing {...props} />;
  return (
    <Text aria-live="polite" style={styles.text}>
      {props.fullText}
    </Text>
  );
}

/** One character per frame. */
function Typing(props: TypingTextProps) {
  const { fullText, pauseDuration = 500, flatListRef } = props;
  const [length, setLength] = useState(0);
  const [isTyping, setIsTyping] = useState(true);
  const [hasCursor, setHasCursor] = useState(true);

  useEffect(() => {
    let position = 0;
    let frame = 0;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const next = () => {
      frame = requestAnimationFrame(type);
    };
    function type() {
      setIsTyping(position < fullText.length);
      if (position >= fullText.length) return;
      // Whole characters: half an emoji would flash as a box.
      const character = String.fromCodePoint(fullText.codePointAt(position) ?? 0);
      position += character.length;
      setLength(position);
      if ('.,!?'.includes(character)) pause = setTimeout(next, pauseDuration);
      else next();
    }
    next();
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(pause);
    };
  }, [fullText, pauseDuration]);

  const blink = useEffectEvent(() => {
    setHasCursor(!hasCursor);
    flatListRef?.current?.scrollToEnd({ animated: true });
  });
  useEffect(() => {
    if (!isTyping) return;
    const timer = setInterval(() => blink(), 500);
    return () => clearInterval(timer);
  }, [isTyping]);

  return (
    <Text
      // Read out once it is whole.
      aria-live="polite"
      aria-busy={isTyping}
      accessibilityLabel={fullText}
      style={styles.text}
    >
      {fullText.slice(0, length) + (isTyping && hasCursor ? '|' : '')}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    color: colors.black,
    fontFamily: fonts.gilroy.light,
    fontSize: 16,
    lineHeight: 24,
    padding: 0,
  },
});
