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
  /** Since the battle began. */
  seconds: number;
  /** The question shown, from 1. */
  step: number;
  count: number;
};

/** What the question is about, how long the member has taken and how far they are. */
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
  // Between the chrono and the cross.
  words: { paddingHorizontal: TITLE_MARGIN },
  chrono: { fontVariant: ['tabular-nums'], left: 20, position: 'absolute', top: 20 },
});
