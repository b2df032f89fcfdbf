import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { useReducedMotion } from '@/utils/useReducedMotion';
import { LiveRegion } from './LiveRegion';
import { Text } from './Text';

type TypingTextProps = {
  fullText: string;
  style?: StyleProp<TextStyle>;
};

/** Pause after a punctuation mark, in milliseconds. */
const PAUSE = 500;

/** Types a text, one character per frame. A tap shows all of it, and so does reduced motion. */
export function TypingTextAdvanced({ fullText, style }: TypingTextProps) {
  const isStill = useReducedMotion();
  const [length, setLength] = useState(0);
  const [isDone, setIsDone] = useState(false);
  const [hasCursor, setHasCursor] = useState(true);
  const isTyping = !isDone && !isStill;

  useEffect(() => {
    if (!isTyping) return;
    let position = 0;
    let frame = 0;
    let pause: ReturnType<typeof setTimeout> | undefined;
    const next = () => {
      frame = requestAnimationFrame(type);
    };
    function type() {
      if (position >= fullText.length) return setIsDone(true);
      // Take whole characters: half an emoji would flash as a box.
      const character = String.fromCodePoint(fullText.codePointAt(position) ?? 0);
      position += character.length;
      setLength(position);
      if ('.,!?'.includes(character)) pause = setTimeout(next, PAUSE);
      else next();
    }
    next();
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(pause);
    };
  }, [fullText, isTyping]);

  useEffect(() => {
    if (!isTyping) return;
    const timer = setInterval(() => setHasCursor((had) => !had), 500);
    return () => clearInterval(timer);
  }, [isTyping]);

  return (
    // Not a button: screen readers read out the whole text anyway.
    <LiveRegion
      text={fullText}
      // Browsers read out the text once typing has ended.
      aria-busy={isTyping}
      onStartShouldSetResponder={() => isTyping}
      onResponderRelease={() => setIsDone(true)}
    >
      <Text accessibilityLabel={fullText} style={style}>
        {isTyping ? fullText.slice(0, length) + (hasCursor ? '|' : '') : fullText}
      </Text>
    </LiveRegion>
  );
}
