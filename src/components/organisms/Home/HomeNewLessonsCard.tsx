import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import { type Block, pictureOf } from './blocks';
import { HomeCatCard } from './HomeCatCard';
import { SectionHeader } from './SectionHeader';
import { TileRow } from './TileRow';
import { useLessonMarks } from './useLessonMarks';

type HomeNewLessonsCardProps = {
  block: Block<'new_lesson'>;
  onPress: (lesson: RawFeedLesson) => void;
  onUnpin: (idlesson: number) => Promise<void>;
};

/** What is new to learn. */
export function HomeNewLessonsCard({ block, onPress, onUnpin }: HomeNewLessonsCardProps) {
  const { t } = useTexts();
  const { medalOf, isPinned } = useLessonMarks();
  const lessons = list(block.data?.lessons);
  return (
    <>
      <SectionHeader title={block.title || t('home_section_novelty')} />
      {lessons.length > 0 && (
        <TileRow
          data={lessons}
          keyOf={(lesson) => lesson.idlesson}
          width={130}
          height={200}
          renderTile={(lesson) => (
            <HomeCatCard
              name={lesson.title}
              brand={lesson.brand}
              picture={pictureOf(lesson)}
              width={130}
              height={200}
              medal={medalOf(lesson.idlesson)}
              onPress={() => onPress(lesson)}
              onUnpin={isPinned(lesson.idlesson) ? () => onUnpin(lesson.idlesson) : undefined}
            />
          )}
        />
      )}
    </>
  );
}
