import { StyleSheet, View } from 'react-native';
import { useBattleLook } from '@/components/Battles/useBattleLook';
import { Title } from '@/components/common/Title';
import { useTextColor } from '@/components/common/useTextColor';
import { FrameControls } from '@/components/layout/FrameControls';
import { TITLE_MARGIN } from '@/components/layout/measures';
import { useIsNarrow } from '@/components/layout/useIsNarrow';
import { LearningProgressQuiz } from '@/components/Quiz/LearningProgressQuiz';
import { LearningQuizHeader } from '@/components/Quiz/LearningQuizHeader';
import { back } from '@/navigation/navigate';
import { colors } from '@/theme/theme';
import { duration } from '../duration';

type BattleQuizHeaderProps = {
  product: string | undefined;
  /** Time since the battle began. */
  seconds: number;
  /** Number of the question shown, from 1. */
  step: number;
  count: number;
};

/** The question's product, the member's time and progress. */
export function BattleQuizHeader({ product, seconds, step, count }: BattleQuizHeaderProps) {
  const { background, title, text } = useBattleLook();
  const isNarrow = useIsNarrow();
  const textColor = useTextColor();
  return (
    <View style={styles.head}>
      <View style={styles.words}>
        <LearningQuizHeader name={product} titleColor={title} textColor={text} />
      </View>
      <LearningProgressQuiz currentStep={step} steps={count} />
      {seconds > 0 && (
        <Title
          level={0}
          fontSize={isNarrow ? 14 : 18}
          color={textColor((s) => s.battle.color.battle_chrono_txt_color, colors.black, background)}
          label={duration(seconds)}
          style={styles.chrono}
        />
      )}
      <FrameControls onClose={() => back()} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 10, paddingBottom: 14, paddingTop: 14 },
  // Keeps clear of the timer and the close button.
  words: { paddingHorizontal: TITLE_MARGIN },
  chrono: { fontVariant: ['tabular-nums'], left: 20, position: 'absolute', top: 20 },
});
