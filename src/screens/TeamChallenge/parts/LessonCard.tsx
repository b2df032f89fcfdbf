import { StyleSheet } from 'react-native';
import { Image } from '@/components/common/Image';
import { shades } from '@/components/common/shades';
import { useIsNarrow } from '@/components/layout/useIsNarrow';
import { useTexts } from '@/localization/useTexts';
import type { ChallengeLesson } from '@/records/challengeBuild';
import { escapeMarkdown } from '@/utils/text';
import { ChoiceCard } from './ChoiceCard';

type LessonCardProps = {
  lesson: ChallengeLesson;
  isChosen?: boolean;
  /** Undefined: the card only shows a choice. */
  onPress?: () => void;
};

/** A lesson for a challenge, with the number of colleagues who have done it. */
export function LessonCard({ lesson, isChosen, onPress }: LessonCardProps) {
  const { t } = useTexts();
  // Smaller on narrow screens, to leave room for the title.
  const side = useIsNarrow() ? 64 : 96;
  const { title, brand, picture, done, team } = lesson;
  const counts = { nb_whodid: done, nb_size_team: team };
  return (
    <ChoiceCard
      title={title}
      facts={[escapeMarkdown(brand), t('teamchallenge_step2_trainings_infoproduct', counts)]}
      isChosen={isChosen}
      onPress={onPress}
      picture={<Image source={picture} style={[styles.picture, { height: side, width: side }]} />}
      style={styles.card}
    />
  );
}

const styles = StyleSheet.create({
  card: { paddingLeft: 10 },
  picture: { backgroundColor: shades.chip, borderRadius: 12 },
});
