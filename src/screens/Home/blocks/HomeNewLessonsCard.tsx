import { SectionHeader } from '@/components/molecules/SectionHeader';
import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import type { Block } from './blocks';
import { LessonRow } from './LessonRow';

type HomeNewLessonsCardProps = {
  block: Block<'new_lesson'>;
  onPress: (lesson: RawFeedLesson) => void;
  onUnpin: (idlesson: number) => Promise<void>;
};

/** Row of new lessons. */
export function HomeNewLessonsCard({ block, onPress, onUnpin }: HomeNewLessonsCardProps) {
  const { t } = useTexts();
  return (
    <>
      <SectionHeader title={block.title || t('home_section_novelty')} />
      <LessonRow lessons={block.data?.lessons} onPress={onPress} onUnpin={onUnpin} />
    </>
  );
}
