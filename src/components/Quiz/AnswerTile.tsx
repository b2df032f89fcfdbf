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
  /** Label for screen readers, if the answer has no words. */
  label?: string | undefined;
  /** The answer can't be changed any more: presses are ignored. */
  isFinal: boolean;
  /** The answer is chosen, although its mark doesn't say so. */
  isChosen?: boolean;
  /** Only one answer can be chosen. */
  isOneOf?: boolean;
  /** The tile has the same colour in every company until it is chosen. */
  isPlain?: boolean;
  /** Scrolls the answer into view, as choosing it does. */
  scrollsIntoView?: boolean;
  onPress?: (() => void) | undefined;
  /** Draws the answer in the given colours of text and tile. */
  children: (color: string, backgroundColor: string) => ReactNode;
  /** Style of the view around the tile. */
  style?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle>;
};

/** An answer to choose. Once judged, it is animated and changes its colour. */
export function AnswerTile(answer: AnswerTileProps) {
  const { mark, label, isChosen, isFinal, isOneOf, isPlain, scrollsIntoView, children, ...props } =
    answer;
  const colorsOf = useAnswerColors();
  const { backgroundColor, color } = isPlain && mark === 'open' ? quizColors.base : colorsOf(mark);
  const needsFrame =
    mark === 'chosen' && isAlike(backgroundColor, colorsOf('open').backgroundColor);
  const frame = mark === 'missed' || needsFrame ? colors.black : backgroundColor;
  const tile = useRef<HostInstance>(null);
  const reveal = useReveal();
  const show = useEffectEvent(() => reveal(tile.current, AROUND));
  // Scroll a chosen answer into view: the button that now appears may cover it.
  const shownAs = scrollsIntoView || mark === 'chosen' ? mark : undefined;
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

/** Space above and below an answer that is scrolled into view. */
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
