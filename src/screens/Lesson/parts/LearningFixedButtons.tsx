import { StyleSheet, View } from 'react-native';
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
  return (
    <View style={styles.bar}>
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
  );
}

const styles = StyleSheet.create({
  bar: {
    backgroundImage: 'linear-gradient(to bottom, rgba(255, 255, 255, 0), white 45%)',
    flexDirection: 'row',
    gap: 12,
    justifyContent: 'center',
    paddingBottom: 14,
    paddingHorizontal: GUTTER,
    paddingTop: 34,
    pointerEvents: 'box-none',
    width: '100%',
  },
  next: { flexGrow: 1, flexShrink: 1, maxWidth: WIDEST - 2 * GUTTER },
  later: { flexShrink: 1 },
});
