import { StyleSheet } from 'react-native';
import { Button } from '@/components/common/Button';
import { FadingFooter } from '@/components/layout/FadingFooter';
import { useTexts } from '@/localization/useTexts';

type LearningFixedButtonsProps = {
  onQuiz?: (() => void) | undefined;
  /** No page passes this: the video is at the top of the page. */
  onVideo?: (() => void) | undefined;
  isVideoSeen?: boolean;
};

/** Floating buttons for the next step of a lesson. */
export function LearningFixedButtons({ onQuiz, onVideo, isVideoSeen }: LearningFixedButtonsProps) {
  const { t } = useTexts();
  const look = { padding: 16, style: styles.button };
  return (
    <FadingFooter>
      {onVideo && (
        <Button
          {...look}
          kind="secondary"
          label={t(isVideoSeen ? 'learning_buttons_reply' : 'learning_buttons_video')}
          onPress={onVideo}
        />
      )}
      {onQuiz && <Button {...look} label={t('learning_buttons_quizz')} onPress={onQuiz} />}
    </FadingFooter>
  );
}

const styles = StyleSheet.create({ button: { flexGrow: 1, flexShrink: 1 } });
