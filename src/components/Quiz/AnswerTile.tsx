import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type HostInstance, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isAlike } from '@/components/common/legible';
import { Pressable } from '@/components/common/Pressable';
import { useReveal } from '@/components/common/reveal';
import { quizColors } from '@/theme/quizColors';
import { colors } from '@/theme/theme';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { AnimateOnce, moveOf } from './AnimateOnce';
import { useAnswerColors } from './useAnswerColors';

type AnswerTileProps = {
  mark: AnswerMark;
  /** For screen readers, where the answer has no words. */
  label?: string | undefined;
  /** Takes no press any more. */
  isFinal: boolean;
  /** Where its mark doesn't say so. */
  isChosen?: boolean;
  /** Only one answer can be chosen. */
  isOneOf?: boolean;
  /** Looks the same in every company until it is chosen. */
  isPlain?: boolean;
  /** Comes into sight, as it does when it is chosen. */
  isToSee?: boolean;
  onPress?: (() => void) | undefined;
  /** Gets the colours of the tile, and of what is written on it. */
  children: (color: string, backgroundColor: string) => ReactNode;
  /** Of the place that it takes among the others. */
  style?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle>;
};

/** An answer to be chosen. Once the choice is judged it moves, and takes its colour and sign. */
export function AnswerTile(answer: AnswerTileProps) {
  const { mark, label, isChosen, isFinal, isOneOf, isPlain, isToSee, children, ...props } = answer;
  const colorsOf = useAnswerColors();
  const { backgroundColor, color } = isPlain && mark === 'open' ? quizColors.base : colorsOf(mark);
  const isLost = mark === 'chosen' && isAlike(backgroundColor, colorsOf('open').backgroundColor);
  const frame = mark === 'missed' || isLost ? colors.black : backgroundColor;
  const tile = useRef<HostInstance>(null);
  const reveal = useReveal();
  const show = useEffectEvent(() => reveal(tile.current, AROUND));
  // The button that a choice brings may lie over it.
  const shownAs = isToSee || mark === 'chosen' ? mark : undefined;
  useEffect(() => {
    if (shownAs) show();
  }, [shownAs]);
  return (
    <AnimateOnce move={moveOf(mark)} style={props.style}>
      <Pressable
        ref={tile}
        role={isOneOf ? 'radio' : 'checkbox'}
        aria-checked={isChosen || (mark !== 'open' && mark !== 'missed')}
        {...(label ? { label } : { namedByContent: true })}
        disabled={isFinal}
        onPress={props.onPress}
        style={[styles.tile, { backgroundColor, borderColor: frame }, props.tileStyle]}
      >
        {children(color, backgroundColor)}
      </Pressable>
    </AnimateOnce>
  );
}

/** Left free above and below. */
const AROUND = 8;

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: 20,
    borderWidth: 3,
    flexGrow: 1,
    justifyContent: 'center',
  },
});
