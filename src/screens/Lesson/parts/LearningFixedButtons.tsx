import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/components/common/Button';
import { GUTTER, WIDEST } from '@/components/layout/measures';
import { useTexts } from '@/localization/useTexts';
import { colors } from '@/theme/theme';

type LearningFixedButtonsProps = {
  /** Left out where the lesson has no video, or where it was watched. */
  onVideo?: (() => void) | undefined;
  onQuiz?: (() => void) | undefined;
};

/** The next step of a lesson, always at hand; beside it the one after that. */
export function LearningFixedButtons({ onVideo, onQuiz }: LearningFixedButtonsProps) {
  const { t } = useTexts();
  const later = { backgroundColor: colors.white, color: colors.profil };
  // The page fades out behind them, down to the phone's own foot.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { marginBottom: -bottom, paddingBottom: GAP + bottom }]}>
      <View style={styles.row}>
        {onVideo && (
          <Button
            label={t('learning_buttons_video')}
            onPress={onVideo}
            padding={16}
            style={styles.next}
          />
        )}
        {onQuiz && (
          <Button
            label={t('learning_buttons_quizz')}
            onPress={onQuiz}
            padding={16}
            {...(onVideo && later)}
            style={onVideo ? styles.later : styles.next}
          />
        )}
      </View>
    </View>
  );
}

const GAP = 14;

const styles = StyleSheet.create({
  bar: {
    backgroundImage: 'linear-gradient(to bottom, rgba(255, 255, 255, 0), white 45%)',
    alignItems: 'center',
    paddingHorizontal: GUTTER,
    paddingTop: 34,
    pointerEvents: 'box-none',
    width: '100%',
  },
  row: { flexDirection: 'row', gap: 12, maxWidth: WIDEST - 2 * GUTTER, width: '100%' },
  next: { flexGrow: 1, flexShrink: 1 },
  later: { flexShrink: 1 },
});
