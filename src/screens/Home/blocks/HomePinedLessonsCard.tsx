import { SectionHeader } from '@/components/molecules/SectionHeader';
import { TileRow } from '@/components/molecules/TileRow';
import { useTexts } from '@/localization/useTexts';
import type { RawFeedLesson } from '@/records/feed';
import { list } from '@/records/values';
import { type Block, pictureOf, productOf } from './blocks';
import { HomeCatCard } from './HomeCatCard';
import { LESSON_TILE } from './lessonTile';

type HomePinedLessonsCardProps = {
  block: Block<'pined_lesson'>;
  onPress: (lesson: RawFeedLesson) => void;
  onPressAll: () => void;
  onUnpin: (idlesson: number) => Promise<void>;
};

/** Row of the lessons on the member's own list. */
export function HomePinedLessonsCard({ block, ...props }: HomePinedLessonsCardProps) {
  const { t } = useTexts();
  return (
    <>
      <SectionHeader
        title={block.title || t('home_section_novelty')}
        link={block.link?.name || t('home_section_bt_seeall')}
        onPressLink={props.onPressAll}
      />
      <TileRow
        {...LESSON_TILE}
        data={list(block.data?.lessons)}
        keyOf={(lesson) => lesson.idlesson}
        renderTile={(lesson) => (
          <HomeCatCard
            name={productOf(lesson)?.name ?? ''}
            brand={productOf(lesson)?.brand || '-'}
            picture={pictureOf(lesson)}
            onPress={() => props.onPress(lesson)}
            onUnpin={() => props.onUnpin(lesson.idlesson)}
          />
        )}
      />
    </>
  );
}
