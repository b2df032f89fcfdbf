import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Pressable } from '@/components/common/Pressable';
import type { AnswerMark } from '@/utils/quizColorGenerator';
import { Moved, moveOf } from './Moved';
import { useAnswerColors } from './useAnswerColors';

type AnswerTileProps = {
  mark: AnswerMark;
  /** For screen readers, where the answer has no words. */
  label?: string | undefined;
  /** Takes no press any more. */
  isFinal: boolean;
  /** Only one answer can be chosen. */
  isOneOf?: boolean;
  onPress?: (() => void) | undefined;
  /** Gets the colours of the tile, and of what is written on it. */
  children: (color: string, backgroundColor: string) => ReactNode;
  /** Of the place that it takes among the others. */
  style?: StyleProp<ViewStyle>;
  tileStyle?: StyleProp<ViewStyle>;
};

/** An answer to be chosen. Once the choice is judged it moves, and takes its colour and sign. */
export function AnswerTile(answer: AnswerTileProps) {
  const { mark, label, isFinal, isOneOf, children, ...props } = answer;
  const { backgroundColor, color } = useAnswerColors()(mark);
  const frame = mark === 'missed' ? color : backgroundColor;
  return (
    <Moved move={moveOf(mark)} style={props.style}>
      <Pressable
        role={isOneOf ? 'radio' : 'checkbox'}
        aria-checked={mark !== 'open' && mark !== 'missed'}
        {...(label ? { label } : { namedByContent: true })}
        disabled={isFinal}
        onPress={props.onPress}
        style={[styles.tile, { backgroundColor, borderColor: frame }, props.tileStyle]}
      >
        {children(color, backgroundColor)}
      </Pressable>
    </Moved>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    borderRadius: 20,
    borderWidth: 3,
    flexGrow: 1,
    justifyContent: 'center',
  },
});
