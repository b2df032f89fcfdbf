import { StyleSheet, View } from 'react-native';
import { SlideUp } from '@/components/common/modal/SlideUp';
import { Outcome } from '@/components/common/Outcome';
import { SemiButton } from '@/components/common/SemiButton';
import { whenVisible } from '@/components/common/whenVisible';
import { useIgnoreEarlyPress } from '@/utils/useIgnoreEarlyPress';
import { useIsStable } from '@/utils/useIsStable';

export interface DockedButtonConfig {
  label: string;
  action?: () => void;
  disabled?: boolean;
  loading?: boolean;
  /** The form is being sent: the page is read-only until the answer is in. */
  isSending?: boolean;
  /** For a button that comes and goes: it keeps its space while hidden, then rises. */
  isHidden?: boolean;
  /** Ignores taps for a moment without looking disabled. */
  ignoresTaps?: boolean;
  /** Result of the action, shown above the button. */
  outcome?: { text: string; isGood: boolean } | undefined;
}

type DockedButtonProps = DockedButtonConfig & {
  /** Space kept free for the phone and the tab bar. */
  bottom: number;
  /** Called with the height of the content that the button covers. */
  onCover: (height: number) => void;
};

/** Height without the space below, if the label fits on one line. */
export const BUTTON = 60;

/** Taps are ignored while the button rises. Keep it short: some answers are timed. */
const RISE_MS = 250;

/** Height of the rounded corners, which overlap the content. */
const CORNER = 25;

/** A screen's main action, docked at the bottom. */
export function DockedButton({
  isHidden,
  ignoresTaps,
  bottom,
  onCover,
  ...props
}: DockedButtonProps) {
  const { label, action, disabled, isSending, loading = isSending, outcome } = props;
  const hasRisen = useIsStable(isHidden ?? false, RISE_MS);
  const unlessEarly = useIgnoreEarlyPress(!ignoresTaps);
  const button = (
    <SemiButton
      label={label}
      onPress={action && unlessEarly(action)}
      disabled={disabled || isHidden}
      loading={loading}
      style={[
        styles.button,
        { paddingBottom: 20 + bottom },
        (isHidden || ignoresTaps) && styles.noTaps,
      ]}
    />
  );
  const comesAndGoes = isHidden !== undefined;
  return (
    <View
      onLayout={whenVisible(({ height }) => onCover(comesAndGoes ? height : CORNER))}
      style={[comesAndGoes ? styles.over : styles.below, isHidden && styles.hidden]}
    >
      {isHidden && <View aria-hidden>{button}</View>}
      {isHidden === false && <SlideUp isVisible>{button}</SlideUp>}
      {!comesAndGoes && button}
      {/* Catches a double tap on the answer that made the button appear. */}
      {!isHidden && !hasRisen && <View style={StyleSheet.absoluteFill} />}
      <Outcome text={outcome?.text} isGood={outcome?.isGood ?? false} style={styles.outcome} />
    </View>
  );
}

const styles = StyleSheet.create({
  below: { marginTop: -CORNER },
  over: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  hidden: { opacity: 0, pointerEvents: 'none' },
  button: { position: 'relative' },
  noTaps: { pointerEvents: 'none' },
  outcome: {
    bottom: '100%',
    left: 20,
    paddingBottom: 10,
    pointerEvents: 'none',
    position: 'absolute',
    right: 20,
  },
});
